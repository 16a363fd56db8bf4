/*
 * Offers the kind of period and, below it, the control that suits the kind: a calendar, a strip of
 * weeks or months, or two date pickers. It keeps no period itself; each change goes to the parent
 * as a whole new period and comes back through the props. Changing the kind, the month or the day
 * builds a fresh period, while the strips and the pickers replace only some fields of the present
 * one.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthFilter } from '@/components/filter/single/MonthFilter';
import { OptionFilter } from '@/components/filter/single/OptionFilter';
import { DayCalendar } from '@/components/picker/date/DayCalendar';
import { colors, spacings } from '@/components/ui/theme';
import { CustomRangePicker } from './CustomRangePicker';
import { PeriodStrip } from './PeriodStrip';
import { changedTo, dateTypeOptions, dateTypes, monthsOf, type PeriodParams, periodAt, weeksOf } from './period';
import { useDayMarks } from './useDayMarks';

interface PeriodBarProps {
  period: PeriodParams;
  onChange(period: PeriodParams): void;
  /** Marks the days of the calendar with the signed-in user's attendance. */
  marked?: boolean;
  /** Another filter, beside the one for the kind of period. */
  children?: ReactNode;
}

/** Chooses a day, a week, a month or any other time. */
export function PeriodBar({ period, onChange, marked = false, children }: PeriodBarProps) {
  // The first day also decides which weeks or months the strips offer. Weeks are cut off at the
  // ends of a month, so a chosen week can't lead into the weeks of another month.
  const { dateType, startTime } = period;
  // Fields that a control doesn't send stay as they are: a strip sends two days and keeps the kind
  // and the times, and a new start keeps the end.
  const choose = (days: Partial<PeriodParams>) => onChange({ ...period, ...days });
  return (
    <View style={styles.bar}>
      <View style={styles.filters}>
        <OptionFilter
          required
          title="日期类型"
          options={dateTypeOptions}
          value={String(dateType)}
          onChange={(chosen) => onChange(changedTo(Number(chosen), period))}
        />
        {dateType !== dateTypes.custom && (
          <MonthFilter
            title="查看时间"
            time={startTime}
            yearOnly={dateType === dateTypes.month}
            onChange={(day) => onChange(periodAt(dateType, day))}
          />
        )}
        {children}
      </View>
      {dateType === dateTypes.day && (
        <PeriodDay day={startTime} marked={marked} onSelect={(day) => onChange(periodAt(dateType, day))} />
      )}
      {dateType === dateTypes.week && <PeriodStrip parts={weeksOf(startTime)} period={period} onChange={choose} />}
      {dateType === dateTypes.month && <PeriodStrip parts={monthsOf(startTime)} period={period} onChange={choose} />}
      {dateType === dateTypes.custom && <CustomRangePicker period={period} onChange={choose} />}
    </View>
  );
}

interface PeriodDayProps {
  day: string;
  marked: boolean;
  onSelect(day: string): void;
}

/**
 * A component of its own, so that the marks are asked for only while a day is being chosen.
 * Leaving that kind of period unmounts it, and the calendar is folded again on return.
 */
function PeriodDay({ day, marked, onSelect }: PeriodDayProps) {
  const [expanded, setExpanded] = useState(false);
  const markOf = useDayMarks(day, { expanded, marked });
  return (
    <DayCalendar
      time={day}
      active={day}
      expanded={expanded}
      onExpand={setExpanded}
      onSelect={onSelect}
      markOf={markOf}
    />
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.cf },
  filters: { flexDirection: 'row', gap: 10, paddingHorizontal: spacings.page },
});
