/*
 * Turns the raw answer about calls into the numbers and chart slices that the call card draws.
 * Counts are read through one helper that never gives NaN, then grouped by way of calling, summed
 * over the ways, and set against each other as rates and averages.
 */
import { type CallFigures, type CallWay, callWays } from '@/api/record/home/report';
import { percentOf, timesOf } from '../figure/rate';
import type { Slice } from '../figure/StatPieChart';

const lengths = [
  ['1-15s', 'numberCalls16'],
  ['16-30s', 'numberCalls30'],
  ['31-60s', 'numberCalls60'],
  ['61-120s', 'numberCalls120'],
  ['120s以上', 'numberCalls121'],
] as const;

/**
 * The two call times are left out because they are not counts; `count` would turn them into 0 or a
 * meaningless number.
 */
type CountKey = Exclude<keyof CallFigures, 'startCallTime' | 'endCallTime'>;

/**
 * The order must match the categories on the axis of the public and private chart, which gets bare
 * arrays without names.
 */
const kinds = ['PrivateCustomer', 'PublicCustomer', 'PrivateRealEstate', 'PublicRealEstate'] as const;

/** Works out the figures of the calls; a missing one counts as 0, and so do all before the first answer. */
export function callFigures(answer?: CallFigures | null) {
  // `|| 0` catches missing values as well as text that is no number.
  const count = (key: CountKey) => Number(answer?.[key]) || 0;
  const frequencies = [
    ['1次', 'totalDialOnce'],
    ['2次', 'totalDialTwice'],
    ['3次', 'totalDialThree'],
    ['4次', 'totalDialFour'],
    [answer ? '5次' : '5次及以上', 'totalDialFive'],
    ['无拨打', 'noCall'],
  ] as const;
  // The keys are put together from the way's name, so a new way needs all three fields in
  // `CallFigures`.
  const ofWay = (way: CallWay) => {
    const calls = count(`${way}TotalNumberCalls`);
    const connected = count(`${way}TotalConnected`);
    return { calls, dialled: count(`${way}TotalDialedCustomers`), connected, rate: percentOf(connected, calls, 2) };
  };
  const ways = { manual: ofWay('manual'), group: ofWay('group'), ai: ofWay('ai') };
  const total = (key: 'calls' | 'dialled' | 'connected') => callWays.reduce((sum, way) => sum + ways[way][key], 0);
  const [calls, dialled, connected] = [total('calls'), total('dialled'), total('connected')];
  const seconds = count('callTime');
  // The share is left out when the value or the whole is 0: 1 of 3 gives "1-15s：1(33.3%)", none
  // gives "16-30s：0".
  const slices = (rows: readonly (readonly [label: string, key: CountKey])[], whole: number): Slice[] =>
    rows.map(([label, key]) => {
      const value = count(key);
      const share = value && whole ? `(${percentOf(value, whole)}%)` : '';
      return { name: `${label}：${value}${share}`, value };
    });
  // Both averages build on connected calls: 3 of them with 2 people dialled make 1.5 times each.
  // The check on `connected` avoids dividing by 0.
  return {
    ways,
    calls,
    dialled,
    connected,
    rate: percentOf(connected, calls, 2),
    seconds,
    longest: count('longestCallTime'),
    average: connected ? Math.round(seconds / connected) : 0,
    averageTimes: timesOf(connected, dialled),
    lengths: slices(lengths, connected),
    frequencies: slices(
      frequencies,
      frequencies.reduce((sum, [, key]) => sum + count(key), 0),
    ),
    callsByKind: kinds.map((kind) => count(`total${kind}`)),
    secondsByKind: kinds.map((kind) => count(`made${kind}`)),
  };
}

export type CallSummary = ReturnType<typeof callFigures>;
