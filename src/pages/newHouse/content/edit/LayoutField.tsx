/*
 * Shows the chosen home layout as a form row and opens a picker limited to one community. The
 * community number comes from rdId or, without it, from the loaded house. The field keeps only
 * whether the picker is open; a choice goes out through onChange and shows once the parent passes
 * it back as layout.
 */
import { useState } from 'react';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { RoomLayoutPickerModal } from '@/components/record/community/RoomLayoutPickerModal';
import { layoutRooms } from '@/components/record/house/building/layoutTexts';
import { useRecord } from '@/components/record/useRecord';

interface LayoutFieldProps {
  label: string;
  required?: boolean;
  /** Shows the layout's area too. */
  withArea?: boolean;
  /** The new house. */
  houseNo: string;
  /** The community whose layouts there are to choose from; without it that of the house. */
  rdId?: string;
  layout?: Partial<RoomLayoutRecord>;
  onChange(layout: RoomLayoutRecord): void;
}

/** Chooses the layout of the home that a text is about. */
export function LayoutField({ label, required, withArea, houseNo, rdId, layout, onChange }: LayoutFieldProps) {
  const house = useRecord({
    fetchName: rdId ? undefined : 'newHouseDetail',
    params: { newHouseNo: houseNo, selectColumns: 'new_house_no|residential_quarter_no' },
  });
  // While no community is known the picker isn't mounted, and a press on the row loads the house
  // again instead of opening it.
  const residentialQuarterNo = rdId ?? house.data?.residentialQuarterNo;
  const [open, setOpen] = useState(false);
  // Falsy for a missing, zero or non-numeric area, which drops the brackets; "89.5" gives （89.5㎡）.
  const area = withArea && Number(layout?.area);
  return (
    <>
      <ChoiceRow
        label={label}
        required={required}
        disabled={house.loading}
        text={layout && `${layoutRooms(layout)}${area ? `（${area}㎡）` : ''}`}
        onPress={() => (residentialQuarterNo ? setOpen(true) : house.refresh())}
      />
      {residentialQuarterNo && (
        <RoomLayoutPickerModal
          visible={open}
          title="关联户型"
          residentialQuarterNo={residentialQuarterNo}
          onClose={() => setOpen(false)}
          onConfirm={(chosen) => {
            setOpen(false);
            onChange(chosen);
          }}
        />
      )}
    </>
  );
}
