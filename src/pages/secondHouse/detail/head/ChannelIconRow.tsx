/*
 * Draws a row of channel marks, a copy button for the listing's outside link and an upkeep figure.
 * The marks and the figure are the same for every listing; only the link depends on the prop, and
 * without one its button is left out.
 */
import Gauge from 'lucide-react-native/icons/gauge';
import { StyleSheet, View } from 'react-native';
import { type PublishChannel, PublishMark } from '@/components/record/house/detail/PublishChannels';
import { CopyMark } from '@/components/ui/button/CopyMark';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/**
 * The marks appear in this order. Each channel is also the React key of its mark, so none may be
 * listed twice.
 */
const secondHouseChannels: PublishChannel[] = ['pc', 'mobile', 'alipay', 'wechat', 'baidu', 'douyin'];

/** The sites on which the listing is published. The upkeep beside them is a sample. */
export function ChannelIconRow({ thirdUrl }: { thirdUrl?: string }) {
  return (
    <View style={styles.row}>
      {secondHouseChannels.map((channel) => (
        <PublishMark key={channel} channel={channel} size={20} />
      ))}
      {thirdUrl && <CopyMark text={thirdUrl} label="复制外部链接" size={16} />}
      <View style={styles.upkeep}>
        <Txt size={12} color="c6">
          示例：维护度60%
        </Txt>
        <Gauge size={16} color={colors.primary} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  upkeep: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
});
