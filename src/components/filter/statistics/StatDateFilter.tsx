import { useState } from 'react';
import { DateRangePicker } from '@/components/picker/date/DateRangePicker';
import { OptionPicker } from '@/components/picker/OptionPicker';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { customTime, datePresets, type StatTime, timeText } from './datePresets';
import { ScopeButton } from './ScopeButton';

interface StatDateFilterProps {
  time: StatTime;
  /** Also called when the same preset is chosen again. */
  onChange(time: StatTime): void;
}

/** The time of statistics: a preset, or days on a calendar. */
export function StatDateFilter({ time, onChange }: StatDateFilterProps) {
  const [open, setOpen] = useKeptState<'presets' | 'calendar' | undefined>('open time', undefined);
  /** What the calendar starts with; the days in force stay when it is cleared. */
  const [days, setDays] = useState(time.days);
  const close = () => setOpen(undefined);

  const choose = (id?: string) => {
    if (!id) return;
    if (id === customTime) return setOpen('calendar');
    close();
    setDays(undefined);
    onChange({ id });
  };

  return (
    <>
      <ScopeButton label={timeText(time)} onPress={() => setOpen('presets')} />
      <OptionPicker
        visible={open === 'presets'}
        title="时间"
        options={datePresets}
        value={time.id}
        required
        onChange={choose}
        onClose={close}
      />
      <DateRangePicker
        visible={open === 'calendar'}
        title="统计日期"
        mode="range"
        initValue={days}
        changeValue={(chosen) => {
          setDays(chosen);
          if (!chosen) return;
          close();
          onChange({ id: customTime, days: chosen });
        }}
        onClose={close}
      />
    </>
  );
}
