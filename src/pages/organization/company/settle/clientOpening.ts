/*
 * Translates the opening for customers between its stored form, an object with one entry per
 * terminal beside `region`, and the flat values of the form.
 */
import type { PlaceCodes } from '@/api/record/app/place';
import type { Terminal } from '@/api/record/organization/company';
import type { ClientOpening } from '@/api/record/organization/companyDetail';
import type { Place } from '@/components/picker/city/place';
import type { DateRange } from '@/components/picker/date/DateRangePicker';
import { dayRange } from '../dayRange';

/** What a company gets for its customers, as the form holds it: all its terminals share one period. */
export interface EnteredClientOpening {
  terminals: string[];
  authorityTime?: DateRange | '';
  region?: readonly Place[];
}

export function enteredClientOpening({ region, ...stored }: ClientOpening): EnteredClientOpening {
  // An entry without a value, such as null, doesn't count as a chosen terminal.
  const open = Object.entries(stored).filter(([, entry]) => entry);
  // The first entry with an opening time supplies the period for all; a different one in a later
  // entry is not shown, and saving gives every terminal the same.
  const timed = open.find(([, entry]) => entry.authorityOpenTime)?.[1];
  return {
    terminals: open.map(([terminal]) => terminal),
    authorityTime: dayRange(timed?.authorityOpenTime, timed?.authorityCloseTime),
    region,
  };
}

export function clientOpeningToSave(entered: Partial<EnteredClientOpening>): ClientOpening {
  const { terminals = [], authorityTime, region = [] } = entered;
  // '2026-03-01' becomes '2026-03-01 00:00:00'. A missing or cleared period gives '' for both
  // ends.
  const [authorityOpenTime = '', authorityCloseTime = ''] = authorityTime
    ? authorityTime.map((day) => `${day} 00:00:00`)
    : [];
  return {
    ...(region.length > 0 && { region: region as Partial<PlaceCodes>[] }),
    ...Object.fromEntries(
      terminals.map((terminal) => [
        terminal,
        { authorityOpenTime, authorityCloseTime, terminal: terminal as Terminal },
      ]),
    ),
  };
}
