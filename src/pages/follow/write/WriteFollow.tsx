import { useEffect, useState } from 'react';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { FollowFields } from './FollowFields';
import {
  contentOf,
  draftOf,
  type FollowChanges,
  faultsOf,
  folded,
  isViewing,
  newDraft,
  withChanges,
} from './followDraft';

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
  const { unsaved, keep, save, saving, leave } = useSave<FollowChanges>(route);
  // Over the record, whenever that arrives.
  const [changes, setChanges] = useState(unsaved ?? {});
  useEffect(() => keep(changes));

  const start = stored && record.data ? draftOf(record.data, record.names) : newDraft(user);
  const draft = withChanges(start, changes);

  const change = (changed: FollowChanges) => setChanges((kept) => withChanges(kept, changed));
  const saveFollow = () => {
    const faults = faultsOf(draft, word);
    if (faults.length) {
      if (!isViewing(draft)) change({ text: folded(draft.text) });
      return Toast.show(faults.join('、'));
    }
    const content = contentOf(draft);
    const success = () => {
      emitRefresh('follow');
      Toast.show('保存成功');
      leave(navigation.goBack);
    };
    if (edit)
      save(changes, {
        fetchName: isSH ? 'editSHFollow' : 'editCustomerFollow',
        params: { ...content, followUpNo },
        success,
      });
    else if (isReply)
      save(changes, {
        fetchName: isSH ? 'SHFollowReply' : 'customerFollowReply',
        params: { ...content, subNo: followUpNo },
        success,
      });
    else if (secondHouseNo) save(changes, { fetchName: 'addSHFollow', params: { ...content, secondHouseNo }, success });
    else save(changes, { fetchName: 'addCustomerFollow', params: { ...content, myCustomerNo }, success });
  };

  return (
    <EditorPage
      title={`${edit ? '编辑' : '写'}${word}`}
      goBack={navigation.goBack}
      save={saveFollow}
      saving={saving}
      record={record}
    >
      <FollowFields word={word} isReply={isReply} isNew={!edit} draft={draft} change={change} />
    </EditorPage>
  );
}
