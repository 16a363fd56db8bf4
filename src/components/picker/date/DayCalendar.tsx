/*
 * Draws the row of weekday names, below it one week or the weeks of a month, and a bar that
 * switches between the two. It holds no state: the parent passes the shown day, the chosen day and
 * whether the calendar is expanded, and must pass new ones after onSelect or onExpand for the
 * picture to change. The weeks come as rows of seven from calendarDays, and an optional markOf
 * adds dots and a colour to the days.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { monthOf, weekdays, weekOf } from './calendarDays';

/** What there is on a day. */
export interface DayMark {
  /** The colours of the dots under its number. */
  dots: readonly string[];
  /** The colour of its number. */
  color?: string;
}

interface DayCalendarProps {
  /** The day whose week or month is shown. */
  time: string;
  /** The chosen day. */
  active?: string;
  /** The whole month instead of a week. */
  expanded: boolean;
  /**
   * Gets the state that is wanted, the opposite of the present one.
   */
  onExpand(expanded: boolean): void;
  onSelect(day: string): void;
  /** With it all days keep room for dots. */
  markOf?(day: string): DayMark | undefined;
}

/** A week, or on demand the whole month. */
export function DayCalendar({ time, active, expanded, onExpand, onSelect, markOf }: DayCalendarProps) {
  const Chevron = expanded ? ChevronUp : ChevronDown;
  // For 2025-03-01 the single week runs from 02-23 to 03-01 with the days of February, while the
  // month has six rows and leaves the six places before the 1st empty.
  const weeks = expanded ? monthOf(time) : [weekOf(time)];
  // A row's key is its first real day, since a row of a month may begin with empty places. Days
  // are matched with the active one as text, so both must be written as YYYY-MM-DD.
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
            <Day
              key={weekdays[weekday]}
              day={day}
              isActive={Boolean(day) && day === active}
              mark={markOf && ((day && markOf(day)) || noMark)}
              onSelect={onSelect}
            />
          ))}
        </View>
      ))}
      <Touch
        style={styles.toggle}
        hitSlop={6}
        accessibilityLabel={expanded ? '收起日历' : '展开日历'}
        onPress={() => onExpand(!expanded)}
      >
        <View style={styles.line} />
        <Chevron size={16} color={colors.c9} />
        <View style={styles.line} />
      </Touch>
    </View>
  );
}

/**
 * Given to days without a mark as soon as there is a markOf, so they draw an empty row of dots and
 * their numbers stay level with those of marked days.
 */
const noMark: DayMark = { dots: [] };

interface DayProps {
  /** Missing where the week belongs to another month. */
  day?: string;
  isActive: boolean;
  mark?: DayMark;
  onSelect(day: string): void;
}

/**
 * An empty place still takes a seventh of the row, which keeps the other days under their
 * weekdays. The active day is disabled, so tapping it doesn't select it again. Dots are keyed by
 * colour, so the colours of one day must differ.
 */
function Day({ day, isActive, mark, onSelect }: DayProps) {
  if (!day) return <View style={styles.day} />;
  return (
    <Touch
      disabled={isActive}
      accessibilityLabel={day}
      accessibilityState={{ selected: isActive }}
      style={[styles.day, isActive && styles.active]}
      onPress={() => onSelect(day)}
    >
      <Txt bold={isActive} color={isActive ? 'primary' : 'c3'} style={mark?.color ? { color: mark.color } : undefined}>
        {Number(day.slice(-2))}
      </Txt>
      {mark && (
        <View style={styles.dots}>
          {mark.dots.map((color) => (
            <View key={color} style={[styles.dot, { backgroundColor: color }]} />
          ))}
        </View>
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: spacings.page },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, textAlign: 'center', lineHeight: 24 },
  day: { flex: 1, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  active: { backgroundColor: colors.bg3 },
  dots: { flexDirection: 'row', height: 4, gap: 2 },
  dot: { width: 4, height: 4, borderRadius: 2 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  line: { flex: 1, height: 1, backgroundColor: colors.cf6 },
});
