/*
 * Shows the chosen statuses as a label that opens a picker for several of them. The choice itself
 * belongs to the parent; just the picker's visibility is kept here.
 */
import { useState } from 'react';
import { OptionPicker } from '@/components/picker/OptionPicker';
import { FilterLabel } from './FilterLabel';
import { namesOf, remindStatusOptions } from './reminderTexts';

interface RemindStatusFilterProps {
  status?: string;
  onChange(status?: string): void;
}

export function RemindStatusFilter({ status, onChange }: RemindStatusFilterProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <FilterLabel text={namesOf(remindStatusOptions, status)} placeholder="全部状态" onPress={() => setOpen(true)} />
      <OptionPicker
        visible={open}
        multiple
        title="提醒状态"
        options={remindStatusOptions}
        value={status}
        onChange={(chosen) => {
          setOpen(false);
          // An empty choice is reported as undefined, so the parent sees no status filter at all
          // instead of an empty text.
          onChange(chosen || undefined);
        }}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
