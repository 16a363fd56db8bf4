import ChartLine from 'lucide-react-native/icons/chart-line';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { EmptyLine } from '@/components/list/EmptyLine';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { FigureBoxes } from './FigureBoxes';

// Nothing yet follows the prices of a community: these are examples of what will be told.
const figures = [
  { value: '17781', unit: '元/㎡', label: '本月均价', color: colors.primary },
  { value: '1.21', unit: '%', label: '环比本月', color: colors.primary },
  { value: '-0.12', unit: '%', label: '同比去年', color: '#FF5E34' },
];

/** Which way the prices in a community are going. */
export const PriceTrendSection = () => (
  <DetailCard title="本小区房源价格走势" subTitle="元/㎡">
    <EmptyLine room={40} text="价格走势折线图" />
    <FigureBoxes figures={figures} />
    <Touch style={styles.area} onPress={() => Toast.show('开发中..')}>
      <ChartLine size={16} color={colors.primary} />
      <Txt size={12} color="c6" style={styles.caption}>
        湖东商圈统计
      </Txt>
      <ChevronRight size={14} color={colors.c9} />
    </Touch>
  </DetailCard>
);

const styles = StyleSheet.create({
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
