/*
 * Shows a day or a range by the shape of the stored value, while `mode` decides which calendar
 * opens. Both calendars end in `choose`, which closes the sheet and reports the result, with an
 * empty string for no date.
 */
import { type DateRange, DateRangePicker } from '@/components/picker/date/DateRangePicker';
import { ChoiceRow } from '../ChoiceRow';
import { notChosen } from '../checks';
import type { FieldProps } from '../FieldProps';
import { useField } from '../useField';
import { useOpenPicker } from '../useOpenPicker';

/** "range" keeps the first and the last day. */
type CardDateProps = ({ mode?: 'single' } & FieldProps<string>) | ({ mode: 'range' } & FieldProps<DateRange | ''>);

type Value = string | DateRange;

/** A day or a range of days, from a calendar. */
export function CardDate(props: CardDateProps) {
  const { value, label, mode, required } = props;
  // A range is judged by its first day: ['', ''] is checked as '' and not as a filled list of two.
  const { hint, report } = useField<Value>(props, (date) => notChosen(props, Array.isArray(date) ? date[0] : date));
  const [open, setOpen] = useOpenPicker(props.label);

  // At most one of `range` and `day` is set; with neither, the row gets no text.
  const range = Array.isArray(value) && value[0] ? value : undefined;
  const day = typeof value === 'string' && value ? value : undefined;
  const sheet = { visible: Boolean(open), title: label, required, onClose: () => setOpen(false) };
  const choose = (chosen?: Value) => {
    setOpen(false);
    report(chosen ?? '');
  };

  return (
    <>
      <ChoiceRow {...props} hint={hint} text={range ? range.join('至') : day} onPress={() => setOpen(true)} />
      {open !== undefined && mode === 'range' && (
        <DateRangePicker {...sheet} mode="range" initValue={range} changeValue={choose} />
      )}
      {open !== undefined && mode !== 'range' && <DateRangePicker {...sheet} initValue={day} changeValue={choose} />}
    </>
  );
}
