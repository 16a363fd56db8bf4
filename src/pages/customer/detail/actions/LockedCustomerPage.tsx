/*
 * Lays a blurred layer with a notice over a customer's page and names the colleague who holds the
 * lock. It reads and changes nothing itself: whoever renders it decides whether the customer is
 * locked. The back button leaves the page, the chat button only calls `notYet`, and
 * `BackPressBlocker` is mounted for as long as the cover is.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Undo2 from 'lucide-react-native/icons/undo-2';
import { StyleSheet, View } from 'react-native';
import { Blur } from '@/components/ui/Blur';
import { notYet } from '@/components/ui/notYet';
import { BackPressBlocker } from '@/components/ui/screen/leave/BackPressBlocker';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Covers the page of a customer whom a colleague has locked; the user can only go back. */
export function LockedCustomerPage({ name }: { name?: string }) {
  // Untyped, unlike in the neighbouring components, since only `goBack` is used and no route is
  // named. A missing or an empty `name` both show as 未知, because of `||`.
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <BackPressBlocker />
      <Blur intensity={70} />
      <Image source={require('@/asset/img/state/noPermission.svg')} style={styles.picture} />
      <Txt style={styles.text}>
        此客户已被
        <Txt color="primary" style={styles.name}>
          {name || '未知'}
        </Txt>
        锁定，暂时无法查看
      </Txt>
      <View style={styles.buttons}>
        <Touch style={[styles.button, styles.back]} onPress={navigation.goBack}>
          <Undo2 size={16} color={colors.c6} />
          <Txt color="c6">返回</Txt>
        </Touch>
        <Touch style={[styles.button, styles.chat]} onPress={notYet}>
          <MessageCircle size={16} color={colors.cf} />
          <Txt color="cf">与他聊聊</Txt>
        </Touch>
      </View>
    </View>
  );
}

/**
 * `page` fills its parent and not the screen, so it has to be rendered inside the view it should
 * cover; the `zIndex` lifts it above siblings with a lower one.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 20, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { width: 114, height: 114 },
  text: { color: '#033333', textAlign: 'center', paddingHorizontal: 32, lineHeight: 22 },
  name: { textDecorationLine: 'underline' },
  buttons: { flexDirection: 'row', gap: 16 },
  button: {
    width: 108,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 16,
  },
  back: { backgroundColor: colors.cf },
  chat: { backgroundColor: colors.primary },
});
