/*
 * Turns channel codes into a row of icons. A code first has to pass a guard over the table's own
 * keys, which drops unknown codes and narrows the string, so the lookup after it cannot miss.
 * Visits are drawn as a pill with their number, the other channels as a bare icon whose label is
 * left to screen readers.
 */
import type { LucideIcon } from 'lucide-react-native';
import AppWindow from 'lucide-react-native/icons/app-window';
import Eye from 'lucide-react-native/icons/eye';
import Megaphone from 'lucide-react-native/icons/megaphone';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Monitor from 'lucide-react-native/icons/monitor';
import Music2 from 'lucide-react-native/icons/music-2';
import PawPrint from 'lucide-react-native/icons/paw-print';
import Route from 'lucide-react-native/icons/route';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';
import { IconPill } from './IconPill';

/**
 * `as const satisfies` checks that an entry is a label with its icon and still keeps the literal
 * keys, from which `isChannel` takes its type.
 */
const channels = {
  tui: ['推广', Megaphone],
  m: ['M站', Smartphone],
  mobile: ['M站', Smartphone],
  pc: ['PC站', Monitor],
  guiji: ['轨迹', Route],
  baidu: ['百度小程序', PawPrint],
  xiang: ['详情', ScrollText],
  fangwen: ['访问', Eye],
  wechat: ['微信小程序', MessageCircle],
  douyin: ['抖音小程序', Music2],
  mini: ['小程序', AppWindow],
  alipay: ['支付宝小程序', ShoppingBag],
} as const satisfies Record<string, [label: string, icon: LucideIcon]>;

const isChannel = (key: string): key is keyof typeof channels => Object.hasOwn(channels, key);

interface LeadChannelsProps {
  /** Codes without an icon draw nothing. */
  icons: readonly string[];
  /** How many visits there were. */
  count?: number;
}

/** The ways by which somebody came. */
export const LeadChannels = ({ icons, count = 1 }: LeadChannelsProps) => (
  <View style={styles.row}>
    {icons.filter(isChannel).map((key) => {
      const [label, Icon] = channels[key];
      // The code is also the React key, so `icons` should hold a code once at most. A missing
      // `count` reads "1次", but a count of 0 stays "0次", as the default replaces only `undefined`.
      if (key === 'fangwen') return <IconPill key={key} icon={Icon} label={label} text={`${count}次`} />;
      return (
        <View key={key} accessibilityLabel={label}>
          <Icon size={16} color={colors.primary} />
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
