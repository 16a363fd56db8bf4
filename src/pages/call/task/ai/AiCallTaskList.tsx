/*
 * Lists the robot-call tasks page by page and turns a tap on a card into a start, a repeat or the
 * detail screen. One `useAiTasks` result serves the cards, the recall dialog and `AISeatCheck`, so
 * a start that finds no seat raises the notice here, and closing it calls `toggleToDID`. The list
 * loads again whenever the `tasks` listener fires.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { type AITaskRecord, aiTaskStatuses } from '@/api/record/call/aiTask';
import { recallKinds } from '@/api/record/call/callTask';
import { List, type ListHandle } from '@/components/list/List';
import type { ListParams } from '@/components/list/pageQuery';
import type { Navigation } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { CallTaskCard, taskCardHeight } from '../CallTaskCard';
import { callRate } from '../callRate';
import { useRecall } from '../useRecall';
import { AISeatCheck } from './AISeatCheck';
import { canRun, useAiTasks } from './useAiTasks';

interface AiCallTaskListProps {
  params: ListParams<'AITaskList'>;
  /** Switches to the group calls, which need no seat for robot calls. */
  toggleToDID(): void;
}

/** The tasks whose numbers a robot calls. */
export function AiCallTaskList({ params, toggleToDID }: AiCallTaskListProps) {
  const navigation = useNavigation<Navigation>();
  // Compared with each task's `createId`: a card of somebody else's task is disabled.
  const eId = useAppInfo((info) => info.eId);
  const list = useRef<ListHandle<AITaskRecord>>(null);
  useRefreshListener('tasks', () => list.current?.reload());
  const tasks = useAiTasks();
  const recall = useRecall(tasks.recall);

  // `tasks.start` runs `canRun` itself, but a finished task opens a dialog first, so it is checked
  // here to spare the user a choice that would then be refused. `Number` lets a status of "4"
  // match as well as 4.
  const start = ({ taskId, status }: AITaskRecord) => {
    if (Number(status) !== aiTaskStatuses.finished) tasks.start(taskId);
    else if (canRun(taskId)) recall.ask(taskId, recallKinds.all);
  };
  // The rate is taken from `sendNum` alone: 1 answered of 3 sent reads "33.33%", and with nothing
  // sent there is no rate, even where `callNum` fills in for the count.
  return (
    <>
      <List
        ref={list}
        fetchName="AITaskList"
        params={params}
        idKey="taskId"
        translateKeys={['createId']}
        rowHeight={taskCardHeight}
        renderItem={(task) => (
          <CallTaskCard
            AI
            info={{
              ...task,
              id: task.taskId,
              taskStatus: task.status,
              callNum: task.sendNum || task.callNum,
              totalCallNum: task.customerNum,
              rate: callRate(task.successNum, task.sendNum, 2),
            }}
            disabled={task.createId !== eId}
            start={() => start(task)}
            open={() => navigation.push('AICallDetail', { id: task.taskId })}
          />
        )}
      />
      {recall.dialog}
      <AISeatCheck tasks={tasks} onClose={toggleToDID} />
    </>
  );
}
