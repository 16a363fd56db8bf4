/*
 * Stacks a line of text in place of a chart, a sample note, a row of figures and a tappable line
 * about the area. It keeps no state and fetches nothing: text and figures come from the props or,
 * without them, from the examples here. A tap on the area line goes to `notYet`.
 */
import ChartLine from 'lucide-react-native/icons/chart-line';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { EmptyLine } from '@/components/list/EmptyLine';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SampleNote } from '@/components/ui/tag/SampleNote';
import { colors, radii } from '@/components/ui/theme';
import type { FigureProps } from './Figure';
import { FigureBoxes } from './FigureBoxes';

// Nothing yet follows the prices around a house: these are examples of what will be told.
const monthly: readonly FigureProps[] = [
  { value: '17781', unit: '元/㎡', label: '本月均价', color: colors.primary },
  { value: '1.21', unit: '%', label: '环比本月', color: colors.primary },
  { value: '-0.12', unit: '%', label: '同比去年', color: '#FF5E34' },
];

interface PriceTrendProps {
  /** Stands where the chart will be. */
  chart?: string;
  /**
   * Only a missing value brings in the `monthly` examples; an empty array leaves the row without
   * boxes. The sample note stays in either case.
   */
  figures?: readonly FigureProps[];
}

/** Which way the prices around a house are going. */
export const PriceTrend = ({ chart = '价格走势折线图', figures = monthly }: PriceTrendProps) => (
  <View style={styles.trend}>
    <EmptyLine room={40} text={chart} />
    <SampleNote />
    <FigureBoxes figures={figures} />
    <Touch style={styles.area} onPress={notYet}>
      <ChartLine size={16} color={colors.primary} />
      <Txt size={12} color="c6" style={styles.caption}>
        湖东商圈统计
      </Txt>
      <ChevronRight size={14} color={colors.c9} />
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  trend: { gap: 10 },
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: radii.card,
    backgroundColor: colors.bg4,
  },
  caption: { flex: 1 },
});
