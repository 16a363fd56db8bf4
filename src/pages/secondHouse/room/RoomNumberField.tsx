import { useState } from 'react';
import { Toast } from '@/api/toast';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { useConfirm } from '@/store/useConfirm';
import { BuildingRoomPicker } from './BuildingRoomPicker';
import type { RoomEntry } from './listingRooms';

interface RoomNumberFieldProps {
  /** Missing until the listing has a community. */
  residentialQuarterNo?: string;
  /** The home that was chosen here. */
  room?: RoomEntry | null;
  /** The listing has a home already, whose number isn't shown here. */
  hasRoom?: boolean;
  required?: boolean;
  disabled?: boolean;
  onChange(room: RoomEntry): void;
}

/** Which home of its community a listing is for. */
export function RoomNumberField({ residentialQuarterNo, room, hasRoom, onChange, ...look }: RoomNumberFieldProps) {
  const confirm = useConfirm();
  const [picking, setPicking] = useState(false);

  const pick = async () => {
    if (!residentialQuarterNo) return Toast.show('请选择小区');
    const question = { title: '修改楼栋房号', message: '确认要修改该房源的楼栋房号吗？', okText: '修改' };
    if (room || !hasRoom || (await confirm(question))) setPicking(true);
  };

  return (
    <>
      <ChoiceRow
        {...look}
        label="房号"
        text={room?.fullName ?? (hasRoom ? '**幢**单元**' : undefined)}
        onPress={pick}
      />
      {residentialQuarterNo && (
        <BuildingRoomPicker
          key={residentialQuarterNo}
          residentialQuarterNo={residentialQuarterNo}
          visible={picking}
          onChange={onChange}
          onClose={setPicking}
        />
      )}
    </>
  );
}
