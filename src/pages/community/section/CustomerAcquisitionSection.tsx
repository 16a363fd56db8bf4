/*
 * Draws a card of customer counts from the constants of this module: a row of two selectable
 * boxes, a text line that holds the place of a chart, and a row of costs and clicks. The one piece
 * of state is the label of the selected box. It changes that box's border, background and selected
 * flag, while the chart line and the costs stay the same.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyLine } from '@/components/list/EmptyLine';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { Figure } from '@/components/record/detail/Figure';
import { FigureBoxes } from '@/components/record/detail/FigureBoxes';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';

// Sample data: the backend doesn't count customers by where they want to live yet.
const sides = [
  { label: '公司客户数', value: 152 },
  { label: '平台客户数', value: 186 },
];
/**
 * The two costs are strings so that their decimals survive: the number 152.00 would be printed as
 * 152.
 */
const costs = [
  { label: '公司推广费', value: '152.00' },
  { label: '平台推广费', value: '122.00' },
  { label: '点击量', value: 222 },
];

/** Where customers who want to live here come from. */
export function CustomerAcquisitionSection() {
  // Holds a label from sides, which is also the React key there, so the labels must stay unique. A
  // start value that matches no label would leave both boxes unselected.
  const [active, setActive] = useState('公司客户数');
  return (
    <DetailCard title="获客统计" subTitle="示例" tips="指平台内所有意向地址包含此小区的客户，客户整体来源分类">
      <View style={styles.sides}>
        {sides.map(({ label, value }) => (
          <Touch
            key={label}
            aria-selected={label === active}
            style={[styles.side, label === active && styles.active]}
            onPress={() => setActive(label)}
          >
            <Figure value={value} label={label} color={colors.primary} more />
          </Touch>
        ))}
      </View>
      <EmptyLine room={40} text="饼图展示" />
      <FigureBoxes figures={costs} />
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', gap: 10 },
  side: {
    flex: 1,
    flexDirection: 'row',
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: colors.cf6,
    borderRadius: 8,
  },
  active: { borderColor: colors.primary, backgroundColor: colors.bg3 },
});
