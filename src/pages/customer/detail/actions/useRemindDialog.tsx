import { useNavigation } from '@react-navigation/native';
import { remindStatuses } from '@/api/record/follow/reminder';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';

/** Opens a new reminder about a customer, or, if there are some already, a dialog that leads to them. */
export function useRemindDialog(myCustomerNo: string) {
  const navigation = useNavigation<Navigation>();
  const question = useSheet<{ remindNo?: string }[]>();
  // This only reads, but as a write it ignores a second tap, which would open a second editor.
  const { write: load, writing: busy } = useWrite();

  const add = () => {
    question.state.onClose();
    navigation.push('AddRemind', { relatedNo: myCustomerNo });
  };
  const see = () => {
    const [{ remindNo } = {}, ...others] = question.about ?? [];
    if (remindNo && !others.length) navigation.push('RemindDetail', { remindNo });
    else navigation.push('RemindList');
  };
  const open = () =>
    load({
      fetchName: 'remindList',
      params: { type: 1, remindStatusList: [remindStatuses.notBegun, remindStatuses.due], relatedNo: myCustomerNo },
      success({ records }) {
        if (records?.length) question.open(records);
        else add();
      },
    });
  const dialog = (
    <ConfirmDialog
      {...question.state}
      title="已有提醒"
      message="当前客户已有协同提醒，需要新建提醒吗？"
      cancelText="查看已有"
      okText="确认新建"
      onCancel={see}
      onConfirm={add}
    />
  );
  return { open, busy, dialog };
}
