/*
 * Gathers the targets, script, calling number and name of a robot call task, has it created, and
 * then offers to start it. The mission on screen is laid in layers: route parameters first, loaded
 * defaults over them, and the user's own choices on top. From it taskOf builds the request, or
 * undefined, which also disables the button. A successful save keeps the new task's id beside the
 * JSON that was sent, and the dialog it opens can start the task by that id.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NewAITask } from '@/api/record/call/aiTask';
import { taskTargets } from '@/api/record/call/callTask';
import { textAnswer } from '@/api/value/textAnswer';
import { useSave } from '@/components/form/editor/useSave';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';
import { AISeatCheck } from '../ai/AISeatCheck';
import { useAiTasks } from '../ai/useAiTasks';
import { type Mission, MissionFields } from './MissionFields';
import { cleanName } from './missionTexts';
import { useMissionDefaults } from './useMissionDefaults';

/** Has a robot call customers, or the owners of listings. */
export function AddAIMission({ route, navigation }: ScreenProps<'AddAIMission'>) {
  const { taskType = taskTargets.customers, myCustomerNo, myCustomerNos = [], appointContact } = route.params ?? {};
  // A single number wins: when both parameters are given, myCustomerNos is ignored.
  const numbers = myCustomerNo ? [myCustomerNo] : myCustomerNos;
  const defaults = useMissionDefaults(myCustomerNo);
  const { values, change, save, leave, saving } = useSave<Partial<Mission>>({
    name: route.name,
    about: [...numbers, appointContact],
    opened: {},
    stays: true,
  });
  // Defaults may load late, and never replace what the user has chosen.
  const mission: Mission = { taskType, targets: numbers, ...defaults, ...values };
  // The content is the JSON of the task created last. It starts as an empty string, which no
  // task's JSON equals, so the first tap saves; after a change to the form the JSON differs and a
  // further task is created.
  const [created, setCreated] = useState({ taskId: '', content: '' });
  const [asking, setAsking] = useState(false);
  const tasks = useAiTasks();

  const task = taskOf(mission, appointContact);
  const create = () => {
    if (!task) return;
    const content = JSON.stringify(task);
    // This task was created already: a second one would call the same people again.
    if (content === created.content) return setAsking(true);
    save({
      fetchName: 'createAITask',
      params: task,
      success(answer) {
        setCreated({ taskId: textAnswer(answer), content });
        setAsking(true);
      },
    });
  };
  // Only the dialog calls this, and it opens only once a task has been created, so taskId is
  // already filled in.
  const start = () => {
    setAsking(false);
    tasks.start(created.taskId, () => leave(navigation.goBack));
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title="创建AI呼叫任务" goBack={navigation.goBack} />
      <ScrollView style={styles.page}>
        <View pointerEvents={saving ? 'none' : 'auto'}>
          <MissionFields mission={mission} isFixed={Boolean(appointContact)} choose={change} />
        </View>
      </ScrollView>
      <BottomActions
        hiddenLeftText
        rightText="确认创建"
        disabled={!task}
        busy={saving || tasks.busy}
        onRight={create}
      />
      <ConfirmDialog
        visible={asking}
        title="任务创建成功，是否立即拨打？"
        message="进入任务列表后，需手动开启拨打"
        cancelText="进入任务列表"
        okText="立即拨打"
        onClose={() => setAsking(false)}
        onCancel={() => navigation.popTo('AICall', { screen: 'task' })}
        onConfirm={start}
      />
      <AISeatCheck tasks={tasks} onClose={navigation.goBack} />
    </Page>
  );
}

/** The task as it is sent; undefined while something is missing. */
function taskOf({ taskType, targets, script, line, ...mission }: Mission, appointContact?: string) {
  // The name is tested after cleaning, so one of nothing but punctuation, such as "。…— ", becomes
  // empty and counts as missing.
  const taskName = cleanName(mission.taskName);
  if (!taskName || !script || !line || !targets.length) return;
  const task: NewAITask = {
    taskType,
    autoFlag: false,
    taskName,
    myCustomerNoList: targets,
    projectSn: script.scriptSn,
    scriptId: script.scriptId,
    ydLineNo: line.ydLineNo,
    appointContact,
  };
  return task;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
