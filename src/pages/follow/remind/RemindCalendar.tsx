/*
 * Draws the week around `time`, or its whole month once expanded, and reports a tapped day to the
 * caller. Only the expansion is kept here; the shown period and the chosen day come in as props,
 * so a tap changes nothing until the parent passes a new `active`. `weekOf` and `monthOf` supply
 * the days, and both cases are drawn by the same loop over weeks.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { monthOf, weekdays, weekOf } from './remindFilter';

interface RemindCalendarProps {
  /** The day whose week or month is shown. */
  time: string;
  /** The chosen day. */
  active?: string;
  /**
   * Not called for the day that is already active, as that cell is disabled.
   */
  onSelect(day: string): void;
}

/** A week, or on demand the whole month. */
export function RemindCalendar({ time, active, onSelect }: RemindCalendarProps) {
  const [expanded, setExpanded] = useState(false);
  const Chevron = expanded ? ChevronUp : ChevronDown;
  // A single week is wrapped in a list to match the shape of a month. A week may contain empty
  // places, so its first real day serves as its key. Days are compared with `active` as strings,
  // so both must be written in the same format.
  const weeks = expanded ? monthOf(time) : [weekOf(time)];
  return (
    <View style={styles.calendar}>
      <View style={styles.week}>
        {weekdays.map((name) => (
          <Txt key={name} size={12} color="c9" style={styles.weekday}>
            {name}
          </Txt>
        ))}
      </View>
      {weeks.map((week) => (
        <View key={week.find(Boolean)} style={styles.week}>
          {week.map((day, weekday) => (
            <Day key={weekdays[weekday]} day={day} isActive={Boolean(day) && day === active} onSelect={onSelect} />
          ))}
        </View>
      ))}
      <Touch
        style={styles.toggle}
        hitSlop={6}
        accessibilityLabel={expanded ? '收起日历' : '展开日历'}
        onPress={() => setExpanded(!expanded)}
      >
        <View style={styles.line} />
        <Chevron size={16} color={colors.c9} />
        <View style={styles.line} />
      </Touch>
    </View>
  );
}

/**
 * One cell of the grid. The active day is marked by its background, bold text and the selected
 * state for screen readers.
 */
function Day({ day, isActive, onSelect }: { day?: string; isActive: boolean; onSelect(day: string): void }) {
  // An empty place still takes up its share of the row; without it, the days after it would slide
  // under the wrong weekday.
  if (!day) return <View style={styles.day} />;
  // The last two characters are the day of the month, and `Number` drops a leading zero:
  // "2026-03-05" shows 5.
  return (
    <Touch
      disabled={isActive}
      accessibilityLabel={day}
      accessibilityState={{ selected: isActive }}
      style={[styles.day, isActive && styles.active]}
      onPress={() => onSelect(day)}
    >
      <Txt bold={isActive} color={isActive ? 'primary' : 'c3'}>
        {Number(day.slice(-2))}
      </Txt>
    </Touch>
  );
}

/**
 * `weekday` and `day` both have `flex: 1`, which keeps the names above their columns. Changing one
 * alone would shift them apart.
 */
const styles = StyleSheet.create({
  calendar: { paddingHorizontal: spacings.page },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, textAlign: 'center', lineHeight: 24 },
  day: { flex: 1, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  active: { backgroundColor: colors.bg3 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  line: { flex: 1, height: 1, backgroundColor: colors.cf6 },
});
