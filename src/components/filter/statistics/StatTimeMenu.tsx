/*
 * Offers time presets in a tooltip menu and, for the custom entry, a calendar for a range of days.
 * An ordinary preset is reported at once by its id alone, which also drops any earlier days. The
 * custom entry only opens the calendar, and `onChange` follows once days are chosen there. The
 * time in force comes from the parent, so the label changes only when the parent passes a new one.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { DateRangePicker } from '@/components/picker/date/DateRangePicker';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { Tooltip } from '@/components/ui/tip/Tooltip';
import { customTime, datePresets, daysText, rangeOf, type StatTime } from './datePresets';

interface StatTimeMenuProps {
  /** The title of the calendar. */
  title: string;
  time: StatTime;
  /** Also called when the same preset is chosen again. */
  onChange(time: StatTime): void;
}

/** The time of statistics, chosen from a menu that opens at its label. */
export function StatTimeMenu({ title, time, onChange }: StatTimeMenuProps) {
  // Read on each render, so the menu follows a rotation. A window 800 high leaves 800 - 380 = 420
  // for it, which is ten and a half rows of 40.
  const { width, height } = useWindowDimensions();
  const [picking, setPicking] = useState(false);
  // Needed for the label only while `time` has no days; an id that isn't among the presets then
  // leaves the label blank.
  const current = datePresets.find(({ id }) => id === time.id);
  // The custom id isn't reported here, because without days it wouldn't say which time is meant.
  const choose = (id: string) => (id === customTime ? setPicking(true) : onChange({ id }));

  return (
    <>
      <Tooltip
        placement="bottom"
        backgroundColor={colors.cf}
        marginLeft={8}
        marginRight={8}
        component={(close) => (
          <ScrollView style={{ width: width - 2 * spacings.page, maxHeight: height - roomAround }}>
            {datePresets.map(({ id, name }) => (
              <Touch
                key={id}
                accessibilityRole="menuitem"
                style={[styles.preset, id === time.id && styles.current]}
                onPress={() => {
                  // The menu closes before the choice is handled, so it isn't still open when the
                  // calendar appears.
                  close();
                  choose(id);
                }}
              >
                <Txt color={id === time.id ? 'primary' : 'c3'}>{name}</Txt>
              </Touch>
            ))}
          </ScrollView>
        )}
      >
        <View style={styles.chip}>
          <Txt size={12}>{time.days ? daysText(rangeOf(time)) : current?.name}</Txt>
          <ChevronDown size={12} color={colors.c6} />
        </View>
      </Tooltip>
      <DateRangePicker
        visible={picking}
        title={title}
        mode="range"
        changeValue={(days) => {
          // Closes the calendar even when it returns no days.
          setPicking(false);
          // Without days nothing is reported, and the time in force stays as it was.
          if (days) onChange({ id: customTime, days });
        }}
        onClose={() => setPicking(false)}
      />
    </>
  );
}

/** Height kept free around the menu. On low screens this cuts its last row, which shows that there is more below. */
const roomAround = 380;

const styles = StyleSheet.create({
  preset: { height: 40, justifyContent: 'center', paddingHorizontal: spacings.page, borderRadius: 6 },
  current: { backgroundColor: colors.bg3 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: colors.cf,
  },
});
