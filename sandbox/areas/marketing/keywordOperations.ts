/*
 * Serves the keywords of a firm's campaigns and the search terms that led to them. Reading first
 * collects the units a query allows, then joins each keyword to its unit and plan, so a keyword
 * without such a unit drops out. Costs and clicks are not stored but worked out for the days
 * asked. Edits and deletions pick their rows with `ownBy`.
 */
import type { MatchMode } from '@/api/record/marketing/campaign';
import type { MarketingKeyword, SearchTermRow } from '@/api/record/marketing/keyword';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { pick, randomBy } from '../../pictures/randomBy';
import { campaigns, change, type Keyword, ownBy, type Plan, remove, type Unit } from './campaigns';
import { daysOf, figuresOf, figuresOn } from './figures';
import { figurePage, unitsFor } from './lists';

/**
 * The single mode of the forms is kept as two fields. Modes 2 and 3 share `matchType` 2 and differ
 * only in `phraseType`, so both fields are needed to tell them apart.
 */
export const modePairs: Record<MatchMode, Pick<Keyword, 'matchType' | 'phraseType'>> = {
  1: { matchType: 1, phraseType: 1 },
  2: { matchType: 2, phraseType: 3 },
  3: { matchType: 2, phraseType: 1 },
};

type Place = { unit: Unit; plan: Plan };

export const placed = ({ unit, plan }: Place) => ({
  campaignName: plan.campaignName,
  domain: plan.domain,
  account: plan.account,
  adgroup: { houseId: unit.houseId, areaCode: unit.areaCode, businessCode: unit.businessCode },
});

const toldKeyword = (keyword: Keyword, place: Place, days: string[]): MarketingKeyword => ({
  ...keyword,
  ...figuresOf([keyword], days),
  ...placed(place),
  adgroupName: place.unit.adgroupName,
  schedule: place.plan.schedule,
});

/** What people had typed who saw an advertisement because of the keyword; on some days nobody did. */
function searchTerm(keyword: Keyword, { unit, plan }: Place, date: string): SearchTermRow[] {
  // The seed differs from the one in `figuresOn`, yet depends only on keyword and day, so asking
  // again gives the same term. The draws below share this generator: adding or reordering one
  // changes the ones after it.
  const random = randomBy(`term ${keyword.id} ${date}`);
  const figures = figuresOn(date, keyword);
  // Without impressions nobody can have searched, so such a day gives no row.
  if (!figures.impression || random() < 0.5) return [];
  // The id joins keyword and day: keyword `K1` on 2027-03-05 gives `K120270305`.
  return [
    {
      id: `${keyword.id}${date.replaceAll('-', '')}`,
      queryWord: `${keyword.keyword}${pick(['多少钱一平', '值得买吗', '周边学校', '地铁几号线', '二手房出售', ''], random)}`,
      date,
      ...pick(
        [{ mixWmatchEnum: '-' }, { mixWmatchEnum: '智能匹配', wMatchId: '自动定向', queryStatusName: '未添加' }, {}],
        random,
      ),
      houseId: random() < 0.9 ? unit.houseId : undefined,
      wInfoNameStatus: keyword.keyword,
      campaignName: plan.campaignName,
      ...figures,
    },
  ];
}

export const keywordOperations: Operations = {
  keywordList: ({ params, user, firm }) => {
    const units = unitsFor(params, user, firm);
    const days = daysOf(params.startTime, params.endTime);
    const rows = campaigns(firm).keywords.flatMap((keyword) => {
      const place = units.get(keyword.unitId);
      const isAsked = !params.status || String(keyword.status) === String(params.status);
      return place && isAsked ? [toldKeyword(keyword, place, days)] : [];
    });
    return figurePage(rows, params, { text: { fuzzy: ['keyword'] } });
  },
  searchWords: ({ params, user, firm }) => {
    const units = unitsFor(params, user, firm);
    const days = daysOf(params.startTime, params.endTime);
    const rows = campaigns(firm).keywords.flatMap((keyword) => {
      const place = units.get(keyword.unitId);
      const isAsked = !params.status || String(keyword.status) === String(params.status);
      return place && isAsked ? days.flatMap((date) => searchTerm(keyword, place, date)) : [];
    });
    // The fixed sort comes after the spread, so it wins over one in the query: newest days first.
    return page(rows, { ...params, sort: 'date:desc' }, { text: { fuzzy: ['queryWord'] } });
  },
  keywordDetail: ({ params, user, firm }) => {
    const keyword = campaigns(firm).keywords.find(({ id }) => id === params.id);
    const place = keyword && unitsFor({ unitId: keyword.unitId }, user, firm).get(keyword.unitId);
    if (!place) throw new Refusal(40040, '关键词不存在或已删除');
    // Without times `daysOf` gives just today, so the figures here cover one day.
    return toldKeyword(keyword, place, daysOf());
  },
  // `keywordMode` is taken out of the changes, because a keyword stores the pair instead: mode 2
  // becomes `matchType` 2 and `phraseType` 3. Without a mode the spread adds nothing and the old
  // pair stays.
  editKeyword: ({ params: { ids, keywordMode, ...changes }, user, firm }) =>
    change(ownBy(campaigns(firm).keywords, 'id', ids, user), {
      ...changes,
      ...(keywordMode && modePairs[keywordMode]),
    }),
  deleteKeyword: ({ params, user, firm }) =>
    remove(campaigns(firm), { keywords: ownBy(campaigns(firm).keywords, 'id', params.ids, user) }),
};
