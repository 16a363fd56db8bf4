/*
 * Keeps the promotional activities of each firm's projects and answers the requests to list, edit,
 * pause and page through them. The list is built from the firm's projects and customers, with
 * draws seeded by project number. Edits change the found objects in place, so they depend on
 * `activities(firm)` handing out the same objects again. Both kinds of change then write a row to
 * the project's log through `note`.
 */
import { activityTypes, type NewHouseActivity } from '@/api/record/newHouse/activity';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { customers } from '../customer/customers';
import { exampleProject, projects } from '../house/estates';
import { note } from './newHouseLogs';
import { newHouseOf } from './newHouses';

interface Activity extends NewHouseActivity {
  newHouseNo: string;
  /** Who signed up. */
  applicants: string[];
}

/**
 * The order matters: other projects take entries from the front, and the entry at index 2 is the
 * one built without dates or image. `applicants` is a head count here and becomes a list of
 * customer numbers below.
 */
const first: (Partial<NewHouseActivity> & { applicants: number })[] = [
  {
    activityName: '金秋看房团：班车接送，看三盘送家电大礼包，到场即可参加抽奖',
    activityType: activityTypes[1],
    activityTotalQuota: 30,
    activityAmount: 200,
    applicants: 17,
  },
  { activityName: '开盘当天抢九八折', activityType: activityTypes[0], activityTotalQuota: 0, applicants: 2 },
  { activityName: '降价第一时间通知我', activityType: activityTypes[5], isPause: 1, applicants: 0 },
];

/** Activities are made on the platform's own pages. Visitors of the firm's sites, some of them customers, sign up. */
const activities = records((firm) => {
  const visitors = customers(firm).map(({ myCustomerNo }) => myCustomerNo);
  return projects.flatMap(({ houseNo }, i) => {
    const random = randomBy(`activities ${houseNo}`);
    // The example gets all three entries. Any other project gets none, one or two, so the paused
    // entry shows up only on the example.
    const shown = houseNo === exampleProject ? first : first.slice(0, Math.floor(random() * 3));
    return shown.map(({ applicants, ...facts }, n): Activity => {
      // Picks where a run of neighbouring visitors begins. With 50 visitors, 17 applicants and a
      // draw of 0.5 it starts at floor(0.5 × 33) = 16 and covers 16 to 32. `Math.max` keeps the
      // start at 0 when there are too few visitors, and the slice then just comes out shorter.
      const from = Math.floor(random() * Math.max(1, visitors.length - applicants));
      const isDated = n !== 2;
      // `facts` is spread after `isPause: 0`, so an entry can start out paused. Ids leave one
      // digit for `n`: project 3 with entry 1 gives 950031.
      return {
        id: String(950_000 + i * 10 + n),
        activityNo: `HD17000000${String(i).padStart(4, '0')}${n}`,
        childId: String(n + 1),
        newHouseNo: houseNo,
        activityImage: n === 2 ? undefined : `oss://house/activity-${i}-${n}.webp`,
        activeStartTime: isDated ? timeText(firm.openedAt - 5 * day) : undefined,
        activeEndTime: isDated ? timeText(firm.openedAt + 25 * day) : undefined,
        isPause: 0,
        ...facts,
        applicants: visitors.slice(from, from + applicants),
      };
    });
  });
});

function activityOf(firm: Firm, { newHouseNo, activityNo }: Pick<Activity, 'newHouseNo' | 'activityNo'>): Activity {
  const found = activities(firm).find((one) => one.newHouseNo === newHouseNo && one.activityNo === activityNo);
  if (!found) throw new Refusal(40040, '活动不存在或已删除');
  return found;
}

export const activityOperations: Operations = {
  // Swaps the full list of applicants for its length and the first five ids, so 17 applicants give
  // a count of 17 and five images.
  activityList: ({ params, firm }) =>
    activities(firm)
      .filter(({ newHouseNo }) => newHouseNo === params.newHouseNo)
      .map(({ applicants, ...activity }) => ({
        ...activity,
        applicantNumber: applicants.length,
        applicantsImages: applicants.slice(0, 5).map((applicantId) => ({ applicantId })),
      })),
  // The four identifiers are taken out of `facts`, so an edit can't renumber an activity or move
  // it to another project.
  editActivity: ({ params: { newHouseNo, activityNo, childId, id, ...facts }, user, firm }) => {
    const activity = activityOf(firm, { newHouseNo, activityNo });
    // Amount and quota arrive as form text: '200' becomes 200, while an empty text, 0 or no number
    // at all becomes undefined.
    Object.assign(activity, {
      ...facts,
      activityAmount: Number(facts.activityAmount) || undefined,
      activityTotalQuota: Number(facts.activityTotalQuota) || undefined,
    });
    // Read after the assignment, so the log carries the new name.
    const remarks = `编辑活动：${activity.activityName}`;
    note(newHouseOf(firm, newHouseNo), { fieldName: 'activity', remarks }, user, firm);
  },
  toggleActivityStatus: ({ params: { newHouseNo, activityNo, isPause }, user, firm }) => {
    const activity = activityOf(firm, { newHouseNo, activityNo });
    activity.isPause = isPause;
    const remarks = `${isPause ? '暂停' : '启用'}活动：${activity.activityName}`;
    note(newHouseOf(firm, newHouseNo), { fieldName: 'activity', remarks }, user, firm);
  },
  activityApplicants: ({ params, firm }) =>
    page(
      activityOf(firm, params).applicants.map((applicantId) => ({ id: applicantId, applicantId })),
      params,
    ),
};
