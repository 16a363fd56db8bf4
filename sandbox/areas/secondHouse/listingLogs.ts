/*
 * Keeps a history of changes for each listing of a firm, newest first. logsOf makes the history of
 * start data when first asked, working back from the listing's present values, and stores it;
 * later calls return that same array. changeListing is the way to write to a listing: it compares
 * the logged fields before and after, and puts the differences at the front of the array.
 */
import type { LoggedField, SecondHouseLog } from '@/api/record/secondHouse/secondHouseLog';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { detailed } from './detailed';
import type { Listing } from './listings';
import { roomKeyOf } from './rooms';

interface Change extends Pick<SecondHouseLog, 'fieldName' | 'beforeValue' | 'afterValue'> {
  fieldName: LoggedField;
}

const logs = records(() => new Map<string, SecondHouseLog[]>());

const labels: Record<LoggedField, string> = {
  salePriceSum: '售价',
  rentPriceSum: '租金',
  entrustDate: '委托时间',
  keyJson: '钥匙信息',
  roomKey: '楼栋房号',
};
/** The log tells that these fields have changed, but not their values. */
const secret: LoggedField[] = ['keyJson', 'roomKey'];

/**
 * An empty value, and also 0, reads as 空 in the remark. Secret fields carry neither values nor a
 * remark that shows them.
 */
function log({ fieldName, beforeValue, afterValue }: Change, createId = '', firm: Firm, time = timeText()) {
  const label = labels[fieldName];
  const isSecret = secret.includes(fieldName);
  const remark = isSecret ? `修改${label}` : `${label}由${beforeValue || '空'}改为${afterValue || '空'}`;
  const values = isSecret ? {} : { beforeValue, afterValue };
  const made: SecondHouseLog = { id: firm.newId('LG'), fieldName, ...values, remark, createId, createTime: time };
  return made;
}

/** The changes of a listing, the newest first; those of the start data lead up to its present values. */
export function logsOf(listing: Listing, firm: Firm): SecondHouseLog[] {
  const known = logs(firm).get(listing.secondHouseNo);
  if (known) return known;
  const { updateId, createId, createTime, entrustDate, updateTime, buildingNo, keyJson } = detailed(listing, firm);
  // The price before the last change is price minus change: 280 with a change of -20 gives a first
  // entry of 300 and a later one from 300 to 280. Without a change one entry is enough, and
  // without a price there is none.
  const priced = (['salePriceSum', 'rentPriceSum'] as const).flatMap((fieldName) => {
    const price = listing[fieldName];
    const change = listing[`${fieldName}Change`];
    if (!price) return [];
    const first = log({ fieldName, afterValue: price - change }, createId, firm, createTime);
    const last = log({ fieldName, beforeValue: price - change, afterValue: price }, updateId, firm, updateTime);
    return change ? [last, first] : [first];
  });
  // The times are sorted as text. Entries of the same time keep this order, which is why the later
  // price stands before the first.
  const made = [
    ...priced,
    log({ fieldName: 'entrustDate', afterValue: entrustDate }, updateId, firm, entrustDate),
    ...(keyJson ? [log({ fieldName: 'keyJson' }, updateId, firm, createTime)] : []),
    ...(buildingNo ? [log({ fieldName: 'roomKey' }, createId, firm, createTime)] : []),
  ].toSorted((a, b) => (b.createTime ?? '').localeCompare(a.createTime ?? ''));
  // Stored before it is returned, since changeListing adds to this very array.
  logs(firm).set(listing.secondHouseNo, made);
  return made;
}

/**
 * The values are plain texts and numbers, so a snapshot stays as it was when the listing changes.
 * The room key is worked out from the room's fields.
 */
const logged = (listing: Listing): Record<LoggedField, string | number | undefined> => ({
  salePriceSum: listing.salePriceSum,
  rentPriceSum: listing.rentPriceSum,
  entrustDate: listing.entrustDate,
  keyJson: listing.keyJson,
  roomKey: roomKeyOf(listing),
});

/** Writes to a listing, and logs the changes of the fields that have a history. */
export function changeListing(listing: Listing, given: Partial<Listing>, { employeeId }: Employee, firm: Firm) {
  // Must come before the write: the history is derived from present values, and made-up details
  // filled in afterwards would overwrite what was sent.
  const history = logsOf(listing, firm);
  const before = logged(listing);
  // Editor and time come last, so sent values can't replace them.
  Object.assign(listing, given, { updateId: employeeId, updateTime: timeText() });
  const after = logged(listing);
  for (const fieldName of Object.keys(labels) as LoggedField[]) {
    const [beforeValue, afterValue] = [before[fieldName], after[fieldName]];
    if (beforeValue !== afterValue) history.unshift(log({ fieldName, beforeValue, afterValue }, employeeId, firm));
  }
}
