import { useState } from 'react';
import type { SecondHouseDetail, SecondHouseNo } from '@/api/record/secondHouse/secondHouseDetail';
import { formatRoomName } from '@/components/record/house/building/roomNames';
import { useWrite } from '@/store/useWrite';

/** The number of a listing's room, once the user has asked for it; hidden again when the listing gets another room. */
export function useFullRoom(listing: SecondHouseDetail & SecondHouseNo) {
  const { secondHouseNo, buildingNo, unitNumber, floorNum, roomNumber } = listing;
  const room = [buildingNo, unitNumber, floorNum, roomNumber].join('-');
  const [revealed, setRevealed] = useState<{ room: string; fullName?: string }>();
  const { write, writing } = useWrite();
  const fullName = revealed?.room === room ? revealed.fullName : undefined;

  const toggle = () => {
    if (fullName) return setRevealed(undefined);
    // The backend logs each request as a look at the number.
    write({
      fetchName: 'getSHRoom',
      params: { secondHouseNo },
      success({ roomKey, hbFloorInfoBean }) {
        if (hbFloorInfoBean) setRevealed({ room, fullName: formatRoomName(roomKey, [], hbFloorInfoBean)?.fullName });
      },
    });
  };
  return { fullName, busy: writing, toggle };
}
