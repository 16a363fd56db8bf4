/** A field for one phone number; an empty one waits for the next number. */
export interface PhoneEntry {
  id: number;
  phone: string;
}

interface EntryKind {
  /** What an unfinished number may look like. */
  partial: RegExp;
  complete: RegExp;
  /** First three digits, four stars, last four digits. */
  masked(phone: string): string;
}

export const entryKinds = {
  /** Numbers of which only the first three and the last four digits are typed. */
  masked: {
    partial: /^1\d{0,6}$/,
    complete: /^1\d{6}$/,
    masked: (phone) => `${phone.slice(0, 3)}****${phone.slice(3)}`,
  },
  /** Complete phone numbers; the four digits in the middle may be stars. */
  batch: {
    partial: /^1[\d*]{0,10}$/,
    complete: /^1\d{2}[\d*]{4}\d{4}$/,
    masked: (phone) => `${phone.slice(0, 3)}****${phone.slice(7)}`,
  },
} satisfies Record<string, EntryKind>;

export const firstEntries: readonly PhoneEntry[] = [{ id: 1, phone: '' }];

const appended = (entries: readonly PhoneEntry[], phone: string): PhoneEntry[] => [
  ...entries,
  { id: (entries.at(-1)?.id ?? 0) + 1, phone },
];

/** Keeps an empty field for the next number only while all others are complete. */
function withRoom(entries: readonly PhoneEntry[], { complete }: EntryKind): readonly PhoneEntry[] {
  const open = entries.filter(({ phone }) => !complete.test(phone));
  if (!open.length) return appended(entries, '');
  return open.some(({ phone }) => phone) ? entries.filter(({ phone }) => phone) : entries;
}

/** After typing into one entry; what can't become a number changes nothing. */
export function typedInto(entries: readonly PhoneEntry[], id: number, phone: string, kind: EntryKind) {
  if (phone && !kind.partial.test(phone)) return entries;
  const empty = phone ? undefined : entries.find((one) => one.id !== id && !one.phone);
  const others = entries.filter((one) => one !== empty);
  return withRoom(
    others.map((one) => (one.id === id ? { id, phone } : one)),
    kind,
  );
}

/** Adds the numbers in a text, or answers why there are none. */
export function pastedInto(entries: readonly PhoneEntry[], text: string): readonly PhoneEntry[] | string {
  if (!text) return '无可黏贴号码';
  const held = new Set(entries.map(({ phone }) => phone));
  const fresh = [...new Set(text.split(/\s+/))].filter(
    (token) => entryKinds.batch.complete.test(token) && !held.has(token),
  );
  if (!fresh.length) return '无可粘贴号码';
  const empty = entries.find(({ phone }) => !phone);
  const filled = empty ? entries.map((one) => (one === empty ? { ...one, phone: fresh.shift() ?? '' } : one)) : entries;
  return withRoom(fresh.reduce(appended, [...filled]), entryKinds.batch);
}

export const completeIn = (entries: readonly PhoneEntry[], kind: EntryKind) =>
  entries.flatMap(({ phone }) => (kind.complete.test(phone) ? [kind.masked(phone)] : []));
