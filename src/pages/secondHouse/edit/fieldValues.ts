import type { Amount } from '@/api/record/amount';
import { typedAmount } from '@/api/value/knownAmount';
import { isSet } from '@/components/record/secondHouse/listingTexts';

/**
 * How a field stands in a record and in a form: texts and ids as they are, amounts as text without the zero that stands
 * for none, dates without their time, and flags as a switch (`flag`) or as one of two options, 1 and 0 (`choice`).
 */
type Kind = 'text' | 'amount' | 'date' | 'flag' | 'choice';
type Kinds = Record<string, Kind>;

type Typed<One extends Kind> = One extends 'flag' ? boolean : One extends 'choice' ? 0 | 1 : string;
type Sent<One extends Kind> = One extends 'flag' | 'choice' ? 0 | 1 : string;
export type FormValuesOf<Fields extends Kinds> = { [Field in keyof Fields]: Typed<Fields[Field]> };

const textOf = (value: unknown) => String(value ?? '');

const readers: { [One in Kind]: (stored: unknown) => Typed<One> } = {
  text: textOf,
  amount: (stored) => typedAmount(stored as Amount),
  date: (stored) => textOf(stored).split(' ')[0] ?? '',
  flag: isSet,
  choice: (stored) => (isSet(stored) ? 1 : 0),
};
const writers: { [One in Kind]: (typed: unknown) => Sent<One> } = {
  text: textOf,
  amount: textOf,
  date: (typed) => (typed ? `${typed} 00:00:00` : ''),
  flag: (typed) => (typed ? 1 : 0),
  choice: (typed) => (typed ? 1 : 0),
};

const each = (fields: Kinds, from: object, by: Record<Kind, (value: unknown) => unknown>) =>
  Object.fromEntries(
    Object.entries(fields).map(([field, kind]) => [field, by[kind]((from as Record<string, unknown>)[field])]),
  );

/** The form's values for the stored fields. */
export const typedOf = <Fields extends Kinds>(stored: object, fields: Fields) =>
  each(fields, stored, readers) as FormValuesOf<Fields>;

/** What is sent: all the fields, with an empty text for those that are empty. */
export const sentOf = <Fields extends Kinds>(typed: object, fields: Fields) =>
  each(fields, typed, writers) as { [Field in keyof Fields]: Sent<Fields[Field]> };
