import type { CustomerHead } from '@/api/record/customer/customerDetail';
import { Toast } from '@/api/toast';
import { useWrite } from '@/store/useWrite';

interface Told {
  /** Milliseconds to wait before the toast of success, until a sheet that would cover it has closed. */
  after?: number;
  success?(): void;
}

/** Changes a field in the head of a customer's record. */
export function useHeadEdit(myCustomerNo: string) {
  const { write, writing } = useWrite();
  const edit = (change: CustomerHead, { after = 0, success }: Told = {}) =>
    write({
      fetchName: 'customerHeadEdit',
      params: { ...change, myCustomerNo },
      // Two writes of the same field exclude each other, writes of different fields don't.
      about: [myCustomerNo, ...Object.keys(change)].join(),
      success() {
        success?.();
        setTimeout(() => Toast.show('操作成功'), after);
      },
    });
  return { edit, writing };
}
