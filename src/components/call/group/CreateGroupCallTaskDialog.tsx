/*
 * Lets a parent open, through the ref, a sheet in which the user names a group-call task before it
 * is created. `open` turns its arguments into a draft request with a suggested name and shows the
 * sheet. On saving, the typed name is laid over that draft, which goes out as `createDIDTask`, and
 * `handleSuccess` follows. Only the name can be edited here; the numbers, the type and the lead
 * stay as `open` got them.
 */
import dayjs from 'dayjs';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { taskTargets } from '@/api/record/call/callTask';
import type { NewGroupCall } from '@/api/record/call/groupCall';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { FieldInput } from '@/components/form/FieldInput';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

export interface GroupCallTaskHandle {
  /**
   * Opens for these customers or listings. `resourceNo` is the lead that one of them may be; `prefix` begins the task's
   * name.
   */
  open(numbers: string[], resourceNo?: string, prefix?: string, isListing?: boolean): void;
}

interface CreateGroupCallTaskDialogProps {
  ref?: Ref<GroupCallTaskHandle>;
  /** Gets the number of the new task, which isn't running yet. */
  handleSuccess(taskNo: string): void;
}

/** Makes a group-call task of the customers or listings that were chosen. */
export function CreateGroupCallTaskDialog({ ref, handleSuccess }: CreateGroupCallTaskDialogProps) {
  // Without the fallback, a missing name would put the word "undefined" into the suggested task
  // name.
  const eName = useAppInfo((info) => info.eName) ?? '';
  const [visible, setVisible] = useState(false);
  // Closing touches only `visible`, so the last draft stays, and the sheet stays mounted, until
  // the next `open` replaces it.
  const [task, setTask] = useState<NewGroupCall>();

  useImperativeHandle(ref, () => ({
    open(myCustomerNoList, resourceNo, prefix, isListing) {
      // With prefix `VIP` and `eName` `Ann` this gives `VIP-Ann`; without a prefix, or with an
      // empty one, it is the current minute as twelve digits followed directly by `Ann`.
      const taskName = prefix ? `${prefix}-${eName}` : `${dayjs().format('YYYYMMDDHHmm')}${eName}`;
      // The `resourceNo` key is left out altogether when there is no lead, instead of being sent
      // empty.
      setTask({
        taskType: isListing ? taskTargets.owners : taskTargets.customers,
        myCustomerNoList,
        taskName,
        ...(resourceNo && { resourceNo }),
      });
      setVisible(true);
    },
  }));

  // Must stay below the hooks, which have to run on every render; before the first `open` there is
  // nothing to show.
  if (!task) return null;
  const { taskType, myCustomerNoList } = task;
  // `sort` reorders in place, so it gets a copy: the list in the draft, which is also the one
  // sent, keeps the caller's order.
  return (
    <EditorSheet<NewGroupCall>
      visible={visible}
      title="创建群呼任务"
      about={[...myCustomerNoList].sort()}
      opened={task}
      onClose={setVisible}
      isComplete={({ taskName }) => Boolean(taskName)}
      save={({ taskName = '' }, write) =>
        write({ fetchName: 'createDIDTask', params: { ...task, taskName }, success: handleSuccess })
      }
    >
      {({ taskName }, change) => (
        <View style={styles.content}>
          <Txt size={12} color="c6" style={styles.count}>
            您当前已选择了
            <Txt size={12} bold color="primary">
              {myCustomerNoList.length}
            </Txt>
            {taskType === taskTargets.owners ? '套二手房' : '个客户'}进行呼叫
          </Txt>
          <Txt>任务名称</Txt>
          <FieldInput
            accessibilityLabel="任务名称"
            placeholder="请输入任务名称"
            value={taskName}
            onChangeText={(typed) => change({ taskName: typed })}
            style={styles.name}
          />
        </View>
      )}
    </EditorSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: spacings.page, paddingBottom: spacings.page },
  count: { textAlign: 'center' },
  name: { height: 44, paddingHorizontal: 12, borderRadius: radii.card, backgroundColor: colors.cf6 },
});
