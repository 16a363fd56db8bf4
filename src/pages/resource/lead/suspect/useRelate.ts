import { useNavigation } from '@react-navigation/native';
import { useRelation } from '@/components/record/transfer/useRelation';
import type { Navigation } from '@/components/ui/screen/route';

/** Links a visitor with a customer, and opens the page of that customer. */
export function useRelate(onDone: (myCustomerNo: string) => void) {
  const navigation = useNavigation<Navigation>();
  const { relate, relating } = useRelation();
  return {
    relate: (resourceNo: string, chosen: string) =>
      relate(resourceNo, chosen, (myCustomerNo) => {
        onDone(myCustomerNo);
        navigation.push('CustomerDetail', { id: myCustomerNo });
      }),
    relating,
  };
}
