/*
 * Assembles a community's page as a list of keyed sections, each with a ready element and, where
 * it can be jumped to, a tab label. The caller loads the data and passes it in; this code only
 * hands each section the part it needs. A section's place on the page is its place in the returned
 * list, while the tab order is a separate list of keys. The two are joined by key, so a section
 * that gains, loses or renames a tab must change in both.
 */
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import type { PopularRank } from '@/api/record/house/ranking';
import type { Names } from '@/api/record/names';
import type { CommunityBuildings } from '@/components/record/house/building/roomNames';
import type { DetailSection } from '@/components/record/house/detail/HouseDetailPage';
import { SeoConfigSection } from '@/components/record/house/detail/SeoConfigSection';
import { SurroundingSection } from '@/components/record/house/detail/SurroundingSection';
import type { LoadedRecord } from '@/components/record/useRecord';
import { BuildingPictureSection } from '../building/BuildingPictureSection';
import { BuildingSection } from '../building/BuildingSection';
import { RecordPriceSection } from '../building/RecordPriceSection';
import { BasicInfoSection } from '../section/BasicInfoSection';
import { CommunityPriceCard } from '../section/CommunityPriceCard';
import { CommunityStatsCard } from '../section/CommunityStatsCard';
import { CommunityVideoSection } from '../section/CommunityVideoSection';
import { CustomerAcquisitionSection } from '../section/CustomerAcquisitionSection';
import { ExplainVideoSection } from '../section/ExplainVideoSection';
import { PopularityRankBar } from '../section/PopularityRankBar';
import { PriceTrendSection } from '../section/PriceTrendSection';
import { SchoolSection } from '../section/SchoolSection';
import { AgentHouseRankSection } from './AgentHouseRankSection';
import { CommentSection } from './CommentSection';
import { CommunityFacilitySection } from './CommunityFacilitySection';
import { CommunityHeaderInfo } from './CommunityHeaderInfo';
import { CommunityRatingSection } from './CommunityRatingSection';
import { CommunityRecommendSection } from './CommunityRecommendSection';
import { PresellSection } from './PresellSection';
import { RoomLayoutSection } from './RoomLayoutSection';

/**
 * What the caller must have at hand before it can build the list. The community itself is
 * required, so the list can be built once that record is loaded, while buildings and rank may
 * still be on their way.
 */
interface CommunityPage {
  /**
   * Identifies the community to the sections that load, edit or open something for it; the
   * comments take it as their houseId and the SEO section as its houseNo.
   */
  residentialQuarterNo: string;
  /**
   * Some sections get the whole record and others a single field, such as averagePrice, which the
   * room layouts take as the price for a square metre. For the comments, city and area code are
   * joined by "|": "1" and "2" give "1|2", and a missing area code gives "1|" with the separator
   * kept.
   */
  community: CommunityDetail;
  /**
   * Goes to the section with the explaining videos alone.
   */
  names: Names;
  /**
   * The building section gets the whole loading record. Statistics and presale certificates get
   * just its buildings, which are undefined until the data is there, so both must cope without
   * them.
   */
  built: LoadedRecord<CommunityBuildings>;
  /**
   * Undefined as long as no rank is known; the popularity bar is in the list even then.
   */
  rank?: PopularRank;
}

/** The order of the tabs, which differs a little from that of the sections. */
export const communityTabs = [
  'basicInfo',
  'videoInfo',
  'surrounding',
  'presell',
  'roomInfo',
  'comment',
  'explainInfo',
  'blockInfo',
  'recordPrice',
  'blockPhoto',
  'facilityInfo',
  'agentRank',
  'pointInfo',
  'recommend',
  'SEOConfig',
];

/** All that a community's page tells, from top to bottom. */
export const communitySections = ({
  residentialQuarterNo,
  community,
  names,
  built,
  rank,
}: CommunityPage): DetailSection[] => [
  {
    key: 'head',
    element: <CommunityHeaderInfo residentialQuarterNo={residentialQuarterNo} community={community} />,
  },
  { key: 'price', element: <CommunityPriceCard community={community} /> },
  {
    key: 'popularity',
    element: <PopularityRankBar community={community} rank={rank} />,
  },
  { key: 'stats', element: <CommunityStatsCard builds={built.data?.buildings} /> },
  { key: 'acquisition', element: <CustomerAcquisitionSection /> },
  { key: 'priceTrend', element: <PriceTrendSection /> },
  {
    key: 'basicInfo',
    tab: '基础信息',
    element: <BasicInfoSection residentialQuarterNo={residentialQuarterNo} community={community} />,
  },
  {
    key: 'videoInfo',
    tab: '小区视频',
    element: <CommunityVideoSection residentialQuarterNo={residentialQuarterNo} videoInfo={community.videoInfo} />,
  },
  {
    key: 'school',
    element: <SchoolSection residentialQuarterNo={residentialQuarterNo} community={community} />,
  },
  {
    key: 'surrounding',
    tab: '周边配套',
    element: (
      <SurroundingSection
        residentialQuarterNo={residentialQuarterNo}
        aroundDeviceInfo={community.aroundDeviceInfo}
        house={community}
      />
    ),
  },
  {
    key: 'presell',
    tab: '预售证号',
    element: <PresellSection detailInfo={community} builds={built.data?.buildings} />,
  },
  {
    key: 'roomInfo',
    tab: '户型信息',
    element: <RoomLayoutSection residentialQuarterNo={residentialQuarterNo} price={community.averagePrice} />,
  },
  {
    key: 'comment',
    tab: '评论',
    element: (
      <CommentSection houseId={residentialQuarterNo} cityCode={[community.cityCode, community.areaCode].join('|')} />
    ),
  },
  {
    key: 'explainInfo',
    tab: '小区解读',
    element: (
      <ExplainVideoSection
        residentialQuarterNo={residentialQuarterNo}
        explainInfo={community.explainInfo}
        names={names}
      />
    ),
  },
  {
    key: 'blockPhoto',
    tab: '楼栋图信息',
    element: <BuildingPictureSection residentialQuarterNo={residentialQuarterNo} info={community.buildingPicInfo} />,
  },
  {
    key: 'blockInfo',
    tab: '楼栋信息',
    element: <BuildingSection residentialQuarterNo={residentialQuarterNo} built={built} />,
  },
  { key: 'recordPrice', tab: '备案价', element: <RecordPriceSection /> },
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
