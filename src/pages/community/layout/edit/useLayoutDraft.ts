import { useRecord } from '@/components/record/useRecord';
import type { RecordState } from '@/components/record/WhenLoaded';
import { useAppInfo } from '@/store/useAppInfo';
import { type LayoutValues, limitsOf, valuesOf } from './layoutDraft';

/** Loads what the editor of a layout starts with; without an `id` the layout is new. */
export function useLayoutDraft(residentialQuarterNo?: string, id?: string) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const community = useRecord({
    fetchName: residentialQuarterNo ? 'communityDetail' : undefined,
    params: { residentialQuarterNo: residentialQuarterNo ?? '', selectColumns: 'average_price|decorate_type' },
  });
  const layout = useRecord({ fetchName: id ? 'roomLayoutDetail' : undefined, params: { roomLayoutNo: id ?? '' } });
  const isLimited = Boolean(id && residentialQuarterNo && !isPlatform);
  const given = useRecord({
    fetchName: isLimited ? 'getResidentialLayoutRecord' : undefined,
    params: { residentialQuarterNo: residentialQuarterNo ?? '', roomLayoutNo: id ?? '' },
  });

  const { averagePrice, decorateType = '' } = community.data ?? {};
  // A new layout starts with the community's usual decoration.
  const start: LayoutValues | undefined = community.loading ? undefined : { decorateType: decorateType.split('|')[0] };
  // A new layout can be entered even if the community's record can't be loaded.
  const known: RecordState = { ...community, error: undefined };
  const stored = layout.data ? given : layout;
  // An editor that was left before it was shown would otherwise give up what was typed in it earlier.
  const isShown = !community.loading && (!isLimited || Boolean(given.data));
  const edited = isShown ? layout.data : undefined;
  return {
    // The community's price is waited for too, since the price of a layout follows from it and from the area.
    record: id && !community.loading ? stored : known,
    layout: layout.data,
    /** Missing until all is loaded. */
    values: id ? edited && valuesOf(edited) : start,
    /** The values that the user may change; missing where all may be. */
    limitedData: id && !isPlatform ? limitsOf(given.data ?? {}) : undefined,
    averagePrice: Number(averagePrice) || 0,
  };
}
