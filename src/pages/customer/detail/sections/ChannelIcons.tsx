/*
 * Turns a string of channel codes into a row of icons. The codes are split at "|", freed of
 * duplicates and looked up in one table that serves both sites and advertising channels; the name
 * found there becomes the accessibility label, since no text is drawn.
 */
import type { LucideIcon } from 'lucide-react-native';
import Globe from 'lucide-react-native/icons/globe';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Monitor from 'lucide-react-native/icons/monitor';
import Music from 'lucide-react-native/icons/music-2';
import PawPrint from 'lucide-react-native/icons/paw-print';
import Radar from 'lucide-react-native/icons/radar';
import Search from 'lucide-react-native/icons/search';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Squirrel from 'lucide-react-native/icons/squirrel';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';

/**
 * The value type includes undefined, so the compiler insists on a fallback for codes that aren't
 * listed. Sites go by plain words and advertising channels by dictionary codes, so the two kinds
 * don't collide in one table.
 */
const icons: Record<string, [icon: LucideIcon, name: string] | undefined> = {
  baidu: [PawPrint, '百度小程序'],
  mobile: [Smartphone, 'M站'],
  pc: [Monitor, 'PC站'],
  wechat: [MessageCircle, '微信小程序'],
  douyin: [Music, '抖音小程序'],
  alipay: [ShoppingBag, '阿里小程序'],
  // Advertising channels.
  KV1595660832379895809: [PawPrint, '百度'],
  KV1595660832384090113: [Radar, '360'],
  KV1595660832384090114: [Search, '搜狗'],
  KV1595660832384090115: [Squirrel, '神马'],
  KV1640914139052167169: [Music, '抖音'],
};

/** Icons for sites and advertising channels; `channels` are their codes joined by "|". */
export const ChannelIcons = ({ channels }: { channels: string }) => (
  <View style={styles.row}>
    {[...new Set(channels.split('|'))].map((channel) => {
      // "pc|mobile|pc" gives two icons, as the set drops the repeated code and thereby keeps the
      // React keys unique. Two different unknown codes give two globes. An empty `channels` still
      // splits into one empty code and would show a globe, so callers should leave the component
      // out in that case.
      const [Icon, name] = icons[channel] ?? [Globe, '其他渠道'];
      return (
        <View key={channel} accessibilityLabel={name}>
          <Icon size={20} color={colors.primary} />
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } });
