import type { CommunityDetail } from '@/api/record/community/communityDetail';
import type { PopularRank } from '@/api/record/house/ranking';

/**
 * The community's best rank among the popular ones of its city, area or business circle, and the codes that open that
 * ranking. Without a rank: the city's ranking.
 */
export function popularityOf(community: CommunityDetail, { maxRanKing, maxType }: PopularRank = {}) {
  const { cityCode, areaCode, businessCode, cityCodeName } = community;
  if (!maxRanKing || !maxType) return { text: `${cityCodeName ?? ''}人气榜单`, codes: cityCode };
  const codes = {
    city: [cityCode],
    area: [cityCode, areaCode],
    business: [cityCode, areaCode, businessCode],
  };
  return {
    text: `${community[`${maxType}CodeName`] || '未知'}人气榜单第${maxRanKing}名`,
    codes: (codes[maxType] ?? codes.city).join('|'),
  };
}
