import type { CommunityDetail } from '@/api/record/community/communityDetail';
import type { DetailSection } from '@/components/record/house/detail/HouseDetailPage';
import { SeoConfigSection } from '@/components/record/house/detail/SeoConfigSection';
import { AgentHouseRankSection } from './AgentHouseRankSection';
import { CommunityFacilitySection } from './CommunityFacilitySection';
import { CommunityHeaderInfo } from './CommunityHeaderInfo';
import { CommunityRatingSection } from './CommunityRatingSection';
import { CommunityRecommendSection } from './CommunityRecommendSection';

/** All that a community's page tells, from top to bottom. */
export const communitySections = (residentialQuarterNo: string, community: CommunityDetail): DetailSection[] => [
  {
    key: 'head',
    element: <CommunityHeaderInfo residentialQuarterNo={residentialQuarterNo} community={community} />,
  },
  {
    key: 'facilityInfo',
    tab: '小区设施',
    element: <CommunityFacilitySection residentialQuarterNo={residentialQuarterNo} facilities={community.facilities} />,
  },
  { key: 'agentRank', tab: '经纪人房源榜', element: <AgentHouseRankSection /> },
  { key: 'pointInfo', tab: '小区评分', element: <CommunityRatingSection /> },
  { key: 'recommend', tab: '为您推荐', element: <CommunityRecommendSection /> },
  { key: 'SEOConfig', tab: 'SEO配置', element: <SeoConfigSection houseNo={residentialQuarterNo} /> },
];
