/*
 * Refuses while this very viewing is being recorded, and otherwise asks, reads the viewing and
 * sends the deletion. `useDeleted` gets the way back and the two loaded records; its `deleted`
 * runs in `success` alone, so a failed deletion leaves the page open.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { useDeleted } from '@/components/record/useDeleted';
import { Button } from '@/components/ui/button/Button';
import type { Navigation } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { store } from '@/store/store';
import { useWrite } from '@/store/useWrite';
import { whileEditable } from '../viewingWrite';
import type { LoadedViewing } from './useViewing';

/** Deletes a viewing and leaves its page. */
export function DeleteTakeButton({ lookId, record, log }: LoadedViewing & { lookId: string }) {
  const navigation = useNavigation<Navigation>();
  const { write, writing } = useWrite();
  // `leaving` joins `writing` in the button's busy state, so that the button can stay blocked
  // after the write itself has ended.
  const { deleted, leaving } = useDeleted(navigation.goBack, record, log);
  const remove = () => {
    // The running recording could no longer be stored.
    if (store.getState().commonInfo.RecordLookId === lookId) return Toast.show('正在录音中，请先结束录音');
    // `readFirst` is bound to the same id as the deletion, so that what is checked and what is
    // deleted are one viewing.
    write({
      ask: { title: '删除带看单', message: '确认删除该带看单？', okText: '删除' },
      fetchName: 'deleteTakeLook',
      params: { lookId },
      readFirst: whileEditable(lookId),
      success() {
        Toast.show('操作成功');
        deleted();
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
