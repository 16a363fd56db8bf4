import { useImperativeHandle, useRef } from 'react';
import type { ClientOpening } from '@/api/record/organization/companyDetail';
import { readJson } from '@/api/value/readJson';
import { checkedValues } from '@/components/form/editor/checkedValues';
import type { FieldProps } from '@/components/form/FieldProps';
import { Form, type FormHandle } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { Card } from '@/components/ui/Card';
import { TerminalPicker } from '../TerminalPicker';
import { clientOpeningToSave, type EnteredClientOpening, enteredClientOpening } from './clientOpening';
import type { StepProps } from './StepProps';

const TerminalField = ({ value, changeValue }: FieldProps<string[]>) => (
  <Card apart>
    <TerminalPicker chosen={value ?? []} onChange={changeValue} />
  </Card>
);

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

/** Where the company's customers see its houses, and for how long. */
export function SettleClientStep({ ref, company, unsaved, keep }: StepProps<Partial<EnteredClientOpening>>) {
  const form = useRef<FormHandle<EnteredClientOpening>>(null);
  useImperativeHandle(ref, () => ({
    goNext() {
      const entered = checkedValues(form.current);
      return entered && { settleNode: 4, cauthorizedOpening: clientOpeningToSave(entered) };
    },
  }));
  return (
    <Form
      ref={form}
      forms={forms}
      defaultValue={enteredClientOpening(readJson<ClientOpening>(company?.cauthorizedOpening))}
      unsaved={unsaved}
      changeValue={(_key, _value, entered) => keep(entered)}
    />
  );
}
