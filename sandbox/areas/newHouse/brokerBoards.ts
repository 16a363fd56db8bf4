/*
 * Keeps the saved versions of the talking points that brokers use for a project. A save never
 * overwrites: it puts a whole new version in front, so the first match for a project is its
 * current board and the last match its oldest. Reading, history and saving all depend on that
 * order, which holds within a project but not across the list. Besides the example, every fourth
 * project starts with a single version.
 */
import type { BrokerBoard, BrokerBoardRecord } from '@/api/record/newHouse/brokerBoard';
import type { Operations } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { timeText } from '../../timeText';
import { exampleProject, projects } from '../house/estates';
import { suzhou, wuxi } from '../organization/companies';
import { note } from './newHouseLogs';
import { newHouseOf } from './newHouses';

const texts: BrokerBoard = {
  opener: '您好，我是负责这个楼盘的置业顾问。您之前看过的三房户型本周有特价，方便花两分钟听一下吗？',
  buildingDescription: '项目位于湖东板块，总建面约十二万方，由九幢高层和两幢洋房组成，预计明年年底交付。',
  sellingPoints: '地铁三号线八分钟|得房率约八成|小区自带泳池与会所|两梯两户，户户朝南',
  communicationNotice: '不承诺学区名额|价格以开发商当日公示为准',
};

/** One for each save, the newest first. */
const versions = records((firm) => [
  ...[wuxi, suzhou, suzhou, suzhou].map((companyId, i) => {
    // The example has four versions: the first keeps the plain opener, the next three are marked
    // 第3版, 第2版 and 第1版, at 2, 14, 26 and 38 days ago.
    const opener = i ? `${texts.opener}（第${4 - i}版）` : texts.opener;
    return version(firm, { ...texts, opener }, exampleProject, managerOf(companyId, firm), i * 12 + 2);
  }),
  ...projects.flatMap(({ houseNo }, i) =>
    i % 4 || houseNo === exampleProject ? [] : [version(firm, texts, houseNo, managerOf(suzhou, firm), i)],
  ),
]);

/**
 * Gives an empty id when the company has no employee with that job.
 */
const managerOf = (companyId: string, { employees }: Firm) =>
  employees.find((one) => one.companyId === companyId && one.job === '店长')?.employeeId ?? '';

/**
 * A version starts with its creator as its updater too. Saves leave `daysAgo` at 0 and so are
 * stamped with the present time.
 */
function version(firm: Firm, board: BrokerBoard, newHouseNo: string, createId: string, daysAgo = 0): BrokerBoardRecord {
  const time = timeText(Date.now() - daysAgo * day);
  const id = firm.newId('');
  return { ...board, id, newHouseNo, createId, createTime: time, updateId: createId, updateTime: time };
}

export const brokerBoardOperations: Operations = {
  // An id asks for that exact version, a project number for the newest one. A project without a
  // board gets an empty object, not a refusal.
  brokerCommunication: ({ params, firm }) =>
    versions(firm).find((one) => ('id' in params ? one.id === params.id : one.newHouseNo === params.newHouseNo)) ?? {},
  brokerCommunicationHistory: ({ params, firm }) =>
    page(
      versions(firm).filter(({ newHouseNo }) => newHouseNo === params.newHouseNo),
      params,
    ),
  editBrokerCommunication: ({ params: { newHouseNo, ...board }, user, firm }) => {
    const house = newHouseOf(firm, newHouseNo);
    // Picks the four texts by name, so that nothing else a request carries ends up in the stored
    // version.
    const { opener, buildingDescription, sellingPoints, communicationNotice } = board;
    const sent = { opener, buildingDescription, sellingPoints, communicationNotice };
    const made = version(firm, sent, newHouseNo, user.employeeId);
    // The list runs from new to old, so `findLast` gives the project's first version.
    const known = versions(firm).findLast((one) => one.newHouseNo === newHouseNo);
    // Who began the board stays its creator.
    const begun = known && { createId: known.createId, createTime: known.createTime };
    // `begun` is spread last and replaces creator and creation time only; the updater remains the
    // user who saves now. On a first save it is undefined and changes nothing.
    versions(firm).unshift({ ...made, ...begun });
    note(house, { fieldName: 'brokerCommunication', remarks: '编辑经纪人沟通板块' }, user, firm);
  },
};
