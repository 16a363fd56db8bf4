/*
 * Offers the sign-in ways that the calling screen names, as a row of round icons under a heading.
 * The names are filtered by the build's flags, and each one left looks up its appearance in one
 * table and its action in another. Douyin and WeChat have to pass the sign-in gate first, while
 * phone and account only open their screens. The company picker of the WeChat hook is rendered in
 * the same block, so it is there only while the block is.
 */
import { useNavigation } from '@react-navigation/native';
import Building2 from 'lucide-react-native/icons/building-2';
import Music2 from 'lucide-react-native/icons/music-2';
import Smartphone from 'lucide-react-native/icons/smartphone';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isApproval, pushToAndroid, pushToIos } from '@/api/appConfig';
import { singly } from '@/api/value/singly';
import { douyinSdk } from '@/components/share/douyinSdk';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { WechatIcon } from '@/components/ui/WechatIcon';
import { device } from '@/platform/device';
import { useSignInGate } from '../steps/useSignInGate';
import { useWechatSignIn } from '../steps/useWechatSignIn';

type WayName = 'douyin' | 'wechat' | 'phone' | 'account';

/**
 * The Record type demands an entry for each way, here and in the table of actions, so a new way
 * name does not compile until it has both.
 */
const looks: Record<WayName, { label: string; ground: string; icon: ReactNode }> = {
  douyin: { label: '抖音登录', ground: '#F0F1F5', icon: <Music2 size={22} color="#262A3C" /> },
  wechat: {
    label: '微信登录',
    ground: '#E6F8EE',
    icon: <WechatIcon size={26} color="#22B566" ground="#E6F8EE" />,
  },
  phone: { label: '手机号登录', ground: colors.bg3, icon: <Smartphone size={22} color={colors.primary} /> },
  account: { label: '账号登录', ground: '#FFF3E3', icon: <Building2 size={22} color="#F09A26" /> },
};

/**
 * Worked out once when the module loads. A way without an entry gives undefined, which the filter
 * takes as shown.
 */
const hidden: Partial<Record<WayName, boolean>> = { douyin: pushToIos || pushToAndroid, wechat: pushToIos };

const authoriseDouyin = singly(async () => {
  // The SDK answers through a callback, and the promise makes that answer awaitable; one without a
  // code ends quietly.
  const { authCode } = await new Promise<{ authCode?: string }>((done) => douyinSdk.auth('user_info', done));
  if (authCode) console.log('抖音授权成功');
});

/** The other ways to sign in. */
export function LoginWays({ ways = [] }: { ways?: WayName[] }) {
  const navigation = useNavigation<Navigation>();
  const { mayGo } = useSignInGate(device.system === 'android' ? 'background' : undefined);
  const { signInByWechat, companyPicker } = useWechatSignIn();
  // The caller's order is kept: wechat, phone and account with pushToIos set leave phone and
  // account.
  const shown = ways.filter((way) => !hidden[way]);

  // With pop set, navigating goes back to a screen of that name if the stack already has one, so
  // switching between the two forms does not pile up copies.
  const take: Record<WayName, () => void> = {
    douyin: async () => (await mayGo()) && authoriseDouyin(),
    wechat: async () => (await mayGo()) && signInByWechat(),
    phone: () => navigation.navigate('PhoneLogin', undefined, { pop: true }),
    account: () => navigation.navigate('AccountLogin', undefined, { pop: true }),
  };

  // This stands after the hooks because React needs the same hooks in the same order on each
  // render. When no way is left, the heading goes too.
  if (isApproval || !shown.length) return null;
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <View style={styles.rule} />
        <Txt size={12} color="c9">
          其他方式登录
        </Txt>
        <View style={styles.rule} />
      </View>
      <View style={styles.ways}>
        {shown.map((way) => (
          <Touch key={way} style={styles.way} onPress={take[way]}>
            <View style={[styles.icon, { backgroundColor: looks[way].ground }]}>{looks[way].icon}</View>
            <Txt size={12} color="c6">
              {looks[way].label}
            </Txt>
          </Touch>
        ))}
      </View>
      {companyPicker}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 24, paddingTop: 12, paddingBottom: 24, gap: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  rule: { width: 40, height: 1, backgroundColor: colors.cd9 },
  ways: { flexDirection: 'row', justifyContent: 'space-around' },
  way: { alignItems: 'center', gap: 8, width: 80 },
  icon: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
