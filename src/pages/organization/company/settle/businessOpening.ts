import type { BusinessOpening, NumberDisplay } from '@/api/record/organization/companyDetail';
import type { DateRange } from '@/components/picker/date/DateRangePicker';
import { dayRange } from '../dayRange';

const counts = [
  'accountCount',
  'authorizedQuantity',
  'didquantity',
  'extQuantity',
  'smallQuantity',
  'seatQuantity',
  'accountQuantity',
] as const;

const periods = [
  ['authorityTime', 'authorityOpenTime', 'authorityCloseTime'],
  ['smallTime', 'smallFreeStartTime', 'smallFreeEndTime'],
  ['seatTime', 'seatFreeStartTime', 'seatFreeEndTime'],
  ['accountTime', 'accountFreeStartTime', 'accountFreeEndTime'],
] as const;

/** What a company gets for its own staff, as the form holds it; a period is empty once it was cleared. */
export type EnteredOpening = { [Key in (typeof counts)[number] | 'aiFreeTime']?: string } & {
  [Key in (typeof periods)[number][0]]?: DateRange | '';
} & NumberDisplay;

/** A stored 0 means that nothing was entered. */
const typed = (amount: unknown) => (amount ? String(amount) : '');

export function enteredOpening(stored: BusinessOpening): EnteredOpening {
  const { callIn = 1, callOut = 1 } = stored.smallDisplaySettings ?? {};
  return {
    ...Object.fromEntries([...counts, 'aiFreeTime' as const].map((key) => [key, typed(stored[key])])),
    ...Object.fromEntries(periods.map(([key, start, end]) => [key, dayRange(stored[start], stored[end])])),
    callIn,
    callOut,
  };
}

/** A stored period that has only one end can't be shown: it stays until another is chosen. */
export function openingToSave(entered: EnteredOpening, stored: BusinessOpening): BusinessOpening {
  const times = periods.flatMap(([key, start, end]) => {
    const period = entered[key];
    const [first, last] = period ? period.map((day) => `${day} 00:00:00`) : [];
    const before = period === undefined ? stored : {};
    return [
      [start, first ?? before[start] ?? ''],
      [end, last ?? before[end] ?? ''],
    ];
  });
  return {
    ...stored,
    ...Object.fromEntries(counts.map((key) => [key, entered[key] || 0])),
    ...Object.fromEntries(times),
    aiFreeTime: entered.aiFreeTime || undefined,
    smallDisplaySettings: { callIn: entered.callIn, callOut: entered.callOut },
  };
}
