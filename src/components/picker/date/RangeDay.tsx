/*
 * Draws one cell of the range calendar and passes a tap on it to the caller with its date. The
 * cell works out from the two ends alone whether it belongs to the bar and where the bar is
 * rounded.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { Day } from './Month';

interface RangeDayProps {
  day: Day;
  start?: string;
  end?: string;
  isToday: boolean;
  onPress(date: string): void;
}

const corner = 8;

/** A day of the calendar; the chosen ones run together as one bar. */
export function RangeDay({ day: { date, inMonth }, start = '', end = '', isToday, onPress }: RangeDayProps) {
  if (!inMonth) return <View style={styles.day} />;
  // The check for an empty start is needed because any date sorts after an empty text. From 03-05
  // to 03-10, the 7th is filled with square corners and the 5th is rounded on the left; a range of
  // one day is rounded on both sides.
  const chosen = start !== '' && date >= start && date <= end;
  const left = date === start ? corner : 0;
  const right = date === end ? corner : 0;
  return (
    <Touch
      // A range of one day is two taps on it.
      repeats
      accessibilityLabel={date}
      accessibilityState={{ selected: chosen }}
      onPress={() => onPress(date)}
      style={[
        styles.day,
        chosen && styles.chosen,
        { borderTopLeftRadius: left, borderBottomLeftRadius: left },
        { borderTopRightRadius: right, borderBottomRightRadius: right },
      ]}
    >
      <Txt size={16} color={chosen ? 'cf' : 'c3'}>
        {Number(date.slice(-2))}
      </Txt>
      {isToday && (
        <Txt size={10} color={chosen ? 'cf' : 'primary'} allowFontScaling={false} style={styles.today}>
          今天
        </Txt>
      )}
    </Touch>
  );
}

/**
 * The height and both margins make 44, the height of a week that monthHeight in Month counts on.
 */
const styles = StyleSheet.create({
  day: { height: 40, marginVertical: 2, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: colors.primary },
  today: { position: 'absolute', bottom: 0 },
});
