import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { weekdayNames } from '@/api/value/weekdayNames';
import { Txt } from '@/components/ui/Txt';

export interface Day {
  /** YYYY-MM-DD */
  date: string;
  /** Days of the neighbouring months fill the first and the last week. */
  inMonth: boolean;
}

interface MonthProps {
  /** YYYY-MM */
  month: string;
  /** Fills the day's cell, which is as wide as a seventh of the month. */
  renderDay(day: Day): ReactNode;
}

/** The names of the weekdays and six weeks. */
export const monthHeight = 28 + 6 * 44;

const weeks = [0, 1, 2, 3, 4, 5];

/** A month as six weeks from Monday; the caller draws each day. */
export function Month({ month, renderDay }: MonthProps) {
  const first = dayjs(`${month}-01`);
  const start = first.subtract((first.day() + 6) % 7, 'day');
  return (
    <View>
      <View style={styles.week}>
        {weekdayNames.map((name) => (
          <Txt key={name} size={12} color="c9" style={styles.weekday}>
            周{name}
          </Txt>
        ))}
      </View>
      {weeks.map((week) => (
        <View key={week} style={styles.week}>
          {weekdayNames.map((name, weekday) => {
            const day = start.add(week * 7 + weekday, 'day');
            return (
              <View key={name} style={styles.cell}>
                {renderDay({ date: day.format('YYYY-MM-DD'), inMonth: day.month() === first.month() })}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  weekday: { flex: 1, textAlign: 'center', lineHeight: 28 },
  cell: { flex: 1 },
});
