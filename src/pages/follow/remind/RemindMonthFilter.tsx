/*
 * Lets the user pick a year and a month on two wheels in a popup. The wheels' positions are a
 * draft that `Choice` keeps for itself, so cancelling leaves the time as it was. Confirming passes
 * the draft through `inMonth` to `choose`, which closes the popup and reports the new time.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Wheel } from '@/components/picker/Wheel';
import { WheelRow } from '@/components/picker/WheelRow';
import { Popup } from '@/components/ui/dialog/Popup';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { FilterLabel } from './FilterLabel';
import { inMonth } from './remindFilter';

interface RemindMonthFilterProps {
  time: string;
  onChange(time: string): void;
}

const firstYear = 2022;
const months = Array.from({ length: 12 }, (_, i) => `${i + 1}月`);

/** The month that the calendar shows. */
export function RemindMonthFilter({ time, onChange }: RemindMonthFilterProps) {
  const [open, setOpen] = useState(false);
  const choose = (chosen: string) => {
    setOpen(false);
    onChange(chosen);
  };
  return (
    <>
      <FilterLabel text={dayjs(time).format('YY年M月')} onPress={() => setOpen(true)} />
      <Popup visible={open} title="选择时间" onClose={setOpen}>
        <Choice time={time} onChange={choose} onClose={() => setOpen(false)} />
      </Popup>
    </>
  );
}

function Choice({ time, onChange, onClose }: RemindMonthFilterProps & { onClose(): void }) {
  // A year before the first one is raised to it, since the wheel's position is `year - firstYear`:
  // 2021 would give -1.
  const [year, setYear] = useState(Math.max(firstYear, dayjs(time).year()));
  // Counted from 0, as dayjs does, so it is also the position on the wheel: March is 2, and
  // `months[2]` is 3月.
  const [month, setMonth] = useState(dayjs(time).month());
  // A day of next January may be chosen in the week of New Year's Eve.
  const [lastYear] = useState(Math.max(dayjs().year(), year));
  // Both ends are included: a last year of 2026 gives five items, 2022 to 2026. The last year is
  // held in state, so turning the wheel back does not shorten the list.
  const years = Array.from({ length: lastYear - firstYear + 1 }, (_, i) => `${firstYear + i}年`);
  return (
    <>
      <WheelRow>
        <Wheel items={years} at={year - firstYear} onChange={(at) => setYear(firstYear + at)} />
        <Wheel items={months} at={month} onChange={setMonth} />
      </WheelRow>
      <BottomActions onLeft={onClose} onRight={() => onChange(inMonth(time, year, month))} />
    </>
  );
}
