import type { CommunityNo, ContributionRecord } from '@/api/record/community/communityDetail';
import { useRecord } from '@/components/record/useRecord';
import { useAppInfo } from '@/store/useAppInfo';

/**
 * Locks the forms of a community, whose record all firms share: `limitedData` lists, as texts, what the user's own
 * company has entered. As long as that isn't known every filled field stays as it is. For the platform's staff nothing
 * is locked.
 */
export function useContributions({ residentialQuarterNo }: CommunityNo) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const fetchName = isPlatform ? undefined : 'getResidentialRecord';
  const { data, refresh } = useRecord({ fetchName, params: { residentialQuarterNo } });
  return { limitedData: isPlatform ? undefined : textsIn(data), refresh };
}

/** Every field as a list; anything else in its place counts as its only value. */
const textsIn = (given: ContributionRecord = {}): Record<string, readonly string[]> =>
  Object.fromEntries(Object.entries(given).map(([field, values]) => [field, [values ?? []].flat().map(String)]));
