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

/** Whether a signal is about a viewing that is still there. */
const concernsDetail = (value: SignalValue<'takelook'>) => typeof value !== 'object' || !('skipDetail' in value);

/** Hears of changes to a viewing, but not of its end. */
export const useViewingChange = (handler: () => void) =>
  useRefreshListener('takelook', (value) => concernsDetail(value) && handler());

/** A viewing with all that its page tells. */
export function useViewing(lookId: string) {
  const record = useRecord({ fetchName: lookId ? 'takeLookDetail' : undefined, params: { lookId }, translateKeys });
  const inFront = useInFront();
  // The page on which a viewing is deleted closes; those below it say that it is gone.
  useRefreshListener('takelook', (value) => {
    if (concernsDetail(value) || !inFront) record.refresh();
  });
  return record;
}
