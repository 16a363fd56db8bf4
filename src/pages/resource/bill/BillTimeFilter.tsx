/*
 * Lets the user pick a preset time or, by way of a second dialog, a range of days. The chosen time
 * belongs to the caller; only the open dialog is state here.
 */
import { useState } from 'react';
import { customTime, datePresets, type StatTime, timeText } from '@/components/filter/statistics/datePresets';
import { ScopeButton } from '@/components/filter/statistics/ScopeButton';
import { DateRangePicker } from '@/components/picker/date/DateRangePicker';
import { OptionPicker } from '@/components/picker/OptionPicker';

interface BillTimeFilterProps {
  time?: StatTime;
  onChange(time?: StatTime): void;
}

/** Filters bills by time. */
export function BillTimeFilter({ time, onChange }: BillTimeFilterProps) {
  // One value for both dialogs, so that they can't be open at once.
  const [open, setOpen] = useState<'presets' | 'calendar'>();
  const close = () => setOpen(undefined);
  const choose = (id?: string) => {
    // Nothing is reported yet: the filter stays as it was until the calendar returns its days.
    if (id === customTime) return setOpen('calendar');
    close();
    // The option "none" clears the filter, as does a missing id.
    onChange(id && id !== 'none' ? { id } : undefined);
  };
  return (
    <>
      <ScopeButton label={time ? timeText(time) : '时间'} active={Boolean(time)} onPress={() => setOpen('presets')} />
      <OptionPicker
        visible={open === 'presets'}
        title="选择时间"
        options={datePresets}
        value={time?.id}
        onChange={choose}
        onClose={close}
      />
      <DateRangePicker
        visible={open === 'calendar'}
        title="账单日期"
        mode="range"
        changeValue={(days) => {
          close();
          // Without days the calendar just closes, and the earlier time remains.
          if (days) onChange({ id: customTime, days });
        }}
        onClose={close}
      />
    </>
  );
}
