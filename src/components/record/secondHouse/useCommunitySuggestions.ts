/*
 * Looks up communities for the typed text and keeps up to ten of them, with a flag for the wait.
 */
import { useEffect, useState } from 'react';
import type { CommunityRecord } from '@/api/record/community/community';
import { type CancelFlag, request } from '@/api/request';

/** Communities whose name begins to be typed. */
export function useCommunitySuggestions(cityCode?: string) {
  const [communities, setCommunities] = useState<CommunityRecord[]>([]);
  const [loading, setLoading] = useState(false);
  // Kept in state so that every render shares one object, and a new search can cancel the one
  // before.
  const [cancelFlag] = useState<CancelFlag>({});
  useEffect(() => () => cancelFlag.cancel?.(), [cancelFlag]);

  const getResult = (text: string) => {
    // Comes before the check for an empty text, so that clearing the box also stops a search whose
    // results would otherwise reappear.
    cancelFlag.cancel?.();
    setLoading(Boolean(text));
    if (!text) return setCommunities([]);
    request({
      fetchName: 'communityList',
      params: { fuzzySearch: text, pageIndex: 1, pageSize: 10, ...(cityCode && { cityCode }) },
      translateKeys: ['areaCode', 'businessCode'],
      cancelFlag,
      success: ({ data }) => setCommunities(data ?? []),
      final: () => setLoading(false),
    });
  };
  return { communities, loading, getResult };
}
