import { type PhoneCount, type PhoneKind, phoneKinds } from '@/api/record/setting/phoneTask';
import { readList } from '@/api/value/readJson';

/** How many numbers of a task are of each kind; a count that isn't a number is 0. */
export function phoneCounts(statusInfo?: string): { status: PhoneKind; name: string; count: number }[] {
  const counts = readList<PhoneCount>(statusInfo);
  return phoneKinds.map((kind) => ({
    ...kind,
    count: Number(counts.find(({ status }) => Number(status) === kind.status)?.count) || 0,
  }));
}

/** The numbers in a text, whatever space lies between them. */
export const phonesIn = (text: string) => text.split(/\s+/).filter(Boolean);
