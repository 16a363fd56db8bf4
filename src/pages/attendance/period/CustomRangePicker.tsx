/*
 * Shows both ends of a period as times to press, each with its own date picker. The day and the
 * time of an end are joined on the way in and split again on the way out, so the period keeps them
 * as separate fields.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DatePicker } from '@/components/picker/date/DatePicker';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { boundsOf, type PeriodParams } from './period';

interface CustomRangePickerProps {
  period: PeriodParams;
  /**
   * Gets only the two fields of the end that changed; the caller has to merge them into the
   * period.
   */
  onChange(bound: Partial<PeriodParams>): void;
}

/** Chooses the first and the last minute of a period. */
export function CustomRangePicker({ period, onChange }: CustomRangePickerProps) {
  const { startTime, endTime } = boundsOf(period);
  return (
    <View style={styles.range}>
      <Moment
        title="开始日期"
        time={startTime}
        maxDate={endTime}
        onChange={(day, time) => onChange({ startTime: day, sTime: time })}
      />
      <View style={styles.rule} />
      <Moment title="结束日期" time={endTime} onChange={(day, time) => onChange({ endTime: day, eTime: time })} />
    </View>
  );
}

interface MomentProps {
  title: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  time: string;
  /**
   * Passed for the start only, as the end chosen so far; the end gets no limit from here.
   */
  maxDate?: string;
  onChange(day: string, time: string): void;
}

function Moment({ title, time, maxDate, onChange }: MomentProps) {
  const [open, setOpen] = useState(false);
  const choose = (chosen: string) => {
    setOpen(false);
    // "2025-03-10 09:00:00" is split into "2025-03-10" and "09:00". The seconds are dropped
    // because boundsOf adds its own, 00 at the start and 59 at the end.
    onChange(chosen.slice(0, 10), chosen.slice(11, 16));
  };
  return (
    <>
      <Touch accessibilityLabel={title} style={styles.moment} onPress={() => setOpen(true)}>
        <Txt color="c6">{time.slice(2, 16)}</Txt>
      </Touch>
      <DatePicker
        mode="datetime"
        title={title}
        visible={open}
        initDate={time}
        maxDate={maxDate}
        changeData={choose}
        onClose={setOpen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  range: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    borderRadius: 8,
    backgroundColor: colors.cf6,
  },
  moment: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  rule: { width: 10, height: 1, backgroundColor: colors.c9 },
});
