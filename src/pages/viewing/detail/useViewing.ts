/*
 * Loads a viewing and up to three entries of its log. The log gets its `fetchName` only once the
 * viewing has data, and a 'takelook' refresh asks for both again.
 */
import { useRecord } from '@/components/record/useRecord';
import { useRefreshListener } from '@/store/useRefreshListener';

const translateKeys = [
  'createId',
  'employeeId',
  'lookStatus',
  'houseNo',
  'customerId',
  'houseDetail|cityCode|areaCode|businessCode|decorateType|sellStatus',
];

export type LoadedViewing = ReturnType<typeof useViewing>;

/** Loads a viewing for its page, and what was last done to it. */
export function useViewing(lookId: string) {
  // An empty `lookId` leaves no `fetchName`, so there is no viewing to ask for.
  const record = useRecord({ fetchName: lookId ? 'takeLookDetail' : undefined, params: { lookId }, translateKeys });
  const log = useRecord({
    fetchName: record.data && 'takeLookLog',
    params: { lookId, size: 3 },
    translateKeys: ['createId'],
  });
  useRefreshListener('takelook', () => {
    record.refresh();
    log.refresh();
  });
  return { record, log };
}
