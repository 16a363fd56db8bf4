/*
 * Shows a time field as a row that opens a picker, and reports the chosen time through `useField`,
 * whose check is `notChosen`. The row shows only hours and minutes, so 09:30:00 reads 09:30.
 */
import { TimePicker } from '@/components/picker/date/TimePicker';
import { ChoiceRow } from '../ChoiceRow';
import { notChosen } from '../checks';
import type { FieldProps } from '../FieldProps';
import { useField } from '../useField';
import { useOpenPicker } from '../useOpenPicker';

/** A time of day, kept as HH:mm:ss. */
export function CardTime(props: FieldProps<string>) {
  const { value, label } = props;
  const { hint, report } = useField(props, (time) => notChosen(props, time));
  // While `open` is undefined the picker isn't mounted at all; once it is false, the picker stays
  // mounted but hidden.
  const [open, setOpen] = useOpenPicker(props.label);
  const choose = (time: string) => {
    setOpen(false);
    report(time);
  };
  return (
    <>
      <ChoiceRow {...props} hint={hint} text={value ? value.slice(0, 5) : undefined} onPress={() => setOpen(true)} />
      {open !== undefined && (
        <TimePicker
          visible={open}
          title={label}
          initValue={value ?? ''}
          changeValue={choose}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
