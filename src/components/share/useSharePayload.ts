import { useState } from 'react';
import type { HouseDetail } from '@/api/record/house/houseDetail';
import { houseKindOf } from '@/api/record/house/houseKind';
import type { Names } from '@/api/record/names';
import { type CancelFlag, request } from '@/api/request';
import { houseShare } from './houseShare';
import type { SharePayload } from './SharePayload';

const translateKeys = ['cityCode', 'areaCode', 'businessCode', 'propertyType', 'decorateType'];

/** What a sheet shares now: given by its caller, or loaded for a house. */
export function useSharePayload() {
  const [payload, setPayload] = useState<SharePayload | null>(null);
  const [busy, setBusy] = useState(false);
  // An answer for a house no longer asked for is dropped.
  const [loading] = useState<CancelFlag>({});

  const set = (next: SharePayload | null) => {
    loading.cancel?.();
    setBusy(false);
    setPayload(next);
  };

  /** False for a house of a kind that can't be loaded. */
  const load = (houseNo: string) => {
    const loaded = (type: 'newHouse' | 'community') => (house: HouseDetail, names: Names) =>
      house.id && setPayload(houseShare(type, { residentialQuarterNo: houseNo, ...house }, names));
    set(null);
    const kind = houseKindOf(houseNo);
    setBusy(kind === 'newHouse' || kind === 'community');
    const final = () => setBusy(false);
    if (kind === 'newHouse')
      request({
        fetchName: 'newHouseDetail',
        params: { newHouseNo: houseNo },
        translateKeys: [...translateKeys, 'sellStatus'],
        cancelFlag: loading,
        success: loaded('newHouse'),
        final,
      });
    else if (kind === 'community')
      request({
        fetchName: 'communityDetail',
        params: { residentialQuarterNo: houseNo },
        translateKeys,
        cancelFlag: loading,
        success: loaded('community'),
        final,
      });
    else return false;
    return true;
  };

  return { payload, busy, set, load };
}
