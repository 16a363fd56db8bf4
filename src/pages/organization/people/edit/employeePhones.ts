import type { OptionItem } from '@/api/record/option';
import { type EmployeeDetail, noNumbers } from '@/api/record/organization/employeeDetail';

export interface EmployeePhoneEntry {
  key: number;
  number: string;
  type: 'work' | 'private';
}

/** An employee's numbers while they are edited. */
export interface EmployeePhones {
  entries: readonly EmployeePhoneEntry[];
  /** The key of the entry whose number signs in. A text is a stored number that isn't among the entries for work. */
  login?: number | string;
}

export const noPhones: EmployeePhones = { entries: [] };

const mostForWork = 3;
const isWork = ({ type }: EmployeePhoneEntry) => type === 'work';
const isComplete = ({ number }: EmployeePhoneEntry) => /^\d{11}$/.test(number);
const numbersIn = (text = '') => text.split('|').filter((number) => number && number !== noNumbers);

export const hasRoomForWork = (entries: readonly EmployeePhoneEntry[]) => entries.filter(isWork).length < mostForWork;

export type PhoneFields = Pick<EmployeeDetail, 'workMobile' | 'privatePhone' | 'loginPhone'>;

export function phonesOf({ workMobile, privatePhone, loginPhone }: PhoneFields): EmployeePhones {
  const entries = [
    ...numbersIn(workMobile).map((number) => ({ number, type: 'work' as const })),
    ...numbersIn(privatePhone).map((number) => ({ number, type: 'private' as const })),
  ].map((entry, i) => ({ ...entry, key: i + 1 }));
  const stored = entries.find(({ type, number }) => type === 'work' && number === loginPhone);
  return settled({ entries, login: stored?.key ?? (loginPhone || undefined) });
}

/** The chosen number stays chosen, unless it is no longer one for work: then the next one takes its place. */
function settled({ entries, login }: EmployeePhones): EmployeePhones {
  const isThere = typeof login === 'string' || entries.some((entry) => entry.key === login && isWork(entry));
  return { entries, login: isThere ? login : entries.find((entry) => isWork(entry) && isComplete(entry))?.key };
}

export function addPhone({ entries, login }: EmployeePhones): EmployeePhones {
  const key = (entries.at(-1)?.key ?? 0) + 1;
  const type = hasRoomForWork(entries) ? 'work' : 'private';
  return settled({ entries: [...entries, { key, number: '', type }], login });
}

export type PhoneChange = Partial<EmployeePhoneEntry> & Pick<EmployeePhoneEntry, 'key'>;

export const editPhone = ({ entries, login }: EmployeePhones, change: PhoneChange): EmployeePhones =>
  settled({ entries: entries.map((entry) => (entry.key === change.key ? { ...entry, ...change } : entry)), login });

export const deletePhone = ({ entries, login }: EmployeePhones, key: number): EmployeePhones =>
  settled({ entries: entries.filter((entry) => entry.key !== key), login });

export const chooseLogin = ({ entries, login }: EmployeePhones, id: string): EmployeePhones => ({
  entries,
  login: entries.find(({ key }) => String(key) === id)?.key ?? login,
});

/** The numbers to choose the one for signing in from. */
export function loginOptions({ entries, login }: EmployeePhones): OptionItem[] {
  const forWork = entries
    .filter((entry) => isWork(entry) && (isComplete(entry) || (entry.key === login && entry.number)))
    .map(({ key, number }) => ({ id: String(key), name: number }));
  return typeof login === 'string' ? [{ id: login, name: login }, ...forWork] : forWork;
}

/** The number to sign in with. While the chosen row is empty, the next number stands in for it. */
export function loginOption(phones: EmployeePhones): OptionItem | undefined {
  const options = loginOptions(phones);
  return options.find(({ id }) => id === String(phones.login)) ?? options[0];
}

/** What keeps the numbers from being saved. Those that were stored may stay as they are. */
export function wrongPhones({ entries }: EmployeePhones, stored = noPhones): string[] {
  const known = stored.entries.map(({ number }) => number);
  const typed = entries.filter(({ number }) => number);
  const isWrong = typed.some((entry) => !isComplete(entry) && !known.includes(entry.number));
  return [...(isWrong ? ['请输入合法的电话号码'] : []), ...(typed.some(isWork) ? [] : ['请填写工作号码'])];
}

/** The numbers as the record keeps them. */
export function phoneFields(phones: EmployeePhones) {
  const joined = (wanted: EmployeePhoneEntry['type']) =>
    phones.entries.flatMap(({ type, number }) => (type === wanted && number ? [number] : [])).join('|');
  return { workMobile: joined('work'), privatePhone: joined('private'), loginPhone: loginOption(phones)?.name };
}

/**
 * The number to sign in with after colleagues have edited the numbers too: one for work, or the stored one if that
 * never was for work.
 */
export function joinedLogin(joined: PhoneFields, now: PhoneFields): string | undefined {
  const isThere = (login?: string) =>
    numbersIn(joined.workMobile).includes(login ?? '') ||
    (login === now.loginPhone && !numbersIn(now.workMobile).includes(login ?? ''));
  const loginPhone = [joined.loginPhone, now.loginPhone].find(isThere);
  return loginOption(phonesOf({ workMobile: joined.workMobile, loginPhone }))?.name;
}
