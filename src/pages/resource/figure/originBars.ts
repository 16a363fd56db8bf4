import type { OriginCounts } from '@/api/record/resource/leadQuery';

export type Origin = keyof OriginCounts;

/** This order decides between channels with equal counts. */
const origins: readonly Origin[] = ['pc', 'mobile', 'douyin', 'baidu', 'wechat', 'kuaishou', 'alipay', 'other'];

const step = 50;
const ticks = [5, 4, 3, 2, 1, 0];

interface OriginBars {
  /** The numbers along the axis, from its top. */
  axis: number[];
  /** The highest first; `share` is the height as a part of the axis. */
  bars: { origin: Origin; count: number; share: number }[];
}

export function originBars(counts: OriginCounts): OriginBars {
  const rows = origins.map((origin) => ({ origin, count: Number(counts[origin]) || 0 }));
  const most = Math.max(...rows.map(({ count }) => count));
  const top = most > 0 ? Math.ceil(most / step) * step : 100;
  return {
    axis: ticks.map((tick) => (top / 5) * tick),
    bars: rows.sort((one, other) => other.count - one.count).map((row) => ({ ...row, share: row.count / top })),
  };
}
