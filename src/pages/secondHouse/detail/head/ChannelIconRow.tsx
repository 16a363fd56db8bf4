import Copy from 'lucide-react-native/icons/copy';
import Gauge from 'lucide-react-native/icons/gauge';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { type PublishChannel, PublishMark } from '@/components/record/house/detail/PublishChannels';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { copyText } from '@/platform/clipboard';

const secondHouseChannels: PublishChannel[] = ['pc', 'mobile', 'alipay', 'wechat', 'baidu', 'douyin'];

/** Where the listing is published. Nothing yet tells how well it is kept. */
export function ChannelIconRow({ thirdUrl }: { thirdUrl?: string }) {
  const copy = (url: string) => {
    copyText(url);
    Toast.show('已复制');
  };
  return (
    <View style={styles.row}>
      {secondHouseChannels.map((channel) => (
        <PublishMark key={channel} channel={channel} size={20} />
      ))}
      {thirdUrl && (
        <Touch accessibilityLabel="复制外部链接" hitSlop={10} onPress={() => copy(thirdUrl)}>
          <Copy size={16} color={colors.primary} />
        </Touch>
      )}
      <View style={styles.upkeep}>
        <Txt size={12} color="c6">
          维护度:60%
        </Txt>
        <Gauge size={16} color={colors.primary} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  upkeep: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
});
