/*
 * Keeps a house picker's visibility and writes the picked houses to a customer. The caller opens
 * the dialog with `pick`, has to render `picker`, and can show `adding` while the write runs.
 */
import { useState } from 'react';
import { HouseTypePickerModal, type PickedHouse } from '@/components/record/house/HouseTypePickerModal';
import { useWrite } from '@/store/useWrite';

interface Owner {
  myCustomerNo: string;
  companyId?: string;
}

/** Adds houses to those that a customer is interested in. */
export function useIntentionPicker({ myCustomerNo, companyId }: Owner) {
  const [visible, setVisible] = useState(false);
  const { write, writing } = useWrite();
  const add = (houses: PickedHouse[]) => {
    // The write needs both numbers, but `companyId` is optional in `Owner`, so the hook can be
    // used before it is known.
    if (!myCustomerNo || !companyId) return;
    write({
      fetchName: 'addIntentions',
      params: { myCustomerNo, companyId, houseNo: houses.map(({ houseNo }) => houseNo).join('|') },
    });
  };
  return {
    adding: writing,
    pick: () => setVisible(true),
    picker: (
      <HouseTypePickerModal
        visible={visible}
        title="选择意向地址"
        selectMode="multiple"
        onClose={() => setVisible(false)}
        onConfirm={add}
      />
    ),
  };
}
