/*
 * Draws the steps towards a new house's sale as a strip of interlocking arrows that scrolls
 * sideways, or a short text if there are none. The strip compares the day of each step with
 * today's to choose its colours. The SVG outlines and the styles are built from the same
 * constants, so an arrow and the box around its text change size together.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import type { NewHouseDetail, TimeLineEntry } from '@/api/record/newHouse/newHouseDetail';
import { Empty } from '@/components/list/Empty';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useToday } from '@/components/ui/time/useToday';
import { timeLineOf } from '../facts/timeLineOf';

/** The way to a project's sale, step by step. */
export function OpeningTimelineSection({ house }: { house: NewHouseDetail }) {
  const navigation = useNavigation<Navigation>();
  const { newHouseNo: id } = house;
  const steps = timeLineOf(house);
  return (
    <DetailCard
      title="开盘时间轴"
      right={id && <MoreLink onPress={() => navigation.push('NewHouseTimeLine', { id })} />}
    >
      {steps.length ? <TimelineStrip steps={steps} /> : <Empty tips="暂无时间轴信息~" />}
    </DetailCard>
  );
}

/** A row of arrows; what happens today stands out. */
function TimelineStrip({ steps }: { steps: readonly TimeLineEntry[] }) {
  const today = useToday();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {steps.map(({ id, lineTime, info }, index) => {
        // Keeps the first ten characters, which turns YYYY-MM-DD HH:mm into YYYY-MM-DD. The
        // comparison with `today` is one of texts, so both need the same form.
        const day = lineTime?.slice(0, 10);
        return (
          <View key={id} style={[styles.step, index > 0 && styles.further]}>
            <Svg width={box + 2 * tip} height={height} style={StyleSheet.absoluteFill}>
              <Polygon points={index ? furtherArrow : firstArrow} fill={day === today ? colors.bg1 : colors.bg4} />
            </Svg>
            <Txt size={12} bold numberOfLines={1}>
              {info || '—'}
            </Txt>
            <Txt size={10} color={day === today ? 'c3' : 'c9'}>
              {day || '—'}
            </Txt>
          </View>
        );
      })}
    </ScrollView>
  );
}

const box = 98;
const height = 46;
const tip = 15;
const gap = 4;
/**
 * The corners run clockwise from the top left: 0,0 98,0 113,23 98,46 0,46.
 */
const firstArrow = `0,0 ${box},0 ${box + tip},${height / 2} ${box},${height} 0,${height}`;
/**
 * Here they are 0,0 113,0 128,23 113,46 0,46 15,23. The last point is the notch, as deep as a tip
 * is long.
 */
const furtherArrow = `0,0 ${tip + box},0 ${tip + box + tip},${height / 2} ${tip + box},${height} 0,${height} ${tip},${height / 2}`;

/**
 * The first step is 113 wide and the others 128. Their margin of 4 - 15 = -11 starts the second
 * arrow at 102 and puts its notch at 117, 4 past the previous tip at 113.
 */
const styles = StyleSheet.create({
  step: {
    width: box + tip,
    height,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingRight: tip,
  },
  /** Each arrow after the first has a notch, into which the tip of the previous arrow fits. */
  further: { width: tip + box + tip, marginLeft: gap - tip, paddingLeft: tip + 4 },
});
