/*
 * Offers one button whose label and action follow from the task's status, and asks for
 * confirmation before it passes the command to the `tasks` of the parent screen. Repeating goes
 * through the dialog of `useRecall` instead.
 */
import { StyleSheet } from 'react-native';
import type { Amount } from '@/api/record/amount';
import { aiTaskStatuses } from '@/api/record/call/aiTask';
import { Button } from '@/components/ui/button/Button';
import { FootBar } from '@/components/ui/screen/FootBar';
import { useConfirm } from '@/store/useConfirm';
import { type AiTasks, canRun } from '../ai/useAiTasks';
import { useRecall } from '../useRecall';

interface AITaskActionBarProps {
  taskId: string;
  status?: Amount;
  tasks: AiTasks;
}

const { running, paused, stopped, finished } = aiTaskStatuses;
/**
 * Object keys are strings, so a status of 1 and one of "1" find the same label. A status that
 * isn't listed disables the button and shows a dash.
 */
const labels: Record<string, string | undefined> = {
  [running]: '暂停',
  [paused]: '继续拨打',
  [stopped]: '继续拨打',
  [finished]: '重呼',
};

/** The button that starts, pauses or repeats a task, whichever its state allows. */
export function AITaskActionBar({ taskId, status, tasks }: AITaskActionBarProps) {
  const confirm = useConfirm();
  const recall = useRecall(tasks.recall);
  const label = labels[status ?? ''];

  const act = async () => {
    // Pausing must come before `canRun`, which refuses as long as the store holds a running task,
    // and that is usually this very one.
    if (Number(status) === running) {
      const message = '是否确认暂停该任务？';
      if (await confirm({ message, okText: '暂停' })) tasks.pause(taskId);
      return;
    }
    // Asked before the dialogs open; `tasks` checks again when the command is sent, as another
    // task may have started meanwhile.
    if (!canRun(taskId)) return;
    if (Number(status) === finished) return recall.ask(taskId);
    const message = '是否确认拨打该任务？';
    if (await confirm({ title: '继续拨打', message, okText: '拨打' })) tasks.start(taskId);
  };
  return (
    <FootBar style={styles.bar}>
      <Button square label={label ?? '—'} disabled={!label} busy={tasks.busy} style={styles.button} onPress={act} />
      {recall.dialog}
    </FootBar>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingVertical: 12 },
  button: { width: '60%' },
});
