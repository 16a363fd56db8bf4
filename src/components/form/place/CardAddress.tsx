/*
 * Renders a row with the field's value as its text, an empty string counting as none, and the hint
 * from `notChosen`.
 */
import { ChoiceRow } from '../ChoiceRow';
import { notChosen } from '../checks';
import type { FieldProps } from '../FieldProps';
import { useField } from '../useField';

/** Shows an address that is kept elsewhere. */
export function CardAddress(props: FieldProps<string>) {
  const { hint } = useField(props, (address) => notChosen(props, address));
  return <ChoiceRow {...props} hint={hint} text={props.value || undefined} />;
}
