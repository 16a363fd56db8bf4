import type { FetchName } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { ReadFirst } from '@/store/readFirst';
import { type CommentDraft, savedOf } from './commentDraft';
import { replyEditorForm } from './replyEditorForm';

/** Everything that can be replied to has its own operations. */
type ReplyOperation = Extract<
  FetchName,
  | 'addReply'
  | 'editComment'
  | 'dynamicReply'
  | 'editDynamic'
  | 'buyShowReply'
  | 'editBuyerShow'
  | 'watchExpReply'
  | 'editWatchExp'
>;

export interface EditedReply {
  fetchName: ReplyOperation;
  /** With an `id` it is a reply that exists. */
  initValue: CommentDraft;
  houseNo?: string;
  /** Of a reply that exists. */
  readFirst?: ReadFirst<Pick<CommentDraft, 'isTop' | 'shield'>>;
}

interface ReplyEditorModalProps extends EditedReply {
  visible: boolean;
  onClose(visible: false): void;
}

/** Writes a reply or changes one; each opening starts from `initValue`. */
export const ReplyEditorModal = ({
  fetchName,
  initValue,
  houseNo,
  readFirst,
  visible,
  onClose,
}: ReplyEditorModalProps) => (
  <FormSheet<CommentDraft>
    visible={visible}
    title={initValue.id ? '修改回复' : '写回复'}
    forms={replyEditorForm}
    initValue={initValue}
    onClose={onClose}
    save={(values, write) =>
      write({
        fetchName,
        params: { ...values, ...savedOf(values), ...(houseNo && { houseNo }) },
        readFirst,
        success: () => Toast.show('操作成功'),
      })
    }
  />
);
