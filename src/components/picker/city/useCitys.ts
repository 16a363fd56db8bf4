import { useEffect, useState } from 'react';
import type { CityGroup } from '@/api/record/app/place';
import { request } from '@/api/request';

const none: CityGroup[] = [];
/** Shared by all screens, so that the cities are loaded only once. */
let known: CityGroup[] | undefined;

/** All cities, loaded before the picker opens, and again when it opens if that has failed. */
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
/** All pickers that wait for the running request. */
const waiting = new Set<Take>();

function load(taker: Take, token?: string) {
  const isRunning = waiting.size > 0;
  waiting.add(taker);
  if (isRunning) return;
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
  request({ fetchName: 'getCitys', token, isRead: true, success, final: (ok) => ok || tell() });
}
