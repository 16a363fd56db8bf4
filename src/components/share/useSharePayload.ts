import { useRef, useState } from 'react';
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
  /** A retry leaves the load before it under way: the first answer counts. */
  const loads = useRef<CancelFlag[]>([]);

  const set = (next: SharePayload | null) => {
    // An answer for a house no longer asked for is dropped.
    for (const { cancel } of loads.current.splice(0)) cancel?.();
    setPayload(next);
  };

  /** False for a house of a kind that can't be loaded. */
  const load = (houseNo: string) => {
    const loaded = (type: 'newHouse' | 'community') => (house: HouseDetail, names: Names) =>
      house.id && set(houseShare(type, { residentialQuarterNo: houseNo, ...house }, names));
    const cancelFlag: CancelFlag = {};
    loads.current.push(cancelFlag);
    const kind = houseKindOf(houseNo);
    if (kind === 'newHouse')
      request({
        fetchName: 'newHouseDetail',
        params: { newHouseNo: houseNo },
        translateKeys: [...translateKeys, 'sellStatus'],
        cancelFlag,
        success: loaded('newHouse'),
      });
    else if (kind === 'community')
      request({
        fetchName: 'communityDetail',
        params: { residentialQuarterNo: houseNo },
        translateKeys,
        cancelFlag,
        success: loaded('community'),
      });
    else return false;
    return true;
  };

  return { payload, set, load };
}
