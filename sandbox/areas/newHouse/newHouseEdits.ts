/*
 * Handles the edits to a project's own record: creating it, its header, its strengths and
 * weaknesses, its commission terms and its opening timeline. Form text is first turned into stored
 * values and compared with what the project holds. Header facts go through `changeNewHouse`, which
 * logs field by field. The other edits store JSON text on the project and write one summarising
 * row with `note`, so their remarks have to be worked out before the old values are replaced.
 */
import type { CommissionTerms } from '@/api/record/newHouse/commission';
import type { Superiority, TimeLineEntry } from '@/api/record/newHouse/newHouseDetail';
import { readJson, readList } from '@/api/value/readJson';
import { type Operations, Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { communityOf } from '../community/communityOperations';
import { changeNewHouse, note } from './newHouseLogs';
import { type NewHouse, newHouseOf, newHouses, sharedWith } from './newHouses';

/** Forms send text, and an empty one for what was deleted; what they leave out stays. */
const numberIn = (value: unknown) => Number(value) || undefined;
/**
 * Tells a cleared field from an absent one by looking for the key, not the value. With
 * `referencePrice: ''` sent, the result holds `referencePrice: undefined` and clears it; without
 * the key the field is left out and the stored price stays.
 */
const given = (fields: Partial<NewHouse>, sent: object) =>
  Object.fromEntries(Object.entries(fields).filter(([field]) => field in sent));

/**
 * The labels also decide what `changesIn` compares: a field without one is stored but never
 * mentioned. Missing, empty and 0 count as the same there, so going from nothing to '300' reads
 * 转发佣金由空改为300, while going from nothing to 0 gives no remark.
 */
const terms: Record<keyof CommissionTerms, string> = {
  commission: '转发佣金',
  groupPurchasePrice: '团购费',
  isFullPayment: '是否全款',
  isSignContract: '是否签合同',
  commissionMin: '最小佣金',
  commissionMax: '最大佣金',
  commissionRateMin: '佣金比例',
  isHelpPay: '是否垫佣',
  reportType: '报备方式',
  commissionDescribe: '佣金表述',
  isReception: '带看接待',
  takeNotice: '带看注意事项',
};
const texts: Record<keyof Superiority, string> = {
  advantage: '项目优势',
  matching: '客群匹配',
  weaknesses: '项目劣势',
};

/** What has changed, in the words of the log. */
const changesIn = <Kept extends object>(before: Kept, after: Kept, labels: Record<keyof Kept & string, string>) =>
  (Object.entries(labels) as [keyof Kept, string][]).flatMap(([field, label]) =>
    String(before[field] || '') === String(after[field] || '')
      ? []
      : [`${label}由${before[field] || '空'}改为${after[field] || '空'}`],
  );

/**
 * Stores the whole timeline again, so `entries` must hold the untouched entries too.
 */
function writeTimeLine(house: NewHouse, entries: TimeLineEntry[], remarks: string, user: Employee, firm: Firm) {
  house.openTimeLine = JSON.stringify(entries);
  note(house, { fieldName: 'openTimeLine', remarks, value: remarks }, user, firm);
}

/** The timeline with the entry that somebody wants to change. */
function changeable(house: NewHouse, id: string) {
  // The entries are parsed from text, so changing one does nothing to the project until
  // `writeTimeLine` stores them all.
  const entries = readList<TimeLineEntry>(house.openTimeLine);
  const entry = entries.find((one) => one.id === id);
  if (!entry) throw new Refusal(40040, '时间轴信息不存在或已删除');
  // Entries flagged 1 can be neither edited nor deleted; `Number` lets the flag be text.
  if (Number(entry.lineFlag) === 1) throw new Refusal(40300, '该信息由系统维护，无法修改');
  return { entries, entry };
}

export const newHouseEdits: Operations = {
  addNewHouse: ({ params, user, firm }) => {
    const { residentialQuarterNo, averagePrice, deliveryTime } = params;
    const community = communityOf(firm, residentialQuarterNo);
    // One project per community, checked before anything is created or flagged.
    if (newHouses(firm).some((one) => one.residentialQuarterNo === residentialQuarterNo))
      throw new Refusal(40043, '该小区已有新房');
    const newHouseNo = firm.newId('BNH');
    const now = timeText();
    const { alias, propertyType, decorateType } = community;
    // Alias, property type and decoration are copied from the community at creation. The id is the
    // project number without its BNH prefix.
    const house: NewHouse = {
      id: newHouseNo.slice(3),
      newHouseNo,
      residentialQuarterNo,
      ...sharedWith(community),
      alias,
      propertyType,
      decorateType,
      phonetic: `loupan${newHouseNo.slice(-6)}`,
      isTop: 0,
      createId: user.employeeId,
      createTime: now,
      updateTime: now,
    };
    newHouses(firm).unshift(house);
    community.newHouseFlag = 1;
    // Noted before the facts are written, so that the rows for price and delivery time lie above
    // the creation row in a log that puts the newest first.
    note(house, { fieldName: 'newHouseNo', remarks: '新增楼盘' }, user, firm);
    const price = numberIn(averagePrice);
    // Without a price its date stays empty as well.
    const facts = {
      averagePrice: price,
      endAveragePrice: price ? now : undefined,
      deliveryTime: `${deliveryTime} 00:00:00`,
    };
    changeNewHouse(house, facts, user, firm);
    return newHouseNo;
  },

  editNewHouseHeader: ({ params, user, firm }) => {
    const { averagePrice, referencePrice, customerTag, sellStatus, deliveryTime, promotionStatus } = params;
    const house = newHouseOf(firm, params.newHouseNo);
    const prices = given(
      { averagePrice: numberIn(averagePrice), referencePrice: numberIn(referencePrice) },
      params,
    ) as Partial<NewHouse>;
    // Compares the converted numbers, so saving the form with unchanged prices doesn't renew the
    // price date. A change of either price does.
    const isPriced = Object.entries(prices).some(([field, price]) => price !== house[field as keyof NewHouse]);
    // An empty promotion status clears the stored one, but an empty delivery time is ignored.
    // Cutting the date to ten characters lets the form send back the full stored value without
    // gaining a second time of day.
    const facts: Partial<NewHouse> = {
      ...prices,
      ...given({ customerTag, sellStatus }, params),
      ...(promotionStatus !== undefined && { ownPromotionStatus: promotionStatus }),
      ...(deliveryTime && { deliveryTime: `${deliveryTime.slice(0, 10)} 00:00:00` }),
      ...(isPriced && { endAveragePrice: timeText() }),
    };
    changeNewHouse(house, facts, user, firm);
  },

  updateSuperiority: ({ params: { newHouseNo, ...sent }, user, firm }) => {
    const house = newHouseOf(firm, newHouseNo);
    const before = readJson<Superiority>(house.superiority);
    // Texts that weren't sent are carried over, and if none differs the edit ends without a write
    // or a log row.
    const after = { ...before, ...sent };
    const remarks = changesIn(before, after, texts);
    if (!remarks.length) return;
    house.superiority = JSON.stringify(after);
    note(house, { fieldName: 'superiority', remarks: remarks.join('；'), value: Object.values(sent)[0] }, user, firm);
  },

  /** Replaces all terms by those that were sent. */
  editCommissionInfo: ({ params: { newHouseNo, ...sent }, user, firm }) => {
    const house = newHouseOf(firm, newHouseNo);
    // Four amounts have fields of their own on the project; everything else, known or not, goes
    // into the JSON of `ecCompanyInfo`.
    const { commission, commissionMin, commissionMax, commissionRateMin, ...others } = sent;
    // The old terms are put together from both places, and before the assignment below, which
    // would otherwise hide every change.
    const remarks = changesIn({ ...readJson<CommissionTerms>(house.ecCompanyInfo), ...columnsIn(house) }, sent, terms);
    // The minimum rate falls back to 0, while the other amounts become undefined when empty or
    // left out.
    Object.assign(house, {
      commission: numberIn(commission),
      commissionMin: numberIn(commissionMin),
      commissionMax: numberIn(commissionMax),
      commissionRateMin: numberIn(commissionRateMin) ?? 0,
      ecCompanyInfo: JSON.stringify(others),
    });
    if (remarks.length)
      note(house, { fieldName: 'ecCompanyInfo', remarks: remarks.join('；'), value: remarks[0] }, user, firm);
  },

  addNewHouseTimeLine: ({ params: { newHouseNo, lineTime, info }, user, firm }) => {
    const house = newHouseOf(firm, newHouseNo);
    const entries = readList<TimeLineEntry>(house.openTimeLine);
    const added = { id: firm.newId('TL'), lineTime, info };
    writeTimeLine(house, [...entries, added], `新增开盘时间轴：${info}`, user, firm);
  },
  editNewHouseTimeLine: ({ params: { newHouseNo, id, lineTime, info }, user, firm }) => {
    const house = newHouseOf(firm, newHouseNo);
    const { entries, entry } = changeable(house, id);
    // `entry` is one of the objects in `entries`, so the changed list can be written as it is.
    Object.assign(entry, { lineTime, info });
    writeTimeLine(house, entries, `编辑开盘时间轴：${info}`, user, firm);
  },
  deleteNewHouseTimeLine: ({ params: { newHouseNo, id }, user, firm }) => {
    const house = newHouseOf(firm, newHouseNo);
    const { entries, entry } = changeable(house, id);
    // Compares by identity, which works because `changeable` took the entry from this same list.
    const kept = entries.filter((one) => one !== entry);
    writeTimeLine(house, kept, `删除开盘时间轴：${entry.info}`, user, firm);
  },
};

const columnsIn = ({ commission, commissionMin, commissionMax, commissionRateMin }: NewHouse): CommissionTerms => ({
  commission,
  commissionMin,
  commissionMax,
  commissionRateMin,
});
