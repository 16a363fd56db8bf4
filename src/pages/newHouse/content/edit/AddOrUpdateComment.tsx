/*
 * Writes a new comment or changes an existing one with the same form. The route params serve as
 * the first draft; `draftOf` makes a draft of a stored record and `sentComment` turns the edited
 * draft into what is sent. `useContentEditor` joins these steps and returns the props for the page
 * and the form.
 */
import { type CommentRecord, identities } from '@/api/record/house/comment';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { type CommentDraft, draftOf } from '@/components/record/comment/commentDraft';
import { identityRow } from '@/components/record/comment/replyEditorForm';
import { dictionary } from '@/components/record/dictionary';
import type { ScreenProps } from '@/components/ui/screen/route';
import { sentComment } from './sentComment';
import { useContentEditor } from './useContentEditor';

/**
 * The detailed text is the one field marked as required in this list. `keyboardType` merely picks
 * the keyboard for the budget and does not check what is entered.
 */
const commentFormSchema: FormFieldSchema<CommentDraft>[] = [
  identityRow,
  { type: 'cardSwitch', key: 'anonymity', label: '是否匿名' },
  { type: 'cardRate', key: 'score', label: '评价' },
  { type: 'cardSelect', key: 'label', label: '标签', multiple: true, kvKey: 'KV1560106136173789186' },
  { type: 'cardCity', key: 'cityCode', label: '意向区域', level: 2 },
  { type: 'cardSelect', key: 'purpose', label: '买房目的', kvKey: dictionary.purpose },
  { type: 'cardTextInput', key: 'budget', label: '总价预算(万)', keyboardType: 'numeric' },
  { type: 'cardTextArea', key: 'content', label: '详细内容', required: true, multiline: true },
  { type: 'cardUpLoad', key: 'photo', label: '上传图片', mode: 'list' },
];

/** Writes a comment on a house, or changes one. */
export function AddOrUpdateComment(screen: ScreenProps<'AddOrUpdateComment'>) {
  // Opened without params, the screen starts a broker's comment with no house set. This is the
  // identity `contentPages` passes as well.
  const { params = { identity: String(identities.broker) } } = screen.route;
  const { page, form } = useContentEditor<CommentDraft, CommentRecord>({
    kind: 'comment',
    screen,
    house: params.houseId,
    opened: params,
    read: draftOf,
    send: sentComment,
  });
  // A draft with an `id` is an existing comment, which the title reflects.
  return (
    <EditorPage {...page} title={params.id ? '修改评论' : '写评论'}>
      {form && <Form {...form} forms={commentFormSchema} />}
    </EditorPage>
  );
}
