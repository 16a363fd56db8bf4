/*
 * Shows the reminder's time as a row that opens a picker for date and time. The chosen time is
 * reported first, then the picker closes.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import type { FieldProps } from '@/components/form/FieldProps';
import { DatePicker } from '@/components/picker/date/DatePicker';
import { withoutSeconds } from '../reminderTexts';

/** How far ahead a reminder may lie. */
const daysAhead = 7;

export function RemindTimeField({ value, changeValue, ...look }: FieldProps<string>) {
  const [open, setOpen] = useState(false);
  const [latest, setLatest] = useState<string>();
  const show = () => {
    // Set at each opening, so the limit counts from then: opened on 2025-03-07, the picker ends at
    // the same time on 2025-03-14.
    setLatest(dayjs().add(daysAhead, 'day').format('YYYY-MM-DD HH:mm:ss'));
    setOpen(true);
  };
  return (
    <>
      <ChoiceRow {...look} text={withoutSeconds(value ?? '')} onPress={show} />
      <DatePicker
        visible={open}
        title={look.label}
        mode="datetime"
        initDate={value ?? undefined}
        maxDate={latest}
        changeData={(chosen) => {
          changeValue(chosen);
          setOpen(false);
        }}
        onClose={setOpen}
      />
    </>
  );
}
