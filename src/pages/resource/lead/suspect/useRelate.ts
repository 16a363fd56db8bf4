import { useNavigation } from '@react-navigation/native';
import type { LeadKey } from '@/api/record/resource/leadQuery';
import { Toast } from '@/api/toast';
import type { Navigation } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';

/** Tells the platform which customer a lead is, and opens the page of that customer. */
export function useRelate(onDone: (myCustomerNo: string) => void) {
  const navigation = useNavigation<Navigation>();
  const { write, writing } = useWrite();
  const relate = (lead: LeadKey, appointMyCustomerNo: string) =>
    write({
      fetchName: 'transferCustomer',
      params: { ...lead, appointMyCustomerNo },
      success({ type, myCustomerNo = appointMyCustomerNo }) {
        if (!type) return Toast.show('关联失败');
        Toast.show('关联成功');
        onDone(myCustomerNo);
        navigation.push('CustomerDetail', { id: myCustomerNo });
      },
    });
  return { relate, relating: writing };
}
