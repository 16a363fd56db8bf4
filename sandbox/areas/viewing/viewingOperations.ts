/*
 * Answers the client's calls about viewings from the one list that `viewings(firm)` keeps, newest
 * first. Creation puts a viewing at its front and deletion takes one out; the other changes go
 * through `write`, which also sets the update time and adds a log line. Sign-ins, recordings and
 * attachments are kept as JSON texts, so a change reads the old text, extends it and writes the
 * whole back. Calls for a single viewing find it with `viewingOf`, which refuses an unknown id.
 */
import { platformCompanyId } from '@/api/appConfig';
import type { AttachmentChange } from '@/api/record/viewing/attachment';
import {
  approvalStatuses,
  lookStatusDictionary,
  noCompanions,
  type RecordingEntry,
  type SignInEntry,
  type TakeLookDetail,
  type TakeLookQuery,
  type TakeLookRecord,
  type ViewedHouse,
} from '@/api/record/viewing/takeLook';
import { readJson, readList } from '@/api/value/readJson';
import { type Operations, Refusal } from '../../backend/operation';
import { type Filters, page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { customerOf } from '../customer/customerOperations';
import { customers } from '../customer/customers';
import { changedAlbum } from '../house/albums';
import { logOf } from '../house/history';
import { newHouses } from '../newHouse/newHouses';
import { subtree } from '../organization/employeeOperations';
import { listings } from '../secondHouse/listings';
import { dictionaryOf } from '../setting/dictionary';
import { detailed } from './detailed';
import { trackOf } from './positions';
import { companions, type Viewing, viewings } from './viewings';

/**
 * `words` exists just while a list is being searched and is never stored with the viewing.
 */
type Row = Viewing & { words: string };

const filters: Filters<Row> = {
  oneOf: [
    'employeeId',
    'departmentId',
    'keepEmployeeId',
    'keepDepartmentId',
    'tradeType',
    'lookStatus',
    'approvalStatus',
  ],
  text: { fuzzy: ['words', 'residentialQuartersName', 'lookId'] },
};

/** The viewings of a house by all companies. */
const viewingsIn = (houseNo: string, firm: Firm) => viewings(firm).filter((one) => one.houseNo === houseNo);

/** The viewings of a customer, a house or a company; those of all companies only for the platform's staff. */
function asked({ customerId, houseNo, companyId }: TakeLookQuery, user: Employee, firm: Firm): Viewing[] {
  // The house goes before the customer, and either goes before the company, so `companyId` has no
  // effect when one of them is given.
  if (houseNo) return viewingsIn(houseNo, firm);
  if (customerId) {
    // Viewings are stored under `myCustomerNo`, so the id asked for is first resolved to the
    // customer.
    const { myCustomerNo } = customerOf(customerId, user, firm);
    return viewings(firm).filter((one) => one.customerId === myCustomerNo);
  }
  // The platform's staff get the company they ask for, or all companies if they name none; for
  // others the requested company is ignored.
  const wanted = user.companyId === platformCompanyId ? companyId : user.companyId;
  return viewings(firm).filter((one) => !wanted || one.companyId === wanted);
}

/**
 * Widens "a,b" to both departments' subtrees, joined by "|", so that a filter on a department also
 * reaches those below it. Without a value it stays undefined, and the filter narrows nothing.
 */
const withBelow = (departments: string | undefined, firm: Firm) =>
  departments
    ?.split(',')
    .flatMap((one) => subtree(firm, one))
    .join('|');

/** Lists leave out what a viewing holds as long texts. */
function listed(viewing: Viewing, firm: Firm): TakeLookRecord {
  const { lookSign, lookRecording, attachment, log, ...row } = detailed(viewing, firm);
  return row;
}

/**
 * `write` changes the object returned here and `deleteTakeLook` looks it up in the list by
 * identity, so this must stay the kept viewing itself, not a copy.
 */
function viewingOf(lookId: string, firm: Firm) {
  const found = viewings(firm).find((one) => one.lookId === lookId);
  if (!found) throw new Refusal(40040, '带看单不存在');
  return detailed(found, firm);
}

/**
 * Looks among the new houses first, then the listings. An unknown number gives undefined, so the
 * detail page can still show a viewing whose house isn't found; `named` refuses instead.
 */
function houseOf(houseNo: string, firm: Firm): ViewedHouse | undefined {
  return (
    newHouses(firm).find(({ newHouseNo }) => newHouseNo === houseNo) ??
    listings(firm).find(({ secondHouseNo }) => secondHouseNo === houseNo)
  );
}

/**
 * The name is stored beside the number, because the text search reads it from the viewing. Change
 * the two together, through this function.
 */
function named(houseNo: string, firm: Firm) {
  const house = houseOf(houseNo, firm);
  if (!house) throw new Refusal(40040, '带看房源不存在');
  return { houseNo, residentialQuartersName: house.residentialQuartersName };
}

/**
 * Keeps the order of the ids and drops those that belong to nobody, so an unknown companion
 * vanishes without a refusal.
 */
const staff = (ids: string, firm: Firm) =>
  ids.split('|').flatMap((id) => firm.employees.find(({ employeeId }) => employeeId === id) ?? []);

/**
 * The lookup comes first, so an unknown id is refused before anything changes. `Object.assign`
 * also copies keys whose value is undefined, so leave out fields that should stay.
 */
function write(lookId: string, given: Partial<TakeLookDetail>, remarks: string, user: Employee, firm: Firm) {
  const viewing = viewingOf(lookId, firm);
  Object.assign(viewing, given, { updateTime: timeText() });
  viewing.log.unshift(logOf(remarks, user, firm));
}

/**
 * The operation type picks the log line here and is also passed on to `changedAlbum`, which works
 * out the new attachment text from the old one.
 */
function changeAttachment(change: Parameters<typeof changedAlbum>[1], lookId: string, user: Employee, firm: Firm) {
  const { attachment } = viewingOf(lookId, firm);
  const remarks = { 1: '上传了附件', 2: '切换了附件标签', 3: '删除了附件' }[change.operationType];
  write(lookId, { attachment: changedAlbum(attachment, change, user, firm) }, remarks, user, firm);
}

export const viewingOperations: Operations = {
  createTakeLook: ({ params, user, firm }) => {
    const { customerId, employeeId, houseNo, keepEmployeeId, lookDate, lookSign, tradeType } = params;
    // The viewing belongs to the company and department of this agent, who needn't be the
    // signed-in user; that user is recorded as `createId` and in the log.
    const [agent] = staff(employeeId, firm);
    if (!agent) throw new Refusal(40040, '带看人不存在');
    const lookId = firm.newId('TL');
    const now = timeText();
    // The object is complete before `unshift` runs, so if the customer or the house is refused,
    // the list stays as it was. `lookSign` arrives as one entry and is stored as a list of one,
    // the form that `takeLookSign` extends.
    viewings(firm).unshift({
      id: lookId.slice(2),
      lookId,
      companyId: agent.companyId,
      customerId: customerOf(customerId, user, firm).myCustomerNo,
      ...named(houseNo, firm),
      employeeId,
      departmentId: agent.departmentId,
      ...companions(staff(keepEmployeeId, firm)),
      lookDate,
      lookSign: JSON.stringify([readJson<SignInEntry>(lookSign)]),
      tradeType: Number(tradeType),
      lookStatus: dictionaryOf(firm).find(({ pid }) => pid === lookStatusDictionary)?.id,
      approvalStatus: approvalStatuses.open,
      createId: user.employeeId,
      createTime: now,
      updateTime: now,
      log: [logOf('发起了带看', user, firm)],
    });
    return lookId;
  },

  takeLookList: ({ params, user, firm }) => {
    const { startTime, endTime, departmentId, keepDepartmentId } = params;
    // Built once per call, which saves searching the customers again for each viewing.
    const customerWords = new Map(customers(firm).map(({ myCustomerNo, words }) => [myCustomerNo, words]));
    const wordsOf = ({ employeeId = '', customerId }: Viewing) =>
      [...staff(employeeId, firm).map(({ name }) => name), customerId, customerWords.get(customerId)].join(' ');
    // Both ends are included and compared as texts. A viewing without a date counts as "", so it
    // fails any start but passes an end. The spread makes copies, which keeps `words` off the
    // stored viewings.
    const rows = asked(params, user, firm)
      .filter(({ lookDate = '' }) => (!startTime || lookDate >= startTime) && (!endTime || lookDate <= endTime))
      .map((one) => ({ ...one, words: wordsOf(one) }));
    const wanted = {
      ...params,
      departmentId: withBelow(departmentId, firm),
      keepDepartmentId: withBelow(keepDepartmentId, firm),
    };
    const found = page(rows, wanted, filters);
    // The search runs on the copies; the page's rows are then fetched again by id, so `detailed`
    // is needed just for those on the page.
    return { ...found, records: found.records.map(({ lookId }) => listed(viewingOf(lookId, firm), firm)) };
  },

  takeLookDetail: ({ params, firm }) => {
    // The log is left out because `takeLookLog` serves it in pages.
    const { log, ...viewing } = viewingOf(params.lookId, firm);
    return { ...viewing, houseDetail: viewing.houseNo ? houseOf(viewing.houseNo, firm) : undefined };
  },

  // `log` is taken out of the changes because here it is the text of one line; among them it would
  // overwrite the viewing's list of lines.
  takeLookEdit: ({ params: { lookId, log, keepEmployeeId, houseNo, ...given }, user, firm }) => {
    // Three cases: undefined leaves the companions alone, `noCompanions` empties both lists, and
    // ids like "a|b" replace the previous ones.
    const company = keepEmployeeId === noCompanions ? [] : staff(keepEmployeeId ?? '', firm);
    const changes = {
      ...given,
      ...(houseNo && named(houseNo, firm)),
      ...(keepEmployeeId !== undefined && companions(company)),
    };
    write(lookId, changes, log ?? '修改了带看信息', user, firm);
  },

  takeLookSign: ({ params: { lookId, ...entry }, user, firm }) => {
    const lookSign = [...readList<SignInEntry>(viewingOf(lookId, firm).lookSign), entry];
    write(lookId, { lookSign: JSON.stringify(lookSign) }, '签到了带看', user, firm);
  },

  takeLookUploadRecord: ({ params: { lookId, src, duration }, user, firm }) => {
    const entry = { uid: firm.newId('MD'), src, duration, employeeId: user.employeeId };
    const lookRecording = [...readList<RecordingEntry>(viewingOf(lookId, firm).lookRecording), entry];
    write(lookId, { lookRecording: JSON.stringify(lookRecording) }, '上传了带看录音', user, firm);
  },

  takeLookAttachemnt: ({
    params: { lookId, ...change },
    user,
    firm,
  }: {
    params: AttachmentChange;
    user: Employee;
    firm: Firm;
  }) => changeAttachment(change, lookId, user, firm),
  // Videos take the same way as other attachments, always as operation 1, an upload.
  takeLookVideo: ({ params: { lookId, id, imageInfo }, user, firm }) =>
    changeAttachment({ operationType: 1, id, videos: imageInfo }, lookId, user, firm),

  takeLookLog: ({ params, firm }) => page(viewingOf(params.lookId, firm).log, params),

  takeLookHouseCount: ({ params, user, firm }) => {
    // One entry per viewing, repeats included: for a user of company a, the viewings [a, a, b]
    // give 3 in total, 2 of the own company and 2 companies.
    const companies = viewingsIn(params.houseNo, firm).map(({ companyId }) => companyId);
    return {
      lookListings: companies.length,
      lookCompany: companies.filter((companyId) => companyId === user.companyId).length,
      companyTakesLook: new Set(companies).size,
    };
  },

  deleteTakeLook: ({ params, firm }) => {
    const all = viewings(firm);
    // An unknown id is refused by `viewingOf` before `splice` runs. That matters, since an index
    // of -1 would remove the last viewing.
    all.splice(all.indexOf(viewingOf(params.lookId, firm)), 1);
  },

  employeeTrack: ({ params, firm }) => trackOf(params, firm),
};
