import { seatBinding } from '@/api/record/call/seat';
import { Toast } from '@/api/toast';
import { readFirst } from '@/store/readFirst';

/** Numbers that go to a seat go to whoever calls by it now: since the page was loaded that may have changed. */
export const toPresentUser = (seatNo: string, phoneNoList: string[]) =>
  readFirst('seatDetail', { seatNo }, ({ distributeEmployeeId }) => {
    if (distributeEmployeeId) return { seatNo, phoneNoList, distributeEmployeeId, type: seatBinding.bind };
    Toast.show('当前坐席未绑定人员，无法关联小号');
  });
