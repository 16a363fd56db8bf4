import type { Figures } from '@/api/record/marketing/promotion';

const rounded = (value: number) => String(Math.round(value * 100) / 100);

/** Clicks among a hundred showings: 33.33% */
export const clickRate = ({ click, impression }: Figures): string =>
  Number(click) && Number(impression) ? `${rounded((Number(click) / Number(impression)) * 100)}%` : '0';

/** What a click has cost, in yuan: 2.5 */
export const clickPrice = ({ cost, click }: Figures): string =>
  Number(cost) && Number(click) ? rounded(Number(cost) / Number(click)) : '0';
