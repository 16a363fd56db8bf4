import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { recallKinds } from '@/api/record/call/callTask';
import { type GroupCallTask, groupCallFinished } from '@/api/record/call/groupCall';
import { useGroupCall } from '@/components/call/useGroupCall';
import { List, type ListHandle } from '@/components/list/List';
import type { ListParams } from '@/components/list/pageQuery';
import { BlockedActionNotice } from '@/components/record/BlockedActionNotice';
import type { Navigation } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { CallTaskCard, taskCardHeight } from './CallTaskCard';
import { callRate } from './callRate';
import { useRecall } from './useRecall';

/** The tasks whose numbers an employee calls one after the other. */
export function GroupCallTaskList({ params }: { params: ListParams<'DIDTaskList'> }) {
  const navigation = useNavigation<Navigation>();
  const eId = useAppInfo((info) => info.eId);
  const list = useRef<ListHandle<GroupCallTask>>(null);
  useRefreshListener('task', () => list.current?.reload());
  const { notice, call } = useGroupCall((myCustomerNo) => navigation.push('WriteFollow', { myCustomerNo }));
  const recall = useRecall(call);

  const start = (task: GroupCallTask) => {
    if (Number(task.taskStatus) === groupCallFinished) recall.ask(task, recallKinds.missed);
    else call(task);
  };
  return (
    <>
      <List
        ref={list}
        fetchName="DIDTaskList"
        params={params}
        idKey="taskNo"
        translateKeys={['createId']}
        rowHeight={taskCardHeight}
        renderItem={(task) => (
          <CallTaskCard
            info={{ ...task, id: task.taskNo, rate: callRate(task.successNum, task.callNum, 2) }}
            disabled={task.createId !== eId}
            start={() => start(task)}
          />
        )}
      />
      {recall.dialog}
      <BlockedActionNotice ref={notice} navigation={navigation} />
    </>
  );
}
