/*
 * Loads one robot-call task by the id in the route and shows its cards in a scroll view that can
 * be pulled to refresh. The raw record passes through `taskFigures` before the cards get it. A
 * single `useAiTasks` result links the action bar, which sends the commands, with `AISeatCheck`,
 * which reports a missing seat. Both a pull and the `tasks` listener load the record again.
 */
import { StyleSheet } from 'react-native';
import { usePull } from '@/components/record/detail/usePull';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { AISeatCheck } from '../ai/AISeatCheck';
import { useAiTasks } from '../ai/useAiTasks';
import { AITaskActionBar } from './AITaskActionBar';
import { AITaskCallStats } from './AITaskCallStats';
import { AITaskHeadCard } from './AITaskHeadCard';
import { AITaskTargets } from './AITaskTargets';
import { taskFigures } from './taskFigures';

/** A task that robots call: its script, whom it calls, and how far it has got. */
export function AICallDetail({ route, navigation }: ScreenProps<'AICallDetail'>) {
  const { id } = route.params;
  const eId = useAppInfo((info) => info.eId);
  const record = useRecord({ fetchName: 'AITaskDetail', params: { taskId: id }, translateKeys: ['createId'] });
  useRefreshListener('tasks', record.refresh);
  const { refreshing, pull } = usePull(record.loading, record.refresh);
  // `seatless` and `busy` are state of this one call. A second call in the action bar would keep
  // its own, and the notice below would never learn of a refused start.
  const tasks = useAiTasks();
  // Stays empty until the record has arrived, which keeps the scroll view from rendering without
  // data.
  const task = record.data && taskFigures(record.data);

  // The action bar is for the task's creator, the same rule by which the list disables cards.
  // `AISeatCheck` stands outside `WhenLoaded`, so its notice doesn't depend on the record; closing
  // it leaves the screen.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="任务详情" goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        {task && (
          <ScrollView
            style={styles.page}
            contentContainerStyle={styles.content}
            refreshControl={<PullRefresh refreshing={refreshing} onRefresh={pull} />}
          >
            <Sections>
              <AITaskHeadCard task={task} />
              <AITaskTargets taskId={id} taskType={task.taskType} />
              <AITaskCallStats task={task} />
            </Sections>
          </ScrollView>
        )}
        {task?.createId === eId && <AITaskActionBar taskId={id} status={task?.status} tasks={tasks} />}
      </WhenLoaded>
      <AISeatCheck tasks={tasks} onClose={navigation.goBack} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 20 },
});
