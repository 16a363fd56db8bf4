import { useEffect, useState } from 'react';
import type { CityGroup } from '@/api/record/app/place';
import { request } from '@/api/request';

const none: CityGroup[] = [];
/** The same for every screen, so that only the first one with a picker pays for them. */
let known: CityGroup[] | undefined;

/** All cities, asked for before they are needed, and again when the picker opens without having got them. */
export function useCitys(opened: boolean, token?: string) {
  const [citys, setCitys] = useState<CityGroup[] | undefined>(known ?? none);
  const lacking = opened && !citys;
  useEffect(() => {
    if (!known) load(setCitys, token);
  }, [token]);
  useEffect(() => {
    if (lacking) load(setCitys, token);
  }, [lacking, token]);
  return { citys: citys ?? none, retry: citys ? undefined : () => load(setCitys, token) };
}

type Take = (citys?: CityGroup[]) => void;
/** All pickers that the answer on its way is for. */
const waiting = new Set<Take>();

function load(taker: Take, token?: string) {
  waiting.add(taker);
  if (waiting.size > 1) return;
  const tell: Take = (citys) => {
    for (const take of waiting) take(citys);
    waiting.clear();
  };
  const success = (groups: CityGroup[]) => {
    // A letter may come without any city, not even an empty list.
    const citys = groups.filter(({ data }) => data?.length);
    if (citys.length) known = citys;
    tell(citys);
  };
  request({ fetchName: 'getCitys', token, success, final: (ok) => ok || tell() });
}
