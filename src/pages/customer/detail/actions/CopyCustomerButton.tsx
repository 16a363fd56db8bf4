/*
 * Floats a round button over the page that turns a shared customer into one of the user's own. A
 * tap hands `write` both the question and the request, so one call covers asking and sending. The
 * id that comes back goes to `openAdded`, wrapped in `leave`, which decides when the navigation
 * runs.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { openAdded } from '@/components/record/openAdded';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';

/** Copies a customer of the platform to the user's own customers, and opens the copy. */
export function CopyCustomerButton({ myCustomerNo }: { myCustomerNo: string }) {
  const navigation = useNavigation<Navigation>();
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();

  const copy = () => {
    const message = '确认将该客户复制为自己的私客吗？';
    write({
      ask: { title: '客户复制', message, okText: '复制' },
      fetchName: 'copyCustomer',
      params: { myCustomerNo },
      // `id` belongs to the new copy, not to `myCustomerNo`, so the page that opens next shows the
      // user's own record.
      success(id) {
        Toast.show('操作成功');
        leave(() => openAdded(navigation, 'CustomerDetail', id));
      },
    });
  };

  // Disabled through both phases, the request and the leaving after it; otherwise a second tap in
  // between could make a second copy.
  return (
    <Touch disabled={writing || leaving} accessibilityLabel="客户复制" style={styles.place} onPress={copy}>
      <LinearGradient colors={['#B8E0FF', colors.primary]} end={{ x: 1, y: 1 }} style={styles.button}>
        <Txt size={12} bold color="cf">
          客户
        </Txt>
        <Txt size={12} bold color="cf">
          复制
        </Txt>
      </LinearGradient>
    </Touch>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: spacings.page, bottom: 200 },
  button: { width: 50, height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
});
