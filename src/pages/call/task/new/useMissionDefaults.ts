import dayjs from 'dayjs';
import { useState } from 'react';
import { useRecord } from '@/components/record/useRecord';
import { useAppInfo } from '@/store/useAppInfo';
import { missionName, scriptFor } from './missionTexts';

/** Defaults of a new task, once loaded: the user's first AI number, and a script that fits whom it calls. */
export function useMissionDefaults(number: string | undefined) {
  const { cId = '', eName } = useAppInfo();
  const lines = useRecord({ fetchName: 'lineList', params: { isPersonal: true } });
  const scripts = useRecord({ fetchName: 'procedureList', params: { current: 1, size: 99 } });
  const houses = useHouses(number, cId);
  const script = houses && scripts.data?.records && scriptFor(houses, scripts.data.records);
  const [openedAt] = useState(() => dayjs());
  return { line: lines.data?.records?.[0], script, taskName: script ? missionName(script, eName, openedAt) : '' };
}

/** The names of the houses that a customer wants or that an owner sells; nothing as long as none is known. */
function useHouses(number: string | undefined, companyId: string): string[] | undefined {
  const isCustomer = number?.startsWith('KY');
  const wishes = useRecord({
    fetchName: isCustomer ? 'getIntentions' : undefined,
    params: { myCustomerNo: number ?? '', companyId },
  });
  const listing = useRecord({
    fetchName: number && !isCustomer ? 'secondHouseDetail' : undefined,
    params: { shNo: number ?? '', selectColumns: 'second_house_no|residential_quarters_name' },
  });
  if (!number) return [];
  const names = isCustomer ? wishes.data?.map(({ houseName }) => houseName) : [listing.data?.residentialQuartersName];
  const known = names?.flatMap((name) => name || []);
  return known?.length ? known : undefined;
}
