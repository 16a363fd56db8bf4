/*
 * Checks the marketing operations together through a test firm, calling them by name as a user of
 * it would. The first test compares costs added up over plans, units and keywords with the total
 * of the company, the second checks that edits touch only the plans named, and the third follows a
 * new campaign into the lists.
 */
import type { NewCampaign } from '@/api/record/marketing/campaign';
import { testFirm } from '../../testFirm';
import { timeText } from '../../timeText';

const today = timeText().slice(0, 10);
/**
 * Adds whole cents, because fractions would make equal totals differ: 0.29 * 100 is
 * 28.999999999999996 and has to be rounded to 29 first.
 */
const sum = (rows: { cost?: unknown }[]) => rows.reduce((all, { cost }) => all + Math.round(Number(cost) * 100), 0);

test('what plans, units and keywords cost is what the firm has spent, also once they are deleted', async () => {
  const { firm, own } = testFirm();
  const companyId = firm.employees[0]?.companyId ?? '';
  const time = { startTime: timeText(Date.now() - 6 * 86_400_000), endTime: `${today} 23:59:59` };
  // The page must hold all rows, or the sums below would miss some of the cost.
  const all = { ...time, size: 9999 };
  const spent = async () => {
    // The operation takes both times as one text and splits it at the bar.
    const { cost } = await own('getMarketingData', { companyId, hourDate: `${time.startTime}|${time.endTime}` });
    return Math.round(Number(cost) * 100);
  };
  const before = await spent();
  const { records: plans } = await own('planList', all);
  // With nothing spent, the comparisons below would hold without proving anything.
  expect(before).toBeGreaterThan(0);
  expect(sum(plans)).toBe(before);
  expect(sum((await own('unitList', all)).records)).toBe(before);
  expect(sum((await own('keywordList', all)).records)).toBe(before);

  await own('deletePlan', { planIds: plans.slice(0, 5).map(({ planId }) => planId) });
  expect((await own('planList', all)).records).toHaveLength(plans.length - 5);
  // Deleted keywords still count up to the day of their deletion, which is today here, so the
  // total must not move.
  expect(await spent()).toBe(before);
});

test('a change stays with the plans that it names', async () => {
  const { own, neighbour } = testFirm();
  const { records } = await own('planList', { size: 3 });
  const planIds = records.slice(0, 2).map(({ planId }) => planId);
  const slot = '[{"weekDay":1,"startHour":0,"endHour":8}]';
  await own('editPlan', { planIds, schedule: slot, budget: '80' });
  // Only the first plan is named again. The '$' must clear its schedule, and a budget of 0 must be
  // kept as a number, not taken for a missing one.
  await own('editPlan', { planIds: planIds.slice(0, 1), schedule: '$', budget: 0 });

  const [first, second, third] = await Promise.all(records.map(({ planId }) => own('planDetail', { planId })));
  expect([first?.schedule, first?.budget]).toEqual([undefined, 0]);
  // The budget was sent as the text '80' and must come back as a number.
  expect([second?.schedule, second?.budget]).toEqual([slot, 80]);
  expect(third).toMatchObject({ schedule: records[2]?.schedule, budget: records[2]?.budget });
  // A user of another company may not change these plans, even knowing their ids.
  await expect(neighbour('editPlan', { planIds, validStatus: 2 })).rejects.toThrow('推广数据不存在');
});

test('a new campaign shows in every list', async () => {
  const { own } = testFirm();
  const [{ domain = '', accountCampaignNames: accounts = [] } = {}] = await own('getDomainAccount', undefined);
  const [first, second] = accounts;
  const existing = first?.campaignName?.[0] ?? '';
  const [house] = (await own('newHouseList', {})).data;
  // The first account reuses an existing plan, as the `disabled` key tells. The second asks for a
  // new one with a budget for computers, which makes two plans, so the listing lands in three.
  const campaign: NewCampaign = {
    promoDomain: {
      baiduPromo: [
        { domain, account: first?.account ?? '', campaignInfo: { campaignName: existing, disabled: true } },
        {
          domain,
          account: second?.account ?? '',
          campaignInfo: { campaignName: '春季', pcBudget: '80', budget: '60' },
        },
      ],
    },
    promoListings: {
      newHouse: [
        {
          houseNo: house?.newHouseNo ?? '',
          name: house?.residentialQuartersName,
          decorateType: '',
          keywords: [{ keyword: '春季看房', price: '3', mode: 2 }],
          creatives: [
            { title: '{投放地域}春季看房节', description1: '一', description2: '二', showPhone: true, id: 0.5 },
          ],
        },
      ],
    },
    regionTarget: [19059],
    schedule: [],
    oauthConfig: { maxPrice: '2.62', keywordMode: 3 },
  };
  await own('addMarketing', campaign);

  const plans = await own('planList', { fuzzy: '春季' });
  // Sorting by budget puts the plan for phones, with 60, before the one for computers, with 80.
  const [phones, computers] = plans.records.toSorted((one, other) => Number(one.budget) - Number(other.budget));
  expect(plans.total).toBe(2);
  expect(phones).toMatchObject({ campaignName: 'S-春季-M-01', budget: 60, regionTarget: '19059', cost: 0 });
  expect(computers).toMatchObject({ campaignName: 'S-春季-PC-01', budget: 80, equipmentType: 1 });
  const inPlan = { planId: phones?.planId };
  expect((await own('unitList', inPlan)).records).toMatchObject([{ houseId: house?.newHouseNo, maxPrice: '2.62' }]);
  // The keyword's own mode 2 must win over the campaign's mode 3, which would give `phraseType` 1.
  expect((await own('keywordList', inPlan)).records).toMatchObject([
    { keyword: '春季看房', matchType: 2, phraseType: 3 },
  ]);
  // One creative becomes an idea in each of the three plans: the existing one and the two new
  // ones.
  expect((await own('ideaList', { fuzzy: '春季看房节' })).records).toHaveLength(3);
});
