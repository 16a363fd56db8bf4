/*
 * Edits the hours of one weekday on a grid of four rows. The data holds paused hours while the
 * grid marks the promoted ones, so a tap on a highlighted hour adds it to the list. Changes stay
 * in the sheet's own values, which the ranges above the grid follow, until saving hands the day
 * and its hours to the caller and closes the sheet.
 */
import { StyleSheet, View } from 'react-native';
import type { Weekday } from '@/api/record/marketing/schedule';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { PromotedRanges } from './PromotedRanges';
import { weekdayName } from './promotionTime';

interface HourPickerSheetProps {
  visible: boolean;
  onClose(): void;
  /** The plans whose hours are edited; empty for a new campaign. */
  planIds: readonly string[];
  /**
   * Goes into `about` together with the plans, so that both identify what is being edited.
   */
  day: Weekday;
  /**
   * Hours from 0 to 23 in any order; missing means that the whole day is promoted.
   */
  paused?: number[];
  onChange(day: Weekday, paused: number[]): void;
}

/** The rows of the grid, with six hours each. */
const bands = ['凌晨', '上午', '下午', '晚上'];

/** Chooses the hours of a weekday in which a campaign is shown. */
export const HourPickerSheet = ({ visible, onClose, planIds, day, paused = [], onChange }: HourPickerSheetProps) => (
  <EditorSheet
    visible={visible}
    title="投放时间"
    about={[...planIds, String(day)]}
    opened={{ hours: paused }}
    onClose={onClose}
    save={({ hours = [] }) => {
      // An empty list is passed on too: it means that no hour of the day is paused.
      onChange(day, hours);
      onClose();
    }}
  >
    {({ hours = [] }, change) => (
      <View style={styles.sheet}>
        <Txt bold>{weekdayName(day)}投放时间</Txt>
        <View style={styles.ranges}>
          <PromotedRanges paused={hours} />
        </View>
        {bands.map((band, i) => (
          <View key={band} style={styles.band}>
            <Txt color="c6">{band}</Txt>
            {Array.from({ length: 6 }, (_, n) => i * 6 + n).map((hour) => {
              // Row and column give the hour: i = 2 and n = 3 make 15.
              const isPaused = hours.includes(hour);
              // With [0, 1] paused, tapping 1 leaves [0] and tapping 5 gives [0, 1, 5]. New hours
              // can go at the end, as the ranges are built by going through the day in order.
              return (
                <Touch
                  key={hour}
                  accessibilityRole="checkbox"
                  accessibilityLabel={`${hour}点`}
                  accessibilityState={{ checked: !isPaused }}
                  style={[styles.hour, !isPaused && styles.promoted]}
                  onPress={() => change({ hours: isPaused ? hours.filter((one) => one !== hour) : [...hours, hour] })}
                >
                  <Txt color={isPaused ? 'c6' : 'cf'}>{hour}</Txt>
                </Touch>
              );
            })}
          </View>
        ))}
      </View>
    )}
  </EditorSheet>
);

const styles = StyleSheet.create({
  sheet: { gap: 12, paddingHorizontal: spacings.page, paddingBottom: 20 },
  /** Always two lines high, so that the hours below don't move while they are tapped. */
  ranges: { minHeight: 36 },
  band: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  hour: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.card,
    backgroundColor: colors.cf6,
  },
  promoted: { backgroundColor: colors.primary },
});
