import type { Amount } from '@/api/record/amount';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';

interface AmountRowProps {
  label: string;
  required?: boolean;
  value?: Amount;
  onChange(typed: string): void;
}

/** A field for a number of a price list, which is checked when the list is saved. */
export const AmountRow = ({ label, required, value, onChange }: AmountRowProps) => (
  <FieldFrame
    hiddenCard
    underLine
    label={label}
    required={required}
    right={
      <FieldInput
        accessibilityLabel={label}
        value={value}
        onChangeText={onChange}
        keyboardType="numeric"
        style={{ flex: 1, minWidth: 90, minHeight: 40, textAlign: 'right' }}
      />
    }
  />
);
