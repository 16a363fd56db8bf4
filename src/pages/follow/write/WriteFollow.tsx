import { useEffect, useState } from 'react';
import { followTags } from '@/api/followConfig';
import { Toast } from '@/api/toast';
import { CardHouse } from '@/components/form/choice/CardHouse';
import { CardSelect } from '@/components/form/choice/CardSelect';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { FollowEmployeeRow } from './FollowEmployeeRow';
import { FollowTextArea } from './FollowTextArea';
import { FollowVisitFields } from './FollowVisitFields';
import {
  contentOf,
  draftOf,
  type FollowChanges,
  type FollowDraft,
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
  const detail = isSH ? 'SHFollowDetail' : 'customerFollowDetail';
  const record = useRecord({
    fetchName: stored ? detail : undefined,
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

interface FollowFieldsProps {
  /** What is being written: "跟进" or "回访". */
  word: string;
  isReply: boolean;
  /** The agent starts with the text. */
  isNew: boolean;
  draft: FollowDraft;
  change(changed: FollowChanges): void;
}

function FollowFields({ word, isReply, isNew, draft, change }: FollowFieldsProps) {
  const isVisit = isViewing(draft);
  // What the system has written keeps its tag until the user chooses another.
  const tags = followTags.filter(({ id, hidden }) => !hidden || id === draft.tag);
  return (
    <>
      {!isReply && (
        <CardSelect label="跟进标签" required options={tags} value={draft.tag} changeValue={(tag) => change({ tag })} />
      )}
      <FollowEmployeeRow label={`${word}人`} writer={draft.writer} onChange={(writer) => change({ writer })} />
      <CardHouse
        label={isVisit ? '带看楼盘' : '关联楼盘'}
        required={isVisit}
        maxLength={5}
        value={draft.houses}
        changeValue={(houses) => change({ houses })}
      />
      {isVisit ? (
        <FollowVisitFields form={draft.visit} change={(visit) => change({ visit })} />
      ) : (
        <FollowTextArea word={word} autoFocus={isNew} text={draft.text} onChange={(text) => change({ text })} />
      )}
    </>
  );
}
