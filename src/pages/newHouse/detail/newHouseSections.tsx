/*
 * Builds the ordered list of sections for a project's page out of one page object.
 * `newHouseSections` puts the breadcrumb first and the updater and creator cards last. Between
 * them it spreads what `withTabs` returns, giving each of those entries the title stored under its
 * key in `newHouseTabs`. The three outer sections have no tab. No state is held here, so a call
 * builds the elements afresh from the data it is given.
 */
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import type { CommunityBuildings } from '@/components/record/house/building/roomNames';
import type { DetailSection } from '@/components/record/house/detail/HouseDetailPage';
import { SeoConfigSection } from '@/components/record/house/detail/SeoConfigSection';
import { SurroundingSection } from '@/components/record/house/detail/SurroundingSection';
import type { LoadedRecord } from '@/components/record/useRecord';
import { BuildingPictureSection } from '@/pages/community/building/BuildingPictureSection';
import { BuildingSection } from '@/pages/community/building/BuildingSection';
import { RecordPriceSection } from '@/pages/community/building/RecordPriceSection';
import { PresellSection } from '@/pages/community/detail/PresellSection';
import { RoomLayoutSection } from '@/pages/community/detail/RoomLayoutSection';
import { DynamicInfoSection } from '../section/DynamicInfoSection';
import { ECommerceSection } from '../section/ECommerceSection';
import { OpeningTimelineSection } from '../section/OpeningTimelineSection';
import { RecentDealSection } from '../section/RecentDealSection';
import { SpecialOfferSection } from '../section/SpecialOfferSection';
import { SwotSection } from '../section/SwotSection';
import { CurrentCommunitySection } from './CurrentCommunitySection';
import { EmployeeInfoCard } from './EmployeeInfoCard';
import { NewHouseBasicCard } from './NewHouseBasicCard';
import { NewHousePriceCard } from './NewHousePriceCard';
import { RegionBreadcrumb } from './RegionBreadcrumb';
import { ViewingStatsSection } from './ViewingStatsSection';

/** The page's tabs in their order, which isn't the order of the sections. */
export const newHouseTabs = {
  basicInfo: '基础信息',
  priceTrend: '价格走势',
  timeLine: '时间轴',
  takeLook: '带看信息',
  contacts: '电商信息',
  swot: '优劣势',
  blockInfo: '楼栋信息',
  recordPrice: '备案价',
  blockPhoto: '楼栋图信息',
  specialOffer: '特价房',
  recentlyDeal: '最近成交',
  roomInfo: '户型信息',
  presell: '预售证号',
  dynamicInfo: '动态信息',
  surrounding: '周边配套',
  communityInfo: '小区信息',
  SEOConfig: 'SEO配置',
};

/**
 * Limits `key` to the keys of `newHouseTabs`, so the title lookup can't miss and a section with an
 * unknown key fails to compile. The reverse isn't checked: a title added without a section still
 * compiles. `tab` is left out because it is filled in afterwards.
 */
type Section = Omit<DetailSection, 'tab' | 'key'> & { key: keyof typeof newHouseTabs };

/**
 * The project must be loaded before the list is built, while its community and buildings may still
 * be absent.
 */
interface NewHousePage {
  /**
   * Passed on as `newHouseNo`, `id` or `houseNo`, depending on the section that receives it.
   */
  newHouseNo: string;
  house: NewHouseDetail;
  /** The community of the project, which holds the facts that don't change with the sale. */
  community?: CommunityDetail;
  /**
   * The building section gets the whole record, its loading state included. The special offers,
   * recent deals and presell sections get just its data or the buildings in it, which can be
   * undefined.
   */
  built: LoadedRecord<CommunityBuildings>;
}

/** All that a project's page tells, from top to bottom. */
export const newHouseSections = (page: NewHousePage): DetailSection[] => [
  { key: 'region', element: <RegionBreadcrumb house={page.house} /> },
  ...withTabs(page).map((section) => ({ ...section, tab: newHouseTabs[section.key] })),
  {
    key: 'updater',
    element: <EmployeeInfoCard title="更新人" info={page.house.updateIdInfo} time={page.house.updateTime} />,
  },
  {
    key: 'creator',
    element: <EmployeeInfoCard title="创建人" info={page.house.createIdInfo} time={page.house.createTime} />,
  },
];

/** Shown on sections that belong to the community and can't be edited here. */
const changedThere = '修改请至小区';

/**
 * The order of this array is the order down the page. It departs from the tabs: after `swot` come
 * `dynamicInfo` and `roomInfo` here, but `blockInfo` there. The default `{}` lets the fields of a
 * missing community be read as undefined instead of throwing.
 */
function withTabs({ newHouseNo, house, community = {}, built }: NewHousePage): Section[] {
  // Taken from the community and not from the project, so the sections below have no number until
  // a community is given. Most accept that and are built regardless. `blockPhoto` needs the
  // number: without it the entry and its tab stay in the list, but there is no picture section in
  // it.
  const { residentialQuarterNo } = community;
  return [
    { key: 'basicInfo', element: <NewHouseBasicCard newHouseNo={newHouseNo} house={house} community={community} /> },
    { key: 'priceTrend', element: <NewHousePriceCard facilities={community.facilities} /> },
    { key: 'timeLine', element: <OpeningTimelineSection house={house} /> },
    { key: 'takeLook', element: <ViewingStatsSection /> },
    { key: 'contacts', element: <ECommerceSection house={house} /> },
    { key: 'swot', element: <SwotSection house={house} /> },
    { key: 'dynamicInfo', element: <DynamicInfoSection house={house} /> },
    {
      key: 'roomInfo',
      element: <RoomLayoutSection disabled residentialQuarterNo={residentialQuarterNo} price={house.averagePrice} />,
    },
    {
      key: 'blockInfo',
      element: <BuildingSection tips={changedThere} residentialQuarterNo={residentialQuarterNo} built={built} />,
    },
    {
      key: 'blockPhoto',
      element: residentialQuarterNo && (
        <BuildingPictureSection residentialQuarterNo={residentialQuarterNo} info={community.buildingPicInfo} />
      ),
    },
    { key: 'recordPrice', element: <RecordPriceSection /> },
    {
      key: 'specialOffer',
      element: <SpecialOfferSection id={newHouseNo} rId={residentialQuarterNo} community={built.data} />,
    },
    {
      key: 'recentlyDeal',
      element: <RecentDealSection id={newHouseNo} rId={residentialQuarterNo} community={built.data} />,
    },
    {
      key: 'presell',
      element: (
        <PresellSection hiddenContent tips={changedThere} detailInfo={community} builds={built.data?.buildings} />
      ),
    },
    {
      key: 'surrounding',
      element: (
        <SurroundingSection
          residentialQuarterNo={residentialQuarterNo}
          aroundDeviceInfo={community.aroundDeviceInfo}
          house={house}
        />
      ),
    },
    { key: 'communityInfo', element: <CurrentCommunitySection community={community} /> },
    { key: 'SEOConfig', element: <SeoConfigSection houseNo={newHouseNo} /> },
  ];
}
