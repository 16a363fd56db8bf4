import { useState } from 'react';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { BelongerSlotCard } from './BelongerSlotCard';
import type { BelongerSlots } from './belongerSlots';

interface BelongerPlacesProps {
  /** What the places are called, in their order. */
  titles: readonly string[];
  slots: BelongerSlots;
  /** Somebody must be in the first place. */
  firstRequired?: boolean;
  addText: string;
  changeText: string;
  /** Gets the place that has changed. */
  onChange(change: BelongerSlots): void;
}

/** The places for the employees whom a record belongs to, each with a picker of its own. */
export function BelongerPlaces({ titles, slots, onChange, ...props }: BelongerPlacesProps) {
  const [picker, setPicker] = useState({ visible: false, slot: 0 });
  const closePicker = () => setPicker({ ...picker, visible: false });
  return (
    <>
      {titles.map((title, slot) => (
        <BelongerSlotCard
          key={title}
          title={title}
          required={props.firstRequired && slot === 0}
          info={slots[slot]}
          actionText={slots[slot] ? props.changeText : props.addText}
          handleSelected={() => setPicker({ visible: true, slot })}
          handleRemove={() => onChange({ [slot]: undefined })}
        />
      ))}
      <EmployeePickerModal
        visible={picker.visible}
        title={titles[picker.slot]}
        onClose={closePicker}
        onConfirm={(employee) => {
          closePicker();
          onChange({ [picker.slot]: employee });
        }}
      />
    </>
  );
}
