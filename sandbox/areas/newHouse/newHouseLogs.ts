/*
 * Keeps the change log of all projects, newest first. A starting history is made up from each
 * project's present values, and later changes are put in front by `note`, which also stamps the
 * project as updated. `changeNewHouse` is the way to write plain fields: it compares old and new
 * values and calls `note` for the labelled fields that differ. Other edits call `note` themselves
 * with their own remarks.
 */
import type { HouseLog } from '@/api/record/house/houseLog';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { keepers } from '../community/communities';
import { dictionaryName } from '../setting/dictionary';
import { type NewHouse, newHouses, pricedAgo } from './newHouses';

/** One change of a project; `value` is what it added. */
interface NewHouseLog extends HouseLog {
  newHouseNo: string;
  fieldName: string;
  createId: string;
  createTime: string;
  remarks: string;
  /**
   * For a value of several parts joined by bars, the one part that is new.
   */
  value?: string;
}

/** The fields whose histories people look at or which earn points, with what they are called. */
const loggedFields = {
  averagePrice: '参考均价',
  referencePrice: '参考总价',
  sellStatus: '新房状态',
  customerTag: '标签',
  deliveryTime: '交房时间',
  promotionStatus: '促销状态',
  ecCompanyInfo: '电商信息',
  superiority: '优劣势分析',
  openTimeLine: '开盘时间轴',
  zlsc: '资料上传',
};

/** The newest first. */
export const newHouseLogs = records((firm) =>
  newHouses(firm)
    .flatMap((house) => startOf(house, firm))
    .toSorted((a, b) => b.createTime.localeCompare(a.createTime)),
);

function startOf(house: NewHouse, firm: Firm): NewHouseLog[] {
  const { newHouseNo, createTime, averagePrice } = house;
  const random = randomBy(`log ${newHouseNo}`);
  const staff = keepers(firm);
  // Days between the project's creation and the firm's opening. `log` caps ages with it: in a
  // project created 50 days before, a change drawn at 80 days is dated 50, so no row is older than
  // its project.
  const since = (firm.openedAt - new Date(createTime).getTime()) / day;
  const log = (fieldName: string, remarks: string, value: string | undefined, daysAgo: number): NewHouseLog => ({
    id: firm.newId('LG'),
    newHouseNo,
    fieldName,
    createId: pick(staff, random)?.employeeId ?? '',
    createTime: timeText(firm.openedAt - Math.min(daysAgo, since) * day),
    remarks,
    value,
  });
  // Fields that are empty here get no row; the upload is present in roughly four out of ten
  // projects.
  const given: Partial<Record<keyof typeof loggedFields, unknown>> = {
    promotionStatus: house.ownPromotionStatus,
    sellStatus: house.sellStatus,
    ecCompanyInfo: house.ecCompanyInfo && '佣金与带看说明',
    superiority: house.superiority && '项目优势',
    zlsc: random() < 0.4 && '楼盘折页.pdf',
  };
  const filled = Object.entries(given).flatMap(([field, value]) => {
    if (!value) return [];
    const [first = ''] = String(value).split('|');
    // Material is uploaded on the platform's own pages only, and counts for a month.
    const daysAgo = random() * (field === 'zlsc' ? 20 : 80);
    return [log(field, `${loggedFields[field as keyof typeof given]}填写为${told(value, firm)}`, first, daysAgo)];
  });
  // Prices rise.
  const prices = averagePrice ? [0.9, 0.95, 1].map((share) => Math.round(averagePrice * share)) : [];
  // An average of 55000 gives rows for 49500, 52250 and 55000, the first one changing from 空. They
  // lie 30 days apart, and the last ends at the present price, `pricedAgo` days before opening.
  const priced = prices.map((price, i) =>
    log(
      'averagePrice',
      `参考均价由${prices[i - 1] ?? '空'}改为${price}`,
      String(price),
      (2 - i) * 30 + pricedAgo(newHouseNo),
    ),
  );
  return [...filled, ...priced];
}

/** Values as people read them. */
const told = (value: unknown, firm: Firm) =>
  String(value ?? '')
    .split('|')
    .map((one) => dictionaryName(one, firm)?.name ?? one)
    .join('、') || '空';

export function note(
  house: NewHouse,
  { fieldName, remarks, value }: Pick<NewHouseLog, 'fieldName' | 'remarks' | 'value'>,
  { employeeId }: Employee,
  firm: Firm,
) {
  const now = timeText();
  // Added in front to keep the newest first without sorting again.
  newHouseLogs(firm).unshift({
    id: firm.newId('LG'),
    newHouseNo: house.newHouseNo,
    fieldName,
    createId: employeeId,
    createTime: now,
    remarks,
    value,
  });
  Object.assign(house, { updateId: employeeId, updateTime: now });
}

/** Writes fields of a project; each that changes gets a row of its own in the log. */
export function changeNewHouse(house: NewHouse, given: Partial<NewHouse>, user: Employee, firm: Firm) {
  // The copy has to be taken before the assignment, or old and new would always be equal.
  const before = { ...house };
  Object.assign(house, given);
  for (const [field, value] of Object.entries(given)) {
    const old = before[field as keyof NewHouse];
    // Compared as text, so 300 equals '300' and undefined equals an empty text.
    if (String(old ?? '') === String(value ?? '')) continue;
    // The project stores this field under another name than the log and its label use.
    const fieldName = field === 'ownPromotionStatus' ? 'promotionStatus' : field;
    const label = loggedFields[fieldName as keyof typeof loggedFields];
    // A field without a label, such as `endAveragePrice`, is written but leaves no row.
    if (!label) continue;
    const known = String(old ?? '').split('|');
    // From 'a|b' to 'a|b|c' this finds 'c'; when a part is only taken away from several it finds
    // nothing and the row has no value.
    const added = String(value ?? '')
      .split('|')
      .find((one) => !known.includes(one));
    note(
      house,
      { fieldName, remarks: `${label}由${told(old, firm)}改为${told(value, firm)}`, value: added },
      user,
      firm,
    );
  }
}
