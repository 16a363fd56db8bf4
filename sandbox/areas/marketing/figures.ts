import type { Figures } from '@/api/record/marketing/promotion';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { campaigns, type Keyword } from './campaigns';

type Counts = { cost: number; click: number; impression: number };

/** The days between two times, of which one may be missing. */
export function daysOf(startTime?: string, endTime?: string): string[] {
  const today = timeText().slice(0, 10);
  const last = (endTime ?? today).slice(0, 10);
  const days: string[] = [];
  // Noon is on the same day whatever happens to the clocks.
  for (let time = Date.parse(`${(startTime ?? last).slice(0, 10)}T12:00`); ; time += day) {
    const date = timeText(time).slice(0, 10);
    if (!(date <= last && date <= today)) return days;
    days.push(date);
  }
}

/** What a keyword did on one day; on that of its creation nobody has seen it yet. */
export function figuresOn(date: string, { id, createTime }: Pick<Keyword, 'id' | 'createTime'>): Counts {
  const random = randomBy(`${id} ${date}`);
  const isSeen = date > createTime.slice(0, 10) && random() < 0.8;
  const impression = isSeen ? Math.floor(random() ** 3 * 300) : 0;
  const click = Math.floor(impression * random() * 0.12);
  return { impression, click, cost: Math.round(click * (60 + random() * 300)) / 100 };
}

function sumOf(all: Counts[]): Counts {
  const total = (field: keyof Counts) => all.reduce((sum, one) => sum + one[field], 0);
  return { impression: total('impression'), click: total('click'), cost: Math.round(total('cost') * 100) / 100 };
}

export const figuresOf = (keywords: Keyword[], days: string[]): Counts =>
  sumOf(keywords.flatMap((one) => days.map((date) => figuresOn(date, one))));

/** The figures of a company, including keywords that were deleted since. */
export function figuresOfCompany(companyId: string, days: string[], firm: Firm): Figures {
  const { keywords, deleted } = campaigns(firm);
  const isAsked = (one: Keyword) => one.companyId === companyId;
  const past = deleted
    .filter(isAsked)
    .flatMap((one) => days.filter((date) => date <= one.deleteTime.slice(0, 10)).map((date) => figuresOn(date, one)));
  return sumOf([figuresOf(keywords.filter(isAsked), days), ...past]);
}
