/*
 * Shows a range in a field and opens a calendar to change it. Only whether the calendar is open is
 * kept here; the range belongs to the parent, which gets each new one through `changeValue` and
 * passes it back as `value`.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { type DateRange, DateRangePicker } from '@/components/picker/date/DateRangePicker';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';

interface DateRangeRowProps {
  /**
   * Heads the calendar and is also part of the key under which the open state is kept.
   */
  title?: string;
  /**
   * Without it the field shows placeholders, and a calendar icon that can't be pressed takes the
   * place of the cross.
   */
  value?: DateRange;
  /**
   * Called without a range when the cross is pressed, which clears the days and leaves the
   * calendar closed.
   */
  changeValue(range?: DateRange): void;
}

/** A range of days, shown in a field that opens a calendar. */
export function DateRangeRow({ title, value, changeValue }: DateRangeRowProps) {
  const [open, setOpen] = useKeptState(`open ${title}`, false);
  // Closes the calendar itself, because its visibility hangs on `open` alone.
  const choose = (range?: DateRange) => {
    setOpen(false);
    changeValue(range);
  };
  return (
    <View style={styles.field}>
      <Touch style={styles.days} onPress={() => setOpen(true)}>
        <FitTxt size={12} color={value ? 'c3' : 'c9'}>
          {value?.[0] ?? '开始时间'} — {value?.[1] ?? '结束时间'}
        </FitTxt>
      </Touch>
      {value ? (
        <Touch style={styles.icon} accessibilityLabel="清除日期" onPress={() => changeValue()}>
          <CircleX size={14} color={colors.caf} />
        </Touch>
      ) : (
        <View style={styles.icon}>
          <CalendarDays size={14} color={colors.caf} />
        </View>
      )}
      <DateRangePicker
        visible={open}
        title={title}
        mode="range"
        initValue={value}
        changeValue={choose}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

/**
 * The left padding of 32 in `days` matches the icon's width on the right, so the text is centred
 * in the whole field and not just in the part beside the icon.
 */
const styles = StyleSheet.create({
  field: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: 10,
    marginBottom: 10,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.cf6,
  },
  days: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center', paddingLeft: 32 },
  icon: { width: 32, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
