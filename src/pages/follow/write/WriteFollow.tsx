import { Toast } from '../../../api/toast';
import { useWrite } from '../../../api/useWrite';
import { EditorPage } from '../../../components/form/editor/EditorPage';
import { useRecord } from '../../../components/record/useRecord';
import type { ScreenProps } from '../../../components/ui/screen/route';
import { useLeave } from '../../../components/ui/screen/useLeave';
import { emitRefresh } from '../../../store/emitRefresh';
import { useAppInfo } from '../../../store/useAppInfo';
import { FollowFields } from './FollowFields';
import { contentOf, draftOf, faultsOf, folded, isViewing, newDraft, withChanges } from './followDraft';
import { useFollowChanges } from './useFollowChanges';

/** Writes or changes a follow-up of a customer or of a listing, or a reply to one. */
export function WriteFollow({ route, navigation }: ScreenProps<'WriteFollow'>) {
  const { myCustomerNo, secondHouseNo, followUpNo = '', isSH, edit, type } = route.params ?? {};
  const isReply = type === 'reply';
  const word = isReply ? '回访' : '跟进';
  const stored = Boolean(edit && followUpNo);
  const user = useAppInfo(({ userInfo }) => userInfo);
  const record = useRecord({
    fetchName: stored ? (isSH ? 'SHFollowDetail' : 'customerFollowDetail') : undefined,
    params: { followUpNo },
    translateKeys: ['followUpEmployee'],
  });
  // Over the record, whenever that arrives.
  const { changes, change, keepForNextTime } = useFollowChanges(JSON.stringify([user.employeeId, route.params]));
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();

  const start = stored && record.data ? draftOf(record.data, record.names) : newDraft(user);
  const draft = withChanges(start, changes);

  const save = () => {
    const faults = faultsOf(draft, word);
    if (faults.length) {
      if (!isViewing(draft)) change({ text: folded(draft.text) });
      return Toast.show(faults.join('、'));
    }
    const content = contentOf(draft);
    const done = {
      success() {
        emitRefresh('follow');
        Toast.show('保存成功');
        leave(navigation.goBack);
      },
      fail({ message }: { message: string }) {
        Toast.show(message);
        if (!navigation.getState().routes.some(({ key }) => key === route.key)) keepForNextTime();
      },
    };
    if (edit)
      write({ fetchName: isSH ? 'editSHFollow' : 'editCustomerFollow', params: { ...content, followUpNo }, ...done });
    else if (isReply)
      write({
        fetchName: isSH ? 'SHFollowReply' : 'customerFollowReply',
        params: { ...content, subNo: followUpNo },
        ...done,
      });
    else if (secondHouseNo) write({ fetchName: 'addSHFollow', params: { ...content, secondHouseNo }, ...done });
    else write({ fetchName: 'addCustomerFollow', params: { ...content, myCustomerNo }, ...done });
  };

  return (
    <EditorPage
      title={`${edit ? '编辑' : '写'}${word}`}
      goBack={navigation.goBack}
      save={save}
      saving={writing || leaving}
      record={stored ? record : undefined}
    >
      <FollowFields word={word} isReply={isReply} isNew={!edit} draft={draft} change={change} />
    </EditorPage>
  );
}
