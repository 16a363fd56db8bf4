import dayjs from 'dayjs';
import { useState } from 'react';
import { ChoiceRow } from '../../../../components/form/ChoiceRow';
import { DatePicker } from '../../../../components/picker/date/DatePicker';
import { withoutSeconds } from '../reminderTexts';

interface RemindTimeFieldProps {
  time?: string;
  onChange(time: string): void;
}

const daysAhead = 7;

export function RemindTimeField({ time, onChange }: RemindTimeFieldProps) {
  const [open, setOpen] = useState(false);
  const [lastDay, setLastDay] = useState<string>();
  const show = () => {
    setLastDay(dayjs().add(daysAhead, 'day').format('YYYY-MM-DD'));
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
        maxDate={lastDay}
        changeData={(chosen) => {
          onChange(chosen);
          setOpen(false);
        }}
        onClose={setOpen}
      />
    </>
  );
}
