/*
 * Edits the sites that show a company's houses, their one common period and the regions.
 * `enteredClientOpening` and `clientOpeningToSave` translate between stored JSON and form, while
 * `useSettleStep` loads and saves.
 */
import { readJson } from '@/api/value/readJson';
import type { FieldProps } from '@/components/form/FieldProps';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { Card } from '@/components/ui/Card';
import { TerminalPicker } from '../TerminalPicker';
import { clientOpeningToSave, type EnteredClientOpening, enteredClientOpening } from './clientOpening';
import { SettleFrame } from './SettleFrame';
import { type StepProps, useSettleStep } from './useSettleStep';

const TerminalField = ({ value, changeValue }: FieldProps<string[]>) => (
  <Card apart>
    <TerminalPicker chosen={value ?? []} onChange={changeValue} />
  </Card>
);

/**
 * A function of the values, because the period is required only once a terminal is chosen: with
 * `['pc']` it is, with `[]` it isn't, as no entry would carry it.
 */
const forms = ({ terminals = [] }: Partial<EnteredClientOpening>): FormFieldSchema<EnteredClientOpening>[] => [
  { type: TerminalField, key: 'terminals' },
  { type: 'cardDate', key: 'authorityTime', label: '开通时间', mode: 'range', required: terminals.length > 0 },
  {
    type: 'cardCity',
    key: 'region',
    label: 'C端展现地域',
    multiple: true,
    level: 3,
    changeOnSelected: true,
  },
];

/** The step for the sites on which customers see the company's houses, and for how long. */
export function SettleClientStep(props: StepProps) {
  const { page, form } = useSettleStep<EnteredClientOpening>(props, {
    read: ({ cauthorizedOpening }) => enteredClientOpening(readJson(cauthorizedOpening)),
    // Unlike in the business step, the stored opening isn't merged in: what is sent is built from
    // the form alone.
    send: (entered) => ({ settleNode: 4, cauthorizedOpening: clientOpeningToSave(entered) }),
  });
  return (
    <SettleFrame {...props} {...page}>
      {form && <Form {...form} forms={forms} />}
    </SettleFrame>
  );
}
