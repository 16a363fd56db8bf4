/*
 * Edits a follow-up or a reply and saves it. The draft lives here: the fields send partial
 * changes, which are merged into it, and `isViewing` decides whether the report on a viewing or
 * the plain text is shown. Saving first checks the draft with `faultsOf`, then turns it into
 * parameters with `contentOf` and picks the operation from the task. After a successful write the
 * follow-ups are refreshed and the screen is left.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { followTags } from '../../../api/followConfig';
import { Toast } from '../../../api/toast';
import { useWrite } from '../../../api/useWrite';
import { CardHouse } from '../../../components/form/choice/CardHouse';
import { CardSelect } from '../../../components/form/choice/CardSelect';
import { Button } from '../../../components/ui/Button';
import { Header } from '../../../components/ui/screen/Header';
import { colors } from '../../../components/ui/theme';
import { emitRefresh } from '../../../store/emitRefresh';
import type { FollowTask } from '../routes';
import { FollowEmployeeRow } from './FollowEmployeeRow';
import { FollowTextArea } from './FollowTextArea';
import { FollowVisitFields } from './FollowVisitFields';
import { contentOf, type FollowDraft, faultsOf, folded, isViewing } from './followDraft';
import type { FollowUpVisitForm } from './visitForm';

interface FollowEditorProps {
  title: string;
  task: FollowTask;
  /** Read once. */
  start: FollowDraft;
  goBack(): void;
}

/**
 * Hidden tags can't be chosen here.
 */
const tags = followTags.filter(({ hidden }) => !hidden);

export function FollowEditor({ title, task, start, goBack }: FollowEditorProps) {
  const isReply = task.type === 'reply';
  const word = isReply ? '回访' : '跟进';
  const [draft, setDraft] = useState(start);
  const { write, writing } = useWrite();
  const [saved, setSaved] = useState(false);

  const change = (changed: Partial<FollowDraft>) => setDraft((kept) => ({ ...kept, ...changed }));
  // Merges one level deeper than `change`, which would replace the whole `visit` and lose its
  // other fields.
  const changeVisit = (changed: Partial<FollowUpVisitForm>) =>
    setDraft((kept) => ({ ...kept, visit: { ...kept.visit, ...changed } }));

  const save = () => {
    const faults = faultsOf(draft, word);
    if (faults.length) {
      // A refused text is put back in its folded form. A viewing shows no text field, so its text
      // is left alone.
      if (!isViewing(draft)) change({ text: folded(draft.text) });
      return Toast.show(faults.join('、'));
    }
    const content = contentOf(draft);
    const { followUpNo = '', isSH, myCustomerNo, secondHouseNo } = task;
    // Runs only once the write has succeeded; after a failure the draft stays on screen for
    // another try.
    const success = () => {
      // Keeps the save button disabled after `writing` ends, so the same follow-up can't be sent
      // twice while the screen closes.
      setSaved(true);
      emitRefresh('follow');
      Toast.show('保存成功');
      goBack();
    };
    // The order matters: an edited reply has both `edit` and type 'reply', and must change the
    // existing one instead of adding another. An edit sends `followUpNo` as the record itself, a
    // reply sends it as `subNo`, the one answered. Without either, `secondHouseNo` decides between
    // listing and customer.
    if (task.edit)
      write({ fetchName: isSH ? 'editSHFollow' : 'editCustomerFollow', params: { ...content, followUpNo }, success });
    else if (isReply)
      write({
        fetchName: isSH ? 'SHFollowReply' : 'customerFollowReply',
        params: { ...content, subNo: followUpNo },
        success,
      });
    else if (secondHouseNo) write({ fetchName: 'addSHFollow', params: { ...content, secondHouseNo }, success });
    else write({ fetchName: 'addCustomerFollow', params: { ...content, myCustomerNo }, success });
  };

  const isVisit = isViewing(draft);
  return (
    <>
      <Header title={title} goBack={goBack} right={<SaveButton disabled={saved} busy={writing} onPress={save} />} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {!isReply && (
          <CardSelect
            label="跟进标签"
            required
            options={tags}
            value={draft.tag}
            changeValue={(tag) => change({ tag })}
          />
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
          <FollowVisitFields form={draft.visit} change={changeVisit} />
        ) : (
          <FollowTextArea word={word} text={draft.text} onChange={(text) => change({ text })} />
        )}
      </ScrollView>
    </>
  );
}

/**
 * `props` are spread last, so a caller's values win over the defaults.
 */
export const SaveButton = (props: { disabled?: boolean; busy?: boolean; onPress?(): void }) => (
  <Button label="保存" kind="link" size="small" color={colors.primary} {...props} />
);

const styles = StyleSheet.create({ fields: { paddingTop: 10, paddingBottom: 40 } });
