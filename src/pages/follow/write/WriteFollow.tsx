import { useRef } from 'react';
import { Toast } from '@/api/toast';
import { oneLine } from '@/api/value/format';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import { useRecord } from '@/components/record/useRecord';
import { existing } from '@/components/record/WhenLoaded';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { contentOf, draftOf, type FollowDraft, faultsOf, isViewing, newDraft } from './followDraft';
import { followRows } from './followRows';

/** Writes or changes a follow-up of a customer or of a listing, or a reply to one. */
export function WriteFollow({ route, navigation }: ScreenProps<'WriteFollow'>) {
  const { myCustomerNo, secondHouseNo, followUpNo = '', isSH, edit, type } = route.params ?? {};
  const isReply = type === 'reply';
  const word = isReply ? '回访' : '跟进';
  const stored = Boolean(edit && followUpNo);
  const user = useAppInfo(({ userInfo }) => userInfo);
  const detail = isSH ? 'SHFollowDetail' : 'customerFollowDetail';
  const record = existing(
    useRecord({
      fetchName: stored ? detail : undefined,
      params: { followUpNo },
      translateKeys: ['followUpEmployee'],
    }),
  );
  const { unsaved, keep, save, saving, leave } = useSave<Partial<FollowDraft>>(route);
  const form = useRef<FormHandle<FollowDraft>>(null);
  const start = record.data ? draftOf(record.data, record.names) : newDraft(user);

  const saveFollow = () => {
    const draft = { ...start, ...form.current?.validate().data };
    const faults = faultsOf(draft, word);
    if (faults.length) {
      if (!isViewing(draft)) form.current?.updateData({ text: oneLine(draft.text) });
      return Toast.show(faults.join('、'));
    }
    const content = contentOf(draft);
    const success = () => {
      Toast.show('保存成功');
      leave(navigation.goBack);
    };
    if (edit)
      save(draft, {
        fetchName: isSH ? 'editSHFollow' : 'editCustomerFollow',
        params: { ...content, followUpNo },
        success,
      });
    else if (isReply)
      save(draft, {
        fetchName: isSH ? 'SHFollowReply' : 'customerFollowReply',
        params: { ...content, subNo: followUpNo },
        success,
      });
    else if (secondHouseNo) save(draft, { fetchName: 'addSHFollow', params: { ...content, secondHouseNo }, success });
    else save(draft, { fetchName: 'addCustomerFollow', params: { ...content, myCustomerNo }, success });
  };

  return (
    <EditorPage
      title={`${edit ? '编辑' : '写'}${word}`}
      goBack={navigation.goBack}
      save={saveFollow}
      saving={saving}
      record={record}
    >
      <Form
        ref={form}
        forms={(draft) => followRows(word, isReply, draft)}
        defaultValue={start}
        unsaved={unsaved}
        changeValue={(_key, _value, draft) => keep(draft)}
      />
    </EditorPage>
  );
}
