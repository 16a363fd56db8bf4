/*
 * One form does three jobs: a new follow-up, a reply, or an edit of either. The route's parameters
 * pick the job and its request. An edit starts from the stored record, read through `draftOf`; the
 * others start from `newDraft`. `useSave` holds the draft and takes the form's changes; on saving,
 * `faultsOf` checks it and `contentOf` turns it into what is sent.
 */
import { useRef } from 'react';
import { Toast } from '@/api/toast';
import { oneLine } from '@/api/value/format';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';
import { useAppInfo } from '@/store/useAppInfo';
import { contentOf, draftLists, draftOf, type FollowDraft, faultsOf, isViewing, newDraft } from './followDraft';
import { followRows } from './followRows';

/** Writes or changes a follow-up of a customer or of a listing, or a reply to one. */
export function WriteFollow({ route, navigation }: ScreenProps<'WriteFollow'>) {
  const { myCustomerNo, secondHouseNo, followUpNo = '', isSH, edit, type } = route.params ?? {};
  const isReply = type === 'reply';
  const word = isReply ? '回访' : '跟进';
  const user = useAppInfo(({ userInfo }) => userInfo);
  // Named once because an edit reads this record twice: to fill the form, and again just before
  // saving.
  const detail = isSH ? 'SHFollowDetail' : 'customerFollowDetail';
  const record = useRecord({
    fetchName: edit ? detail : undefined,
    params: { followUpNo },
    translateKeys: ['followUpEmployee'],
  });
  // Undefined until the record has arrived. An edit then has no `opened`, so the form isn't
  // rendered with empty fields.
  const stored = record.data ? draftOf(record.data, record.names) : undefined;
  // `about` tells drafts apart: for follow-up FU1 it is ['FU1', 'edit'] or ['FU1', 'reply'], so
  // one isn't taken for the other.
  const { values, opened, change, onto, save, saving } = useSave<FollowDraft>({
    name: route.name,
    about: myCustomerNo ?? secondHouseNo ?? [followUpNo, edit ? 'edit' : 'reply'],
    opened: edit ? stored : newDraft(user),
    leave: () => navigation.goBack(),
  });
  const form = useRef<FormHandle<FollowDraft>>(null);

  const saveFollow = () => {
    form.current?.validate();
    if (!values) return;
    const faults = faultsOf(values, word);
    if (faults.length) {
      // Shows the text as `faultsOf` counted it. A viewing has no row for `text`, so there is
      // nothing to update.
      if (!isViewing(values)) form.current?.updateData({ text: oneLine(values.text) });
      return Toast.show(faults.join('、'));
    }
    const content = contentOf(values);
    const success = () => Toast.show('保存成功');
    // Comes before `isReply`, because a reply can be edited too and must not be sent as a new one.
    if (edit)
      save({
        fetchName: isSH ? 'editSHFollow' : 'editCustomerFollow',
        params: { followUpNo },
        // Saving overwrites the whole follow-up.
        readFirst: readFirst(detail, { followUpNo }, (now, names) => contentOf(onto(draftOf(now, names), draftLists))),
        success,
      });
    else if (isReply)
      save({
        fetchName: isSH ? 'SHFollowReply' : 'customerFollowReply',
        params: { ...content, subNo: followUpNo },
        success,
      });
    else if (secondHouseNo) save({ fetchName: 'addSHFollow', params: { ...content, secondHouseNo }, success });
    else save({ fetchName: 'addCustomerFollow', params: { ...content, myCustomerNo }, success });
  };

  return (
    <EditorPage
      title={`${edit ? '编辑' : '写'}${word}`}
      goBack={navigation.goBack}
      save={saveFollow}
      saving={saving}
      record={record}
    >
      {opened && (
        <Form
          ref={form}
          forms={(draft) => followRows(word, isReply, draft)}
          defaultValue={opened}
          unsaved={values}
          changeValue={(_key, _value, draft) => change(draft)}
        />
      )}
    </EditorPage>
  );
}
