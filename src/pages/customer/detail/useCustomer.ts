import { useRecord } from '@/components/record/useRecord';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { useNewDay } from '@/components/ui/time/useNewDay';
import { emitRefresh } from '@/store/emitRefresh';
import type { SignalKey } from '@/store/signals';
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

/** The signals on which the sections of each tab load their own data again. */
const readByTab: Record<string, readonly SignalKey[] | undefined> = {
  basic: ['fullphone', 'intendAddress', 'takelook'],
  contact: ['contact', 'fullphone'],
  recommend: ['intendAddress'],
};

/** Loads a customer with the figures at the head of the page; `reload` also reloads the shown tab's sections. */
export function useCustomer(id: string, activeTab: string) {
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
  /** A call changes both: the record tells whether the customer was called in time. */
  const refresh = () => {
    customer.refresh();
    calls.refresh();
  };
  useRefreshListener('customer', refresh);
  useNewDay(calls.refresh);
  // The user may come back from the dialler.
  useAppActive(refresh);

  const reload = () => {
    for (const { refresh } of [customer, calls, footprints]) refresh();
    for (const signal of readByTab[activeTab] ?? []) emitRefresh(signal);
  };
  return { customer, calls: calls.data, footprints: footprints.data, reload };
}
