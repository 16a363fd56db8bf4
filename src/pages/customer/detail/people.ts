import type { Belonger, CustomerDetail } from '@/api/record/customer/customerDetail';
import type { Names } from '@/api/record/names';
import { readJson } from '@/api/value/readJson';
import { portraitOf } from '@/api/value/toUri';
import type { PersonEntry } from './sections/PersonInfoSection';

/** The employees whom the customer belongs to; of those the backend no longer knows only the number is left. */
export const belongersOf = ({ ascriptionManJson }: CustomerDetail, names: Names): PersonEntry[] =>
  Object.values(readJson<Record<string, Belonger>>(ascriptionManJson)).flatMap((belonger) => {
    if (!belonger) return [];
    const { employeeId, index = 0 } = belonger;
    const known = names[employeeId];
    return {
      ...known,
      photo: known && portraitOf(known.photo, known.gender),
      employeeId,
      tag: `归属人${index + 1}`,
    };
  });

/** The employee who entered the customer. */
export const entryOf = ({ entryIdInfo, entryIdTime, entryTime }: CustomerDetail): PersonEntry[] => [
  { ...entryIdInfo, time: entryIdTime || entryTime, tag: '信息方' },
];
