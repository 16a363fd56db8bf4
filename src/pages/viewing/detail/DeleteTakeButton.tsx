import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { Button } from '@/components/ui/button/Button';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import type { Navigation } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { store } from '@/store/store';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';
import { whileEditable } from '../viewingWrite';

/** Deletes a viewing and leaves its page. */
export function DeleteTakeButton({ lookId }: { lookId: string }) {
  const navigation = useNavigation<Navigation>();
  const confirm = useConfirm();
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();
  const remove = async () => {
    // The running recording could no longer be stored.
    if (store.getState().commonInfo.RecordLookId === lookId) return Toast.show('正在录音中，请先结束录音');
    const question = { title: '删除带看单', message: '确认删除该带看单？', okText: '删除' };
    if (!(await confirm(question))) return;
    write({
      fetchName: 'deleteTakeLook',
      params: { lookId },
      readFirst: whileEditable(lookId),
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });
  };
  return (
    <Button
      label="删除带看单"
      kind="link"
      color={colors.red}
      busy={writing || leaving}
      style={styles.button}
      onPress={remove}
    />
  );
}

const styles = StyleSheet.create({ button: { marginTop: 20 } });
