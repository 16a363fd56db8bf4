/*
 * Returns a label, a function that asks, and the dialog, which the caller must render or the
 * question never appears. Confirming closes the dialog and sends `locking` 0 for a locked
 * customer, 1 otherwise.
 */
import { useState } from 'react';
import { Toast } from '@/api/toast';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { useWrite } from '@/store/useWrite';

/** Keeps a customer from colleagues, or gives them back; `changed` reads the customer anew. */
export function useLockDialog(myCustomerNo: string, isLocked: boolean, changed: () => void) {
  const [asking, setAsking] = useState(false);
  const { write } = useWrite();
  const label = isLocked ? '解锁' : '锁定';

  const toggle = () => {
    setAsking(false);
    write({
      fetchName: 'lockCustomer',
      params: { myCustomerNo, locking: isLocked ? 0 : 1 },
      // `isLocked` comes from the caller, so `label` turns over only once `changed` has brought
      // fresh data.
      success() {
        changed();
        Toast.show('操作成功');
      },
    });
  };
  const dialog = (
    <ConfirmDialog
      visible={asking}
      title={label}
      message={`确认将该客户进行${label}？`}
      okText={label}
      onConfirm={toggle}
      onClose={() => setAsking(false)}
    />
  );
  return { label, ask: () => setAsking(true), dialog };
}
