/*
 * Gives a screen a function that opens the question and a dialog element that it must render.
 * Calling ask stores the task and shows the dialog; confirming closes it and passes that task with
 * the chosen kind to recall. The task, the kind and the visibility are kept here, so one dialog
 * serves all tasks of a list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type RecallKind, recallKinds } from '@/api/record/call/callTask';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors } from '@/components/ui/theme';

/** Asks which numbers of a finished task are to be called again. */
export function useRecall<Task>(recall: (task: Task, type: RecallKind) => void) {
  const [task, setTask] = useState<Task>();
  // Kept apart from the task, so closing the dialog doesn't clear the task.
  const [visible, setVisible] = useState(false);
  const [type, setType] = useState<RecallKind>(recallKinds.all);
  const close = () => setVisible(false);
  return {
    /** Without `first`, the last choice stays chosen. */
    ask(asked: Task, first?: RecallKind) {
      // Task may be of any type. Were it a function, setTask(asked) would call it as an updater,
      // so it is wrapped.
      setTask(() => asked);
      if (first) setType(first);
      setVisible(true);
    },
    dialog: (
      <ConfirmDialog
        visible={visible}
        title="您需要重呼哪些号码？"
        hiddenMsg
        extra={<RecallTypeChoice type={type} changeType={setType} />}
        onClose={close}
        onConfirm={() => {
          close();
          // Compared with undefined, so that a task such as 0 or an empty string is still
          // recalled.
          if (task !== undefined) recall(task, type);
        }}
      />
    ),
  };
}

interface RecallTypeChoiceProps {
  type: RecallKind;
  changeType(type: RecallKind): void;
}

const kinds = [
  { type: recallKinds.all, label: '全部' },
  { type: recallKinds.missed, label: '未接通' },
];

const RecallTypeChoice = ({ type: chosen, changeType }: RecallTypeChoiceProps) => (
  <View style={styles.kinds}>
    {kinds.map(({ type, label }) => {
      // The chosen row is disabled: a tap can move the choice but not clear it, so there is a kind
      // at any time.
      const isActive = type === chosen;
      return (
        <Touch
          key={type}
          accessibilityRole="radio"
          aria-checked={isActive}
          disabled={isActive}
          style={styles.kind}
          onPress={() => changeType(type)}
        >
          <Txt color={isActive ? 'primary' : 'c6'}>{label}</Txt>
          <SelectMark isActive={isActive} size={18} />
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  kinds: { marginTop: 12, paddingHorizontal: 24 },
  kind: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
});
