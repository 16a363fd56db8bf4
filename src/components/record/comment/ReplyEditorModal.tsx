import type { FetchName } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { FormSheet } from '@/components/form/editor/FormSheet';
import { emitRefresh } from '@/store/emitRefresh';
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

interface ReplyEditorModalProps {
  visible: boolean;
  /** With an `id` it is a reply that exists. */
  initValue?: CommentDraft;
  fetchName?: ReplyOperation;
  houseNo?: string;
  /** In place of the signal that comments have changed. */
  handleSuccess?(): void;
  onClose(visible: false): void;
}

const newReply: CommentDraft = { identity: '1' };

/** Writes a reply or changes one; each opening starts from `initValue`. */
export function ReplyEditorModal({ initValue = newReply, houseNo, handleSuccess, ...props }: ReplyEditorModalProps) {
  const fetchName = props.fetchName ?? (initValue.id ? 'editComment' : 'addReply');
  return (
    <FormSheet<CommentDraft>
      visible={props.visible}
      title={initValue.id ? '修改回复' : '写回复'}
      forms={replyEditorForm}
      initValue={initValue}
      onClose={props.onClose}
      save={(values, write) =>
        write({
          fetchName,
          params: { ...values, ...savedOf(values), ...(houseNo && { houseNo }) },
          success() {
            if (handleSuccess) handleSuccess();
            else emitRefresh('comment');
            emitRefresh('reply');
            Toast.show('操作成功');
          },
        })
      }
    />
  );
}
