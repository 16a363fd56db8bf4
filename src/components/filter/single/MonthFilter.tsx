/*
 * Shows a month or year as a label that opens a popup with wheels. The wheels change only a draft
 * of year and month; confirming joins it with `time` through `inMonth`, closes the popup and
 * reports the result.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { inMonth } from '@/components/picker/date/calendarDays';
import { Wheel } from '@/components/picker/Wheel';
import { WheelRow } from '@/components/picker/WheelRow';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { FilterLabel } from './FilterLabel';

interface MonthFilterProps {
  /** A day of the month. */
  time: string;
  title?: string;
  /** Only the year can be chosen. */
  yearOnly?: boolean;
  /** Gets the same day of the chosen month, or its last one where that is shorter. */
  onChange(time: string): void;
}

/**
 * Position 0 of the year wheel, so positions and years convert by adding or subtracting it.
 */
const firstYear = 2022;
const months = Array.from({ length: 12 }, (_, i) => `${i + 1}月`);

/** The month that a list or a calendar shows. */
export function MonthFilter({ title = '选择时间', onChange, ...choice }: MonthFilterProps) {
  const [open, setOpen] = useState(false);
  // Closes the popup first, then reports, also when the month is the same as before.
  const choose = (chosen: string) => {
    setOpen(false);
    onChange(chosen);
  };
  const text = dayjs(choice.time).format(choice.yearOnly ? 'YY年' : 'YY年M月');
  return (
    <>
      <FilterLabel text={text} onPress={() => setOpen(true)} />
      <Popup visible={open} title={title} onClose={setOpen}>
        <Choice {...choice} onChange={choose} onClose={() => setOpen(false)} />
      </Popup>
    </>
  );
}

function Choice({ time, yearOnly, onChange, onClose }: MonthFilterProps & { onClose(): void }) {
  // An earlier year is raised to 2022, since its wheel position would be negative.
  const [year, setYear] = useKeptState('year', Math.max(firstYear, dayjs(time).year()));
  // Counts from 0 in dayjs, just like the positions in `months`, so no conversion is needed.
  const [month, setMonth] = useKeptState('month', dayjs(time).month());
  // Reaches beyond the current year if `time` does, so that its year is on the wheel. With 2027 as
  // the last year there are 2027 - 2022 + 1 = 6 entries.
  const lastYear = Math.max(dayjs().year(), dayjs(time).year());
  const years = Array.from({ length: lastYear - firstYear + 1 }, (_, i) => `${firstYear + i}年`);
  return (
    <>
      <WheelRow>
        <Wheel items={years} at={year - firstYear} onChange={(at) => setYear(firstYear + at)} />
        {!yearOnly && <Wheel items={months} at={month} onChange={setMonth} />}
      </WheelRow>
      <BottomActions onLeft={onClose} onRight={() => onChange(inMonth(time, year, month))} />
    </>
  );
}
