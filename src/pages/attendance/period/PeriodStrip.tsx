/*
 * Shows the parts of a month or year as tabs and reports the days of the one pressed. The last day
 * of a part serves as its key, which works because the parts follow each other without
 * overlapping.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors, spacings } from '@/components/ui/theme';
import type { PeriodParams, PeriodPart } from './period';

interface PeriodStripProps {
  parts: readonly PeriodPart[];
  /**
   * Only the last day is compared: a period that ends on 2025-06-08 marks the week 6.2-6.8.
   * Pressing the marked tab again reports nothing.
   */
  period: PeriodParams;
  /**
   * Gets the first and the last day alone; the kind and the times stay with the caller.
   */
  onChange(days: PeriodPart['days']): void;
}

/** The weeks of a month or the months of a year, of which one is chosen. */
export const PeriodStrip = ({ parts, period, onChange }: PeriodStripProps) => (
  <View style={styles.strip}>
    <TabStrip
      gutter={0}
      tabs={parts.map((part) => ({ ...part, key: part.days.endTime }))}
      activeTab={period.endTime}
      changeTab={({ key, days }) => key !== period.endTime && onChange(days)}
      renderItem={({ label, subLabel }, isActive) => (
        <View style={[styles.part, isActive && styles.active]}>
          <Txt bold={isActive} color={isActive ? 'primary' : 'c6'}>
            {label}
          </Txt>
          {subLabel && (
            <Txt size={10} color="c9">
              {subLabel}
            </Txt>
          )}
        </View>
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  strip: {
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    borderRadius: 8,
    backgroundColor: colors.cf6,
    overflow: 'hidden',
  },
  part: {
    minWidth: 56,
    minHeight: 34,
    margin: 4,
    paddingHorizontal: 4,
    paddingVertical: 4,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 6,
  },
  active: { backgroundColor: colors.cf },
});
