import type { CustomerRecord } from '@/api/record/customer/customer';
import { type LoadedRecord, useRecord } from '@/components/record/useRecord';

const named = ['latestIntentionHouse', 'statusId', 'intentionKv', 'topEmployeeId'];

/** The customers of the firm who may be the visitor; `suspectType` 2 asks for those found by the visitor's address. */
export function useSuspects(resourceNo?: string, suspectType?: 1 | 2): LoadedRecord<CustomerRecord[]> {
  const { data, ...record } = useRecord({
    fetchName: resourceNo ? 'searchResembleCustomer' : undefined,
    params: { resourceNo: resourceNo ?? '', suspectType },
    translateKeys: [...named, ['myCustomerNoList', ...named].join('|')],
  });
  const found = Array.isArray(data) ? (data as CustomerRecord[]) : (data?.myCustomerNoList ?? data?.data ?? []);
  return { ...record, data: data && found };
}
