/*
 * Shows the employee in charge on a card and opens a picker to replace them. The choice belongs to
 * the caller: this component keeps only whether the picker is open, and passes a confirmed
 * employee to setBelongerInfo.
 */
import { useState } from 'react';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { BelongerCard, type BelongerInfo } from './BelongerCard';

interface FirstBelongerCardProps {
  belongerInfo: BelongerInfo;
  setBelongerInfo(employee: BelongerInfo): void;
}

/** Chooses the employee in charge of a new customer. */
export function FirstBelongerCard({ belongerInfo, setBelongerInfo }: FirstBelongerCardProps) {
  // Closing the picker without a choice leaves the caller's employee as it was.
  const [picking, setPicking] = useState(false);
  const close = () => setPicking(false);
  return (
    <>
      <BelongerCard title="第一归属人" info={belongerInfo} actionText="更换" handleSelected={() => setPicking(true)} />
      <EmployeePickerModal
        visible={picking}
        title="第一归属人"
        onClose={close}
        onConfirm={(employee) => {
          close();
          setBelongerInfo(employee);
        }}
      />
    </>
  );
}
