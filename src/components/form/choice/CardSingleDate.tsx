import dayjs from 'dayjs';
import { useState } from 'react';
import { DatePicker } from '@/components/picker/date/DatePicker';
import { ChoiceRow } from '../ChoiceRow';
import { missing } from '../checks';
import type { FieldProps } from '../FieldProps';
import { useField } from '../useField';
import { useOpenPicker } from '../useOpenPicker';

interface SingleDateKeys {
  mode?: 'date' | 'datetime';
  /** How the date is shown. */
  timeStr?: string;
  /** The last year to choose from, by default the current one; or the last day, as `maxDate`. */
  maxYear?: number;
  maxDate?: string;
}

/** A date, or a date and time, from wheels. */
export function CardSingleDate(props: SingleDateKeys & FieldProps<string>) {
  const { value, label, mode, timeStr = 'YYYY年MM月DD日', maxYear, maxDate } = props;
  const { hint, report } = useField(props, (day) => missing(props, day, '请选择'));
  const [open, setOpen] = useOpenPicker(props.label);
  // Kept while the wheels are open: a value that follows the clock would turn them.
  const [start, setStart] = useState('');
  const date = dayjs(value ?? '');
  const text = date.isValid() ? date.format(timeStr) : value || undefined;
  const show = () => {
    setStart(value ?? '');
    setOpen(true);
  };
  const choose = (chosen: string) => {
    setOpen(false);
    report(chosen);
  };
  return (
    <>
      <ChoiceRow {...props} hint={hint} text={text} onPress={show} />
      {open !== undefined && (
        <DatePicker
          visible={open}
          title={label}
          mode={mode}
          maxYear={maxYear}
          maxDate={maxDate}
          initDate={start}
          changeData={choose}
          clear={Boolean(value) && !props.required && (() => choose(''))}
          onClose={setOpen}
        />
      )}
    </>
  );
}
