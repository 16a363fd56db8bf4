/*
 * Loads the customer with the given number and shows them as a list item. The record is loaded
 * again when a change of this customer is reported, and a tap opens either the customer's
 * follow-ups or the detail screen.
 */
import { useNavigation } from '@react-navigation/native';
import { CustomerItem } from '@/components/record/customer/CustomerItem';
import { customerKeys } from '@/components/record/customer/list/CustomerList';
import { useRecord } from '@/components/record/useRecord';
import { useRecordChange } from '@/components/record/useRecordChange';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import type { Navigation } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';

/** The customer whom a reminder is about. */
export function RelatedCustomer({ relatedNo }: { relatedNo: string }) {
  const navigation = useNavigation<Navigation>();
  const isSolo = useAppInfo((info) => info.isSolo);
  // An empty number gives no `fetchName`, so that the list isn't asked for with an empty filter.
  const { data, error, refresh } = useRecord({
    fetchName: relatedNo ? 'customerList' : undefined,
    params: { myCustomerNo: relatedNo },
    translateKeys: customerKeys,
  });
  // A change is either `true`, which concerns every customer, or an object naming one. Changes of
  // other customers are ignored.
  useRecordChange('customer', (changed) => {
    if (changed === true || changed.myCustomerNo === relatedNo) refresh();
  });
  if (!data && error !== undefined) return retryLine(refresh);
  // Before the data arrives, or if the list comes back empty, the item still gets the number as
  // its `id`. Without a number it is disabled, as there is nothing to open.
  return (
    <CustomerItem
      avoidMargin
      bordered
      disabled={!relatedNo}
      isSolo={isSolo}
      info={data?.data?.[0] ?? { id: relatedNo, myCustomerNo: relatedNo }}
      handleAction={(action) =>
        navigation.push(action === 'follow' ? 'CustomerFollows' : 'CustomerDetail', { id: relatedNo })
      }
    />
  );
}
