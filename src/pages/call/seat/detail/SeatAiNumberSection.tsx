import { useState } from 'react';
import type { SeatDetail } from '@/api/record/call/seat';
import { Toast } from '@/api/toast';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';
import { AiNumberPickerModal } from '../ai/AiNumberPickerModal';
import { AiSeatFacts } from './AiSeatFacts';
import { SeatNumberCard } from './SeatNumberCard';
import { SeatNumbers } from './SeatNumbers';

/** The numbers from which robots call for the seat's employee. */
export function SeatAiNumberSection({ info }: { info: SeatDetail }) {
  const { seatNo, distributeCompanyId: companyId = '', waSeatBean } = info;
  const [choosing, setChoosing] = useState(false);
  const confirm = useConfirm();
  const { write } = useWrite();
  const success = () => Toast.show('操作成功');

  const release = async (seatId: string, lineId: string, linePhone = '—') => {
    const message = `确认把AI小号【${linePhone}】从当前坐席中解绑？`;
    if (await confirm({ title: '解绑', message, okText: '解绑' }))
      write({ fetchName: 'UnBindLine', params: { seatId, lineId }, success });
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
            success,
          })
        }
      />
    </>
  );
}
