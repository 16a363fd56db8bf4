import { useRecord } from '@/components/record/useRecord';
import { useInFront } from '@/components/ui/screen/useInFront';
import type { SignalValue } from '@/store/signals';
import { useRefreshListener } from '@/store/useRefreshListener';

const translateKeys = [
  'createId',
  'employeeId',
  'lookStatus',
  'houseNo',
  'customerId',
  'houseDetail|cityCode|areaCode|businessCode|decorateType|sellStatus',
];

/** False if the signal tells that a viewing was deleted. */
const concernsDetail = (value: SignalValue<'takelook'>) => typeof value !== 'object' || !('skipDetail' in value);

/** Listens to changes of viewings, but not to deletions. */
export const useViewingChange = (handler: () => void) =>
  useRefreshListener('takelook', (value) => concernsDetail(value) && handler());

/** Loads a viewing for its page. */
export function useViewing(lookId: string) {
  const record = useRecord({ fetchName: lookId ? 'takeLookDetail' : undefined, params: { lookId }, translateKeys });
  const inFront = useInFront();
  // The page on which a viewing is deleted closes; those below it say that it is gone.
  useRefreshListener('takelook', (value) => {
    if (concernsDetail(value) || !inFront) record.refresh();
  });
  return record;
}
