import { countsOf } from '@/components/record/countsOf';
import { useRecord } from '@/components/record/useRecord';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { useNewDay } from '@/components/ui/time/useNewDay';
import { useRefreshListener } from '@/store/useRefreshListener';

const translateKeys = [
  'intentionKv',
  'statusId',
  'levelId',
  'decorateType',
  'sourceKv',
  'createId',
  'updateId',
  'propertyType',
  'trafficPreference',
  'downPayment',
  'handingOverHouse',
  'reasonsBuyingHouse',
  'peripheralPreferences',
  'payMethod',
  'rentalRequirements',
  'entryId',
  'topEmployeeId',
  'followEmployee',
  'lockingId',
];

/** Loads a customer with the figures at the head of the page; `reload` loads all of them again. */
export function useCustomer(id: string) {
  const params = { myCustomerNo: id };
  const customer = useRecord({
    fetchName: id ? 'customerDetail' : undefined,
    params: { ...params, platformFlag: true },
    translateKeys,
  });
  const calls = useRecord({ fetchName: id ? 'callStatisticsByMyCustomerNo' : undefined, params });
  const footprints = useRecord({
    fetchName: id ? 'trackCount' : undefined,
    params: { ...params, isLastFootmark: true },
  });
  /** A call changes the figures and the customer's record, which tells whether the customer was called in time. */
  const refresh = () => {
    customer.refresh();
    calls.refresh();
  };
  useRefreshListener('customer', refresh);
  useNewDay(calls.refresh);
  // The user may come back from the dialler.
  useAppActive(refresh);

  const reload = () => {
    refresh();
    footprints.refresh();
  };
  return { customer, calls: countsOf(calls), footprints: countsOf(footprints), reload };
}
