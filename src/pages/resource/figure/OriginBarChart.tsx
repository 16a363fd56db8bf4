/*
 * Draws a bar chart from plain views. `originBars` turns the raw counts into the values of the
 * axis and the bars, each with an origin, a count and a share; the component maps the origin to a
 * label and icon and the share to a height. The sizes at the end of the module tie axis and bars
 * together, so that both stand on the same base line. While loading, an overlay is shown over the
 * chart.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { LucideIcon } from 'lucide-react-native';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Monitor from 'lucide-react-native/icons/monitor';
import Music2 from 'lucide-react-native/icons/music-2';
import PawPrint from 'lucide-react-native/icons/paw-print';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Video from 'lucide-react-native/icons/video';
import { StyleSheet, View } from 'react-native';
import type { OriginCounts } from '@/api/record/resource/leadQuery';
import { LoadingOverlay } from '@/components/media/video/LoadingOverlay';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { type Origin, originBars } from './originBars';

/**
 * Keyed by `Origin`, so the type checker demands an entry here for a newly added origin.
 */
const labels: Record<Origin, [label: string, icon: LucideIcon]> = {
  pc: ['PC', Monitor],
  mobile: ['M站', Smartphone],
  douyin: ['抖音', Music2],
  baidu: ['百度', PawPrint],
  wechat: ['微信', MessageCircle],
  kuaishou: ['快手', Video],
  alipay: ['支付宝', ShoppingBag],
  other: ['其他', Ellipsis],
};

/**
 * Colours alternate by position, not by channel: bars 0, 2 and 4 are blue, 1 and 3 orange. A
 * channel may change colour when its rank changes.
 */
const blue = ['#74BEFF', '#0090FF'] as const;
const orange = ['#FFC48A', '#FF8A3D'] as const;

interface OriginBarChartProps {
  counts: OriginCounts;
  loading: boolean;
}

/** How many customers came through each channel, the busiest first. */
export function OriginBarChart({ counts, loading }: OriginBarChartProps) {
  const { axis, bars } = originBars(counts);
  return (
    <View style={styles.chart}>
      <Txt size={10} color="c9">
        人(客户数)
      </Txt>
      <View style={styles.plot}>
        <View style={styles.axis}>
          {axis.map((value) => (
            <Txt key={value} size={10} color="c9" style={styles.tick}>
              {value}
            </Txt>
          ))}
        </View>
        {bars.map(({ origin, count, share }, i) => {
          // The spoken label joins name and count, such as "PC12", because the icon and the bar
          // say nothing to a screen reader.
          const [label, Icon] = labels[origin];
          return (
            <View key={origin} accessibilityLabel={`${label}${count}`} style={styles.column}>
              <Txt size={10} color="c6">
                {count}
              </Txt>
              <LinearGradient
                colors={i % 2 ? orange : blue}
                style={[styles.bar, { height: Math.max(1, share * barRoom) }]}
              />
              <View style={styles.foot}>
                <Icon size={14} color={colors.c6} />
                <Txt size={10} color="c6" numberOfLines={1}>
                  {label}
                </Txt>
              </View>
            </View>
          );
        })}
      </View>
      <LoadingOverlay show={loading} />
    </View>
  );
}

/**
 * Height of a bar with share 1: a share of 0.5 gives 110, and a share of 0 is still drawn 1 high
 * so that the column stays visible. Declared below the component, which is fine as it is read only
 * on rendering, after the module has run.
 */
const barRoom = 220;
/**
 * Fixed room for icon and label below each bar. The plot is 220 + 40 + 20 = 280 high; the last 20
 * leave space for the count above a full bar.
 */
const footHeight = 40;
/**
 * Half a tick sticks out at both ends of the axis. Its box starts at 40 - 7 = 33 and is 220 + 14 =
 * 234 high, so the lowest number is centred at 40, the foot of the bars, and the top one at 260,
 * the top of a full bar.
 */
const tickHeight = 14;

const styles = StyleSheet.create({
  chart: { gap: 10, padding: 16 },
  plot: { flexDirection: 'row', alignItems: 'flex-end', height: barRoom + footHeight + 20 },
  // The numbers of the axis stand at the height of their lines.
  axis: {
    justifyContent: 'space-between',
    height: barRoom + tickHeight,
    marginBottom: footHeight - tickHeight / 2,
    paddingRight: 6,
  },
  tick: { lineHeight: tickHeight, textAlign: 'right' },
  column: { flex: 1, alignItems: 'center' },
  bar: { width: 14, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  foot: { alignItems: 'center', gap: 4, height: footHeight, paddingTop: 6 },
});
