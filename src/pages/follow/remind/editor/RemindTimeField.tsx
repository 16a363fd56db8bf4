import dayjs from 'dayjs';
import { useState } from 'react';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { DatePicker } from '@/components/picker/date/DatePicker';
import { withoutSeconds } from '../reminderTexts';

interface RemindTimeFieldProps {
  time?: string;
  onChange(time: string): void;
}

const daysAhead = 7;

export function RemindTimeField({ time, onChange }: RemindTimeFieldProps) {
  const [open, setOpen] = useState(false);
  const [latest, setLatest] = useState<string>();
  const show = () => {
    setLatest(dayjs().add(daysAhead, 'day').format('YYYY-MM-DD HH:mm:ss'));
    setOpen(true);
  };
  return (
    <>
      <ChoiceRow required label="提醒时间" text={withoutSeconds(time)} onPress={show} />
      <DatePicker
        visible={open}
        title="提醒时间"
        mode="datetime"
        initDate={time}
        maxDate={latest}
        changeData={(chosen) => {
          onChange(chosen);
          setOpen(false);
        }}
        onClose={setOpen}
      />
    </>
  );
}
