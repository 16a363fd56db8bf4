/*
 * Draws the publishing channels as round coloured marks. One table holds the name, colour and icon
 * of each channel, and the type of the channel keys, the list of them and the marks all derive
 * from it, so a new entry there shows up in the row without further changes.
 */
import type { LucideIcon } from 'lucide-react-native';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Monitor from 'lucide-react-native/icons/monitor';
import Newspaper from 'lucide-react-native/icons/newspaper';
import PawPrint from 'lucide-react-native/icons/paw-print';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { StyleSheet, View } from 'react-native';
import { Grid } from '@/components/ui/Grid';
import { colors } from '@/components/ui/theme';

/**
 * `as const` keeps the tuples exact, while `satisfies` checks their shape without widening the
 * keys to string.
 */
const channels = {
  pc: ['PC站', '#0883FD', Monitor],
  mobile: ['M站', '#FF5E34', Smartphone],
  baidu: ['百度小程序', '#0851FD', PawPrint],
  wechat: ['微信小程序', '#1AAB37', MessageCircle],
  douyin: ['头条小程序', '#FF1D1D', Newspaper],
  alipay: ['支付宝小程序', '#0099FF', ShoppingBag],
  amap: ['高德地图', '#08C2FD', MapPinned],
} as const satisfies Record<string, [name: string, color: string, icon: LucideIcon]>;

export type PublishChannel = keyof typeof channels;

/**
 * `Object.keys` is typed as string[], hence the cast. The order of the table is the order on
 * screen, and the length sets the number of columns, so the marks share one row.
 */
const all = Object.keys(channels) as PublishChannel[];

export function PublishMark({ channel, size = 30 }: { channel: PublishChannel; size?: number }) {
  // The capital in `Icon` lets JSX treat it as a component.
  const [name, backgroundColor, Icon] = channels[channel];
  return (
    <View
      accessibilityLabel={name}
      style={[styles.mark, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}
    >
      <Icon size={size * 0.53} color={colors.cf} />
    </View>
  );
}

/** Where the platform publishes its houses: all of them everywhere. */
export const PublishChannels = () => (
  <Grid columns={all.length} gutter={1} items={all.map((channel) => <PublishMark key={channel} channel={channel} />)} />
);

const styles = StyleSheet.create({ mark: { alignItems: 'center', justifyContent: 'center' } });
