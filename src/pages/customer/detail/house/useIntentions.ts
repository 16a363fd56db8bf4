import { useRecord } from '@/components/record/useRecord';
import { useRefreshListener } from '@/store/useRefreshListener';

const translateKeys = ['houseObj|areaCode|businessCode|decorateType', 'areaCode', 'businessCode'];

/** The houses that a customer is interested in, in the order in which the backend tells them. */
export function useIntentions(myCustomerNo: string, companyId?: string) {
  const intentions = useRecord({
    fetchName: myCustomerNo && companyId ? 'getIntentions' : undefined,
    params: { myCustomerNo, companyId: companyId ?? '' },
    translateKeys,
  });
  useRefreshListener('intendAddress', intentions.refresh);
  return intentions;
}
