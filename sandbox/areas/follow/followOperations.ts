/*
 * Answers the calls about follow-ups of customers and of second-hand listings, which share most of
 * their code because a follow-up names its owner by `myCustomerNo` or `secondHouseNo`. Lists start
 * from what the user may see, and `pageOf` then filters them and hangs the replies under what they
 * answer. Writing goes through `follow`, `reply` or `note`, each of which puts the new record in
 * front, while later edits go through `change`. Removing a wanted house leaves a note with enough
 * data for `withdraw` to bring the house back.
 */
import type { FollowUpQuery, NewFollowUp, RelatedHouseEntry } from '@/api/record/follow/followUp';
import type { QuickFollowPhrase } from '@/api/record/follow/quickFollow';
import { readList } from '@/api/value/readJson';
import { type Call, type Operations, Refusal } from '../../backend/operation';
import { type Filters, indexPage } from '../../backend/paging';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { customerOf, seenBy } from '../customer/customerOperations';
import type { Customer } from '../customer/customers';
import { addIntentions, intentionsOf } from '../customer/intentions';
import { subtree } from '../organization/employeeOperations';
import { traceOf } from '../organization/traceOf';
import { seenListings } from '../secondHouse/secondHouseOperations';
import { type FollowUp, followUps, newFollowUp, note } from './followUps';

/**
 * These two are values of `followUpMode`: the first marks the note of a removal, the second the
 * note that undoes it.
 */
const deletion = 19;
const withdrawal = 20;

const filters: Filters<FollowUp> = {
  oneOf: ['myCustomerNo', 'secondHouseNo', 'followUpType', 'followUpMode', 'followUpEmployee'],
  between: ['createTime'],
  text: { fuzzySearch: ['followUpInfo'] },
};

interface Phrase extends QuickFollowPhrase {
  /** The employee who added the phrase; those without one came with the account. */
  employeeId?: string;
}

const phrases = records((firm): Phrase[] =>
  [
    '已电话联系客户，客户表示近期会来看房。',
    '客户暂时不方便接听电话，约定晚上八点后再联系。',
    '已将匹配的房源资料发送给客户，并说明了付款方式、首付比例以及贷款所需的全部材料清单，等待客户与家人商量后答复。',
  ].map((content) => ({ id: firm.newId('QF'), content })),
);

/** Adds a follow-up to a customer or a listing. A customer for whom one was overdue no longer blocks other calls. */
function follow({ myCustomerNo, ...content }: NewFollowUp, user: Employee, firm: Firm) {
  const { secondHouseNo } = content;
  // A listing number takes precedence: if it is given, no customer is looked up or changed.
  const customer = secondHouseNo ? undefined : customerOf(myCustomerNo, user, firm);
  if (secondHouseNo && !seenListings(user, firm).some((one) => one.secondHouseNo === secondHouseNo))
    throw new Refusal(40040, '房源不存在');
  const owner = secondHouseNo ? { secondHouseNo } : { myCustomerNo: customer?.myCustomerNo ?? '' };
  // The trace is spread last, so its fields win over fields of the same name in what was sent.
  const made = newFollowUp(firm, owner, { ...content, ...traceOf(user, firm) });
  followUps(firm).unshift(made);
  if (!customer) return;
  const { createTime, followUpEmployee } = made;
  // The customer takes the time from the follow-up itself, so that `followDate` and the newest
  // entry of the timeline agree to the letter.
  Object.assign(customer, { followDate: createTime, followEmployee: followUpEmployee, updateTime: createTime });
  // Only the mark for an overdue follow-up is lifted; any other value of `neglected` stays.
  if (customer.neglected === 'follow') customer.neglected = undefined;
}

function followUpOf(followUpNo: string, firm: Firm): FollowUp {
  const found = followUps(firm).find((one) => one.followUpNo === followUpNo);
  if (!found) throw new Refusal(40040, '跟进不存在');
  return found;
}

/**
 * Throws if the number is unknown. `updateTime` comes last and so replaces one among the changes;
 * `void` keeps the record out of the answer.
 */
const change = (followUpNo: string, changed: Partial<FollowUp>, firm: Firm) =>
  void Object.assign(followUpOf(followUpNo, firm), changed, { updateTime: timeText() });

/**
 * `rows` must hold the replies as well as what they answer. Replies are left out before paging, so
 * they neither count in the total nor take up room on a page.
 */
function pageOf(rows: FollowUp[], params: FollowUpQuery, firm: Firm) {
  const { followUpType, departmentId, hasSms, hasRecording } = params;
  // The department counts with those below it. Without a `departmentId` this is falsy and the
  // empty `staff` set is not consulted.
  const departments = departmentId && subtree(firm, departmentId);
  const staff = new Set(
    firm.employees.flatMap((one) => (departments?.includes(one.departmentId) ? [one.employeeId] : [])),
  );
  const found = rows.filter(
    (one) =>
      !one.subNo &&
      (!departments || staff.has(one.followUpEmployee ?? '')) &&
      (!hasSms || Number(one.followUpMode) === 4) &&
      (!hasRecording || one.ossSoundRecordingUrl || one.soundRecordingUrl),
  );
  // One 'all' among the types lifts the whole filter: '1,all' is passed on as ''.
  const isAll = followUpType?.split(',').includes('all');
  const page = indexPage(found, { ...params, ...(isAll && { followUpType: '' }) }, filters);
  const shown = new Set(page.data.map((one) => one.followUpNo));
  // New records go in front, so reversing puts the replies in the order they were written.
  // `filter` has made a copy, which leaves `rows` as it was. The filters above do not apply to
  // replies: they come along with what they answer.
  const replies = rows.filter((one) => one.subNo && shown.has(one.subNo)).reverse();
  const subList = ({ followUpNo }: FollowUp) => replies.filter((one) => one.subNo === followUpNo);
  return { ...page, data: page.data.map((one) => ({ ...one, subList: subList(one) })) };
}

/**
 * A reply belongs to the same customer or listing as what it answers, whatever owner the request
 * names. That is why the owner is read from the answered record, which also gets a new
 * `updateTime`.
 */
function reply({ params: { subNo, ...content }, user, firm }: Call<{ subNo: string } & NewFollowUp>) {
  const answered = followUpOf(subNo, firm);
  const { myCustomerNo, secondHouseNo } = answered;
  const owner = secondHouseNo ? { secondHouseNo } : { myCustomerNo: myCustomerNo ?? '' };
  followUps(firm).unshift(newFollowUp(firm, owner, { ...content, subNo, ...traceOf(user, firm) }));
  answered.updateTime = timeText();
}

/** Brings a deleted house back to those that the customer wants; the timeline shows the deletion and this. */
function withdraw({ params: { followUpNo }, user, firm }: Call<{ followUpNo: string }>) {
  const found = followUpOf(followUpNo, firm);
  // The flag goes from 1 to 2 below, so the same removal can be withdrawn only once.
  if (Number(found.followUpMode) !== deletion || found.withdrawFlag !== 1) throw new Refusal(40050, '该操作不能撤回');
  const { myCustomerNo, secondHouseNo, followUpInfo, houseJson, commonJson } = found;
  change(followUpNo, { withdrawFlag: 2 }, firm);
  // The content of the removal is repeated with the other mode, so both entries of the timeline
  // show the same house.
  const content = { followUpMode: withdrawal, followUpEmployee: user.employeeId, followUpInfo, houseJson, commonJson };
  follow({ myCustomerNo, secondHouseNo, ...content }, user, firm);
  // `houseJson` is the list that `noteRemoval` wrote; its `houseId` values are the house numbers
  // that `addIntentions` expects.
  const houses = readList<RelatedHouseEntry>(houseJson).map(({ houseId }) => houseId);
  if (myCustomerNo) addIntentions(customerOf(myCustomerNo, user, firm), houses, firm);
}

/** Notes that a customer no longer wants a house, so that this can be undone by `withdraw`. */
export function noteRemoval(customer: Customer, houseNo: string, user: Employee, firm: Firm) {
  // This has to run before the house is removed, because the name and the area codes come from the
  // customer's current intentions. Afterwards nothing is found and no note is written.
  const found = intentionsOf(customer, firm).find((one) => one.houseNo === houseNo);
  if (!found) return;
  const { cityCode, areaCode, businessCode, houseName: name } = found;
  const house: RelatedHouseEntry = { houseId: houseNo, cityCode, areaCode, businessCode, name, type: 'loupan' };
  note(firm, { myCustomerNo: customer.myCustomerNo }, user, {
    followUpMode: deletion,
    followUpInfo: `意向地址：${name}`,
    withdrawFlag: 1,
    houseJson: JSON.stringify([house]),
    commonJson: JSON.stringify({ title: '意向地址' }),
  });
}

const shared = {
  detail: ({ params, firm }: Call<{ followUpNo: string }>) => followUpOf(params.followUpNo, firm),
  edit: ({ params: { followUpNo, ...content }, firm }: Call<{ followUpNo: string } & NewFollowUp>) =>
    change(followUpNo, content, firm),
  top: ({ params, firm }: Call<{ followUpNo: string; isTop: 0 | 1 }>) =>
    change(params.followUpNo, { isTop: params.isTop }, firm),
};

export const followOperations: Operations = {
  addCustomerFollow: ({ params, user, firm }) => follow(params, user, firm),
  customerFollowList: ({ params, user, firm }) => {
    const seen = new Set(seenBy(user, firm).map((one) => one.myCustomerNo));
    // Keeps replies too, since they carry the customer's number like any other follow-up.
    const rows = followUps(firm).filter(({ myCustomerNo }) => myCustomerNo && seen.has(myCustomerNo));
    return pageOf(rows, params, firm);
  },
  customerFollowDetail: shared.detail,
  editCustomerFollow: shared.edit,
  customerFollowReply: reply,
  customerFollowTop: shared.top,
  withDrawFollow: withdraw,

  addSHFollow: ({ params, user, firm }) => follow(params, user, firm),
  SHFollowList: ({ params, user, firm }) => {
    const seen = new Set(seenListings(user, firm).map((one) => one.secondHouseNo));
    const rows = followUps(firm).filter(({ secondHouseNo }) => secondHouseNo && seen.has(secondHouseNo));
    return pageOf(rows, params, firm);
  },
  SHFollowDetail: shared.detail,
  editSHFollow: shared.edit,
  SHFollowReply: reply,
  SHFollowTop: shared.top,

  // A phrase without an employee takes the asking user's id as its default and so passes the
  // comparison: everybody sees the common phrases, but only their own of the others.
  getQuickFollow: ({ user, firm }) =>
    phrases(firm).filter(({ employeeId = user.employeeId }) => employeeId === user.employeeId),
  addQuickFollow({ params: { content }, user, firm }) {
    phrases(firm).push({ id: firm.newId('QF'), content, employeeId: user.employeeId });
  },
};
