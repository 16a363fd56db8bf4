/*
 * Lists a seat's virtual numbers and lets the user add several or release one. Adding and
 * releasing share the phoneRelatedPerson request but build it differently: release passes its
 * params at once, while adding hands write a readFirst that toPresentUser makes from the seat
 * number and the chosen phone numbers. The rows come from info, and the picker's open state is all
 * that is kept here.
 */
import { useState } from 'react';
import { type SeatDetail, seatBinding } from '@/api/record/call/seat';
import { useWrite } from '@/store/useWrite';
import { toPresentUser } from '../virtual/toPresentUser';
import { VirtualNumberPickerModal } from '../virtual/VirtualNumberPickerModal';
import { SeatNumberCard } from './SeatNumberCard';
import { SeatNumbers } from './SeatNumbers';

/** The numbers through which the seat's employee calls customers. */
export function SeatVirtualNumberSection({ info }: { info: SeatDetail }) {
  const { seatNo, distributeCompanyId, distributeEmployeeId = '' } = info;
  const [choosing, setChoosing] = useState(false);
  const { write } = useWrite();

  // The request takes a list, so the single number is wrapped in one; the type is what makes it a
  // release.
  const release = (phoneNo: string) => {
    const message = `确认把小号【${phoneNo}】从当前坐席中解绑？`;
    write({
      ask: { message, okText: '解绑' },
      fetchName: 'phoneRelatedPerson',
      params: { distributeEmployeeId, seatNo, type: seatBinding.release, phoneNoList: [phoneNo] },
    });
  };

  return (
    <>
      <SeatNumbers
        title="小号资源"
        kind="小号"
        info={info}
        add={() => setChoosing(true)}
        numbers={info.callResourcePnList?.map((number) => (
          <SeatNumberCard
            key={number.phoneNo}
            tag={number.belongAddress}
            number={number.phoneNo}
            extra={number}
            handleUnBind={() => release(number.phoneNo)}
          />
        ))}
      />
      <VirtualNumberPickerModal
        title="选择小号"
        selectMode="multiple"
        extraParams={{ distributeCompanyId, distributeFlag: 2 }}
        visible={choosing}
        onClose={() => setChoosing(false)}
        onConfirm={(numbers) =>
          write({
            fetchName: 'phoneRelatedPerson',
            readFirst: toPresentUser(
              seatNo,
              numbers.map(({ phoneNo }) => phoneNo),
            ),
          })
        }
      />
    </>
  );
}
