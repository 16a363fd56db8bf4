import { useEffect, useState } from 'react';
import type { CityGroup } from '../../../api/record/place';
import { request } from '../../../api/request';

const none: CityGroup[] = [];

/** All cities, asked for once for each screen, and again when the picker opens without having got them. */
export function useCitys(opened: boolean, token?: string): CityGroup[] {
  const [citys, setCitys] = useState<CityGroup[] | undefined>(none);
  const lacking = opened && !citys;
  useEffect(() => load(setCitys, token), [token]);
  useEffect(() => {
    if (lacking) load(setCitys, token);
  }, [lacking, token]);
  return citys ?? none;
}

function load(take: (citys?: CityGroup[]) => void, token?: string) {
  request({ fetchName: 'getCitys', token, success: take, final: (ok) => ok || take() });
}
