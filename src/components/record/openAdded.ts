import type { Navigation } from '@/components/ui/screen/route';

type RecordPage = 'CommunityDetail' | 'CustomerDetail' | 'NewHouseDetail' | 'SecondHouseDetail';

/**
 * Leaves an editor for the page of what it has added, or for where it was opened from when the answer doesn't say what
 * that is: it is added all the same.
 */
export function openAdded(navigation: Pick<Navigation, 'replace' | 'goBack'>, page: RecordPage, id: unknown) {
  if (id && typeof id === 'string') navigation.replace(page, { id });
  else navigation.goBack();
}
