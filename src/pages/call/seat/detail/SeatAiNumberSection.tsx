/*
 * Shows a seat's AI numbers as cards and lets the user add more or take one off. The section keeps
 * just the open state of the picker: the add callback handed to SeatNumbers opens it, and its
 * confirmation sends BindLine with the firm, the seat and the phone numbers of the chosen lines.
 * Nothing here edits the shown list, which is drawn from the info prop.
 */
import { useState } from 'react';
import type { SeatDetail } from '@/api/record/call/seat';
import { useWrite } from '@/store/useWrite';
import { AiNumberPickerModal } from '../ai/AiNumberPickerModal';
import { AiSeatFacts } from './AiSeatFacts';
import { SeatNumberCard } from './SeatNumberCard';
import { SeatNumbers } from './SeatNumbers';

/** The numbers from which robots call for the seat's employee. */
export function SeatAiNumberSection({ info }: { info: SeatDetail }) {
  const { seatNo, distributeCompanyId: companyId = '', waSeatBean } = info;
  const [choosing, setChoosing] = useState(false);
  const { write } = useWrite();

  // Unbinding works by the two ids, so the phone serves just for the question; a line without one
  // is named as — there.
  const release = (seatId: string, lineId: string, linePhone = '—') => {
    const message = `确认把AI小号【${linePhone}】从当前坐席中解绑？`;
    write({
      ask: { message, okText: '解绑' },
      fetchName: 'UnBindLine',
      params: { seatId, lineId },
    });
  };

  return (
    <>
      <SeatNumbers
        title="智慧AI小号"
        kind="AI小号"
        info={info}
        add={() => setChoosing(true)}
        numbers={waSeatBean?.lines?.map(({ id, linePhone, cityCode }) => (
          <SeatNumberCard
            key={id}
            tag={cityCode}
            number={linePhone}
            handleUnBind={() => release(waSeatBean.id, id, linePhone)}
          />
        ))}
      >
        {waSeatBean && <AiSeatFacts aiSeat={waSeatBean} companyId={companyId} />}
      </SeatNumbers>
      <AiNumberPickerModal
        title="选择AI小号"
        selectMode="multiple"
        extraParams={{ distributeCompanyId: companyId, distributeFlag: 2 }}
        visible={choosing}
        onClose={() => setChoosing(false)}
        onConfirm={(numbers) =>
          write({
            fetchName: 'BindLine',
            params: { companyId, seatNo, waLines: numbers.map(({ linePhone }) => linePhone) },
          })
        }
      />
    </>
  );
}
