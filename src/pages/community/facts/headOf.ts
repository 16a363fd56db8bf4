import type { CommunityDetail, CommunityHead } from '@/api/record/community/communityDetail';
import { typed } from './card/FactsCard';

/** What stands at the head of a community's page, as its editor holds it. */
export const headOf = (community: CommunityDetail): CommunityHead => ({
  residentialQuartersName: community.residentialQuartersName,
  alias: community.alias,
  averagePrice: typed(community.averagePrice),
  buildNum: typed(community.buildNum),
  houseNum: typed(community.houseNum),
  level: community.level,
  customerTag: community.customerTag,
  propertyType: community.propertyType,
});
