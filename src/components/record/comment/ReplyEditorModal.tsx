import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { FetchName } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { Form, type FormHandle } from '@/components/form/Form';
import { Popup } from '@/components/ui/dialog/Popup';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { colors } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { useWrite } from '@/store/useWrite';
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

interface EditorProps {
  /** With an `id` it is a reply that exists. */
  initValue?: CommentDraft;
  fetchName?: ReplyOperation;
  houseNo?: string;
  /** In place of the signal that comments have changed. */
  handleSuccess?(): void;
  onClose(visible: false): void;
}

/** Writes a reply or changes one; each opening starts from `initValue`. */
export function ReplyEditorModal({ visible, ...props }: EditorProps & { visible: boolean }) {
  const title = props.initValue?.id ? '修改回复' : '写回复';
  return (
    <Popup visible={visible} title={title} onClose={props.onClose}>
      <Editor {...props} />
    </Popup>
  );
}

function Editor({ initValue = { identity: '1' }, houseNo, handleSuccess, onClose, ...props }: EditorProps) {
  const { fetchName = initValue.id ? 'editComment' : 'addReply' } = props;
  const form = useRef<FormHandle<CommentDraft>>(null);
  const { write, writing } = useWrite();

  const save = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    write({
      fetchName,
      params: { ...values, ...savedOf(values), ...(houseNo && { houseNo }) },
      success() {
        if (handleSuccess) handleSuccess();
        else emitRefresh('comment');
        emitRefresh('reply');
        Toast.show('操作成功');
        onClose(false);
      },
    });
  };

  return (
    <>
      <ScrollView style={styles.sheet} contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        <Form ref={form} forms={replyEditorForm} defaultValue={initValue} />
      </ScrollView>
      <BottomActions busy={writing} onLeft={() => onClose(false)} onRight={save} />
    </>
  );
}

const styles = StyleSheet.create({ sheet: { backgroundColor: colors.bg }, form: { paddingTop: 10 } });
