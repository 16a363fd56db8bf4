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

const channels: [name: string, color: string, icon: LucideIcon][] = [
  ['PC站', '#0883FD', Monitor],
  ['M站', '#FF5E34', Smartphone],
  ['百度小程序', '#0851FD', PawPrint],
  ['微信小程序', '#1AAB37', MessageCircle],
  ['头条小程序', '#FF1D1D', Newspaper],
  ['支付宝小程序', '#0099FF', ShoppingBag],
  ['高德地图', '#08C2FD', MapPinned],
];

/** Where the platform publishes its houses: all of them everywhere. */
export const PublishChannels = () => (
  <Grid
    columns={channels.length}
    gutter={1}
    items={channels.map(([name, color, Icon]) => (
      <View key={name} accessibilityLabel={name} style={[styles.icon, { backgroundColor: color }]}>
        <Icon size={16} color={colors.cf} />
      </View>
    ))}
  />
);

const styles = StyleSheet.create({
  icon: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
});
