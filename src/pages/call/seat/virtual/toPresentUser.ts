import { seatBinding } from '@/api/record/call/seat';
import { Toast } from '@/api/toast';
import { readFirst } from '@/store/readFirst';

/** Assigns numbers to the employee who uses a seat. Reads the seat anew first, as that may be somebody else by now. */
export const toPresentUser = (seatNo: string, phoneNoList: string[]) =>
  readFirst('seatDetail', { seatNo }, ({ distributeEmployeeId }) => {
    if (distributeEmployeeId) return { seatNo, phoneNoList, distributeEmployeeId, type: seatBinding.bind };
    Toast.show('当前坐席未绑定人员，无法关联小号');
  });
