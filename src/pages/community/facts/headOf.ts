import type { CommunityDetail, CommunityHead } from '@/api/record/community/communityDetail';
import { typedAmount } from '@/api/value/knownAmount';

/** What stands at the head of a community's page, as its editor holds it. */
export const headOf = (community: CommunityDetail): CommunityHead => ({
  residentialQuartersName: community.residentialQuartersName,
  alias: community.alias,
  averagePrice: typedAmount(community.averagePrice),
  buildNum: typedAmount(community.buildNum),
  houseNum: typedAmount(community.houseNum),
  level: community.level,
  customerTag: community.customerTag,
  propertyType: community.propertyType,
});
