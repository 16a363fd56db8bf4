import { useState } from 'react';
import type { Amount } from '@/api/record/amount';
import type { OptionItem } from '@/api/record/option';
import { ScopeButton } from '@/components/filter/statistics/ScopeButton';
import { OptionPicker } from '@/components/picker/OptionPicker';

interface OptionFilterButtonProps {
  title: string;
  /** Shown until something is chosen; by default the title. */
  placeholder?: string;
  options: readonly OptionItem[];
  /** Id of the chosen option. */
  value?: Amount;
  /** Gets nothing for "不限". */
  onChange(id?: string): void;
}

/** A button that filters figures or bills by one option. */
export function OptionFilterButton({ title, placeholder = title, options, value, onChange }: OptionFilterButtonProps) {
  const [open, setOpen] = useState(false);
  const chosen = value === undefined ? undefined : String(value);
  const name = options.find(({ id }) => id === chosen)?.name ?? '不限';
  return (
    <>
      <ScopeButton
        label={chosen === undefined ? placeholder : name}
        active={chosen !== undefined}
        onPress={() => setOpen(true)}
      />
      <OptionPicker
        visible={open}
        title={title}
        options={options}
        value={chosen ?? 'none'}
        onChange={(id) => {
          setOpen(false);
          onChange(id === 'none' ? undefined : id);
        }}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
