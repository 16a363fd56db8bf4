import { useState } from 'react';
import type { OptionItem } from '@/api/record/option';
import { namesOf } from '@/components/picker/namesOf';
import { OptionPicker } from '@/components/picker/OptionPicker';
import { FilterLabel } from './FilterLabel';

interface OptionFilterProps {
  title: string;
  options: readonly OptionItem[];
  /** The chosen id, or with `multiple` the chosen ids joined by "|"; missing for no restriction. */
  value?: string;
  multiple?: boolean;
  /** There is no "不限". */
  required?: boolean;
  placeholder?: string;
  disabled?: boolean;
  onChange(value?: string): void;
}

/** One of several filters side by side, with some options to choose from. */
export function OptionFilter({ placeholder, disabled, onChange, ...choice }: OptionFilterProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <FilterLabel
        text={namesOf(choice.options, choice.value)}
        placeholder={placeholder}
        disabled={disabled}
        onPress={() => setOpen(true)}
      />
      <OptionPicker
        {...choice}
        visible={open}
        onChange={(chosen) => {
          setOpen(false);
          onChange(chosen === 'none' ? undefined : chosen || undefined);
        }}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
