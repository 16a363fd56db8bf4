/*
 * Turns the owner of footprints into a query and loads two sets of counts with it.
 */
import type { FootprintOwnerQuery } from '@/api/record/follow/footprint';
import { countsOf } from '@/components/record/countsOf';
import { useRecord } from '@/components/record/useRecord';
import type { FootprintOwner } from '../routes';

/**
 * Unset parts are left out of the query altogether: an owner with only the id "7" gives {
 * myCustomerNo: '7' }, one with only isAll gives { type: 1 }.
 */
export const ownerQuery = ({ id, isAll }: FootprintOwner): FootprintOwnerQuery => ({
  ...(id && { myCustomerNo: id }),
  ...(isAll && { type: 1 }),
});

/** Loads once how many footprints there are, by site and in all. */
export function useFootprintCounts(owner: FootprintOwner) {
  const hasOwner = Boolean(owner.id || owner.isAll);
  const params = ownerQuery(owner);
  const counts = useRecord({ fetchName: hasOwner ? 'trackPlatformCount' : undefined, params });
  const views = useRecord({ fetchName: hasOwner ? 'trackCount' : undefined, params });
  return {
    counts: countsOf(counts),
    views: countsOf(views),
    /** Asks again for what couldn't be loaded. */
    complete() {
      // A request that is running or already has data is left alone, so calling this repeatedly
      // doesn't load anything twice. Without an owner there is nothing to ask for.
      for (const { data, loading, refresh } of [counts, views]) if (hasOwner && !data && !loading) refresh();
    },
  };
}
