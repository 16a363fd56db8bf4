/*
 * Lays out five equal boxes in a row, the sale status first and then four counts. The counts come
 * straight from the record, except the total, which householdsOf derives from the building.
 */
import { StyleSheet, View } from 'react-native';
import type { BuildingRecord } from '@/api/record/community/building';
import { householdsOf } from '@/components/record/house/building/buildingNames';
import { FitTxt } from '@/components/ui/FitTxt';
import { colors } from '@/components/ui/theme';

/** The state of a building and its size. */
export function BuildingFigures({ building }: { building: BuildingRecord }) {
  const { saleStatusName, unitNum, floorTotal, floorNum } = building;
  // A missing or empty status becomes 未知, which has no entry in statusColors and so takes the
  // primary color.
  const status = saleStatusName || '未知';
  // Missing values stay as they are here and are drawn as 0 below. The labels double as React
  // keys, so they must differ.
  const figures = [
    { label: '单元数', value: unitNum },
    { label: '楼层', value: floorTotal },
    { label: '每层户数', value: floorNum },
    { label: '总户数', value: householdsOf(building) },
  ];
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <FitTxt size={14} bold style={[styles.value, { color: statusColors[status] ?? colors.primary }]}>
          {status}
        </FitTxt>
        <Label text="状态" />
      </View>
      {figures.map(({ label, value }) => (
        <View key={label} style={styles.box}>
          <FitTxt size={16} bold style={styles.value}>
            {value || 0}
          </FitTxt>
          <Label text={label} />
        </View>
      ))}
    </View>
  );
}

const Label = ({ text }: { text: string }) => (
  <FitTxt size={12} color="c9">
    {text}
  </FitTxt>
);

/**
 * Looked up by the status text itself; a status not listed falls back to the primary color.
 */
const statusColors: Partial<Record<string, string>> = { 在售: '#00E711', 售罄: colors.c9 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { flex: 1, minWidth: 0, alignItems: 'center', gap: 4 },
  value: { lineHeight: 22 },
});
