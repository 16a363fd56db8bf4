/*
 * Shows a page whose button gets a WeChat code, sends it with the employee's id through
 * `thirdBind` and, on success, clears `showBindWechat` in the store. Home renders this page in
 * place of the tabs while that flag is set, so clearing it is what lets the person in. The other
 * way off the page is to sign out.
 */
import { Image } from 'expo-image';
import LogOut from 'lucide-react-native/icons/log-out';
import MessageCircle from 'lucide-react-native/icons/message-circle-more';
import { StyleSheet, View } from 'react-native';
import { wechatBinding } from '@/api/record/app/signIn';
import { Toast } from '@/api/toast';
import { wechatCode } from '@/components/share/wechatCode';
import { PillButton } from '@/components/ui/button/PillButton';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { updateInfo } from '@/store/section/commonInfo';
import { signOut } from '@/store/signOut';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';

/** Keeps employees from working on until their account is bound to WeChat. */
export function BindWechatGate() {
  const barHeight = useAppInfo((info) => info.barHeight);
  const employeeId = useAppInfo((info) => info.eId) ?? '';
  const { write, writing } = useWrite();

  const bind = async () => {
    const code = await wechatCode();
    // Without a code there is nothing to bind: no request is made, the flag stays set and the
    // button can be pressed again.
    if (!code) return;
    write({
      fetchName: 'thirdBind',
      params: { bindType: wechatBinding.bind, type: 1, code, employeeId },
      success: () => {
        Toast.show('绑定成功');
        // Home reads this flag, so the dispatch takes this page away and leads on to the
        // introduction, if `showIntro` is set, or else to the tabs.
        store.dispatch(updateInfo({ showBindWechat: false }));
      },
    });
  };

  return (
    <View style={styles.page}>
      <Image source={require('@/asset/img/brand/logo.svg')} style={styles.logo} />
      <Image source={require('@/asset/img/brand/lettering.svg')} style={styles.lettering} />
      <Txt color="c9" style={styles.reason}>
        为了让您更好的使用，请完成微信授权以继续使用
      </Txt>
      <PillButton label="微信授权" onPress={bind} disabled={writing} style={styles.button} />
      <View style={styles.account}>
        <MessageCircle size={18} color={colors.bg1} />
        <Txt size={16} color="c6">
          关注“Tesmora”公众号
        </Txt>
      </View>
      <Touch onPress={signOut} style={[styles.exit, { top: barHeight }]}>
        <Txt size={16}>退出</Txt>
        <LogOut size={16} color={colors.c3} />
      </Touch>
    </View>
  );
}

/**
 * The page centres its column. The exit is positioned absolutely, so it takes no room there, and
 * gets its top from the bar height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.cf },
  logo: { width: 60, height: 60, marginBottom: 8 },
  lettering: { width: 40, height: 22 },
  reason: { marginTop: 56, paddingHorizontal: spacings.page, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginHorizontal: 32, marginVertical: 18 },
  account: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  exit: { position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center', gap: 4, padding: spacings.page },
});
