import type { ContentKind } from '@/api/record/house/contentKinds';
import type { Navigation } from '@/components/ui/screen/route';

/** Opens one item that was written about a house, with its replies. `rdId` is the number of the house's community. */
export function openContent(navigation: Navigation, kind: ContentKind, no: string, rdId?: string) {
  if (kind === 'comment') navigation.push('CommentDetail', { commonNo: no });
  else if (kind === 'dynamic') navigation.push('DynamicDetail', { no });
  else navigation.push(kind === 'buyshow' ? 'BuyersShowDetail' : 'WatchExperienceDetail', { no, rdId });
}
