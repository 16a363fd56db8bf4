/*
 * Checks the rules that turn the wizard's form into a campaign: the conversion itself, the problem
 * reported for a step, the regions derived from houses and the first keywords of a house. Small
 * builders start from a form that passes the tested steps, so each case spells out only what it
 * changes.
 */
import { houseKeywordNames } from './keyword/houseKeywordNames';
import { emptyForm, type MarketingForm, type PromoAccount, type PromoHouse, regionsOfHouses } from './marketingForm';
import { newCampaign } from './newCampaign';
import { stepProblem } from './stepProblem';

const [domain, account] = ['www.fang.example', '苏州01'];
const house: PromoHouse = { houseNo: 'BNH1', type: 'newhouse', name: '湖景苑' };
const plan = (pcBudget = '', budget = '', campaignName = '国庆') => ({ campaignName, pcBudget, budget });
/**
 * Each key in `part` replaces the whole value of the base form, so `houses: []` really leaves no
 * house.
 */
const filled = (part: Partial<MarketingForm>): MarketingForm => ({
  ...emptyForm(),
  baiduPromo: [{ domain, account }],
  houses: [house],
  citys: [{ city: '苏州', cityCode: 19059 }],
  ...part,
});
const withPlans = (...campaignInfo: PromoAccount['campaignInfo'] & object) =>
  filled({ baiduPromo: [{ domain, account, campaignInfo }] });

test('a campaign names each plan of an account by itself, and leaves out whatever is empty or off', () => {
  // `as const` keeps `disabled` as the literal true, which the type of an existing plan asks for.
  const existing = { campaignName: 'S-园区-M-01', disabled: true } as const;
  // Hours 9 and 8 are out of order on purpose: they must become one span from 8 to 10, as the end
  // hour is exclusive. Day 2 has no hours and must yield no entry.
  const form = filled({
    baiduPromo: [
      { domain, account, shareDomain: 'share.fang.example', campaignInfo: [plan('50'), existing] },
      { domain, account: '苏州02', campaignInfo: [] },
    ],
    sougouPromo: [],
    houses: [
      { ...house, decorateTypeName: '精装、毛坯', keywords: [], creatives: [] },
      { ...house, houseNo: 'RD1', type: 'second', alias: '湖景|景苑', keywords: [{ keyword: '湖景' }] },
    ],
    schedule: { 1: [9, 8], 2: [] },
  });
  // The strict comparison also fails on keys that are present but undefined, so an omitted `alias`
  // or `campaignInfo` must be truly absent.
  expect(newCampaign(form)).toStrictEqual({
    promoDomain: {
      baiduPromo: [
        { domain, account, campaignInfo: { campaignName: '国庆', pcBudget: '50', budget: '' } },
        { domain, account, campaignInfo: existing },
        { domain, account: '苏州02' },
      ],
    },
    promoListings: {
      newHouse: [{ houseNo: 'BNH1', name: '湖景苑', decorateType: '精装,毛坯' }],
      secondHouse: [
        { houseNo: 'RD1', name: '湖景苑', alias: '湖景|景苑', decorateType: '', keywords: [{ keyword: '湖景' }] },
      ],
    },
    regionTarget: [19059],
    schedule: [{ weekDay: 1, startHour: 8, endHour: 10 }],
    oauthConfig: { maxPrice: '2.62', autoExtension: true, isMiniProgram: true, keywordMode: 3 },
  });
});

// A budget of exactly 50 passes, while 49.5 is too low and 0500 is no valid number. A name of one
// blank counts as empty, each plan reports its own problem, and an existing plan needs no budgets.
test.each([
  [1, emptyForm(), '请至少选择一个推广账号'],
  [2, filled({ houses: [] }), '请选择至少一套推广房源'],
  [3, filled({}), ''],
  [3, filled({ citys: [], unitPrice: '' }), '请选择推广地域、请输入单元出价'],
  [3, filled({ unitPrice: '1.234' }), '请输入合法的单元出价'],
  [3, withPlans(plan('50', '50.5'), { campaignName: 'S-园区', disabled: true }), ''],
  [3, withPlans(plan('', '', ''), plan('', '', ' ')), '计划名不得为空、计划名不得为空'],
  [3, withPlans(plan('49.5', '0500')), 'pc预算不得低于50、请输入合法的移动预算'],
  [4, filled({}), ''],
])('step %i of %j', (step, form, problem) => expect(stepProblem(step, form)).toBe(problem));

test('houses bring the regions of their cities, each once', () => {
  // Local codes occur as numbers and as strings, and 江苏 has none itself, so the match has to
  // compare numbers and look into the children.
  const regions = [
    { city: '上海', cityCode: 2000, localCityCode: 310100 },
    { city: '江苏', cityCode: 19000, children: [{ city: '苏州', cityCode: 19059, localCityCode: '320500' }] },
  ];
  // The result follows the order of the houses: 苏州 comes first and only once, 330100 has no
  // region, and the house without a code is skipped.
  const houses = ['320500', '330100', '310100', '320500', undefined].map((cityCode) => ({ ...house, cityCode }));
  expect(regionsOfHouses(houses, regions)).toEqual([
    { city: '苏州', cityCode: 19059 },
    { city: '上海', cityCode: 2000 },
  ]);
});

// "Park One" adds nothing, because its cleaned form ParkOne is already there; 湖·境 brings both its
// own spelling and 湖境.
test.each([
  ['Park-One', 'P1|Park One', ['Park-One', 'ParkOne', 'P1']],
  ['湖景苑', undefined, ['湖景苑']],
  ['湖景苑（二期）', '湖景苑二期|湖·境', ['湖景苑（二期）', '湖景苑二期', '湖·境', '湖境']],
])('%s, also called %s, is searched by %j', (name, alias, names) =>
  expect(houseKeywordNames({ name, alias })).toEqual(names),
);
