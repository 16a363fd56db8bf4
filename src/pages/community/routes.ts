import type { Amount } from '@/api/record/amount';
import type { BuildingRecord } from '@/api/record/community/building';
import type { CommunityHead } from '@/api/record/community/communityDetail';
import type { RankedKind } from '@/api/record/house/ranking';
import type { OptionItem } from '@/api/record/option';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

interface CommunityPlace {
  residentialQuarterNo: string;
  /** Missing when nobody has found the community on the map yet. */
  longitude?: Amount;
  latitude?: Amount;
}

interface Layouts {
  /** Layouts can't be changed, as on the pages of new houses. */
  disabled?: boolean;
  /** The community's price for a square metre, in yuan: layouts without a price are estimated by it. */
  price?: Amount;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CommunityDetail: { id: string };
      AddCommunity: undefined;
      CommunityCompletePoint: { residentialQuarterNo: string };
      EditCommunityHeaderInfo: CommunityHead & { residentialQuarterNo: string };
      CommunityBasicInfo: { residentialQuarterNo: string };
      /** `id` is the layout's number. */
      RoomLayoutDetail: Layouts & { id: string };
      RoomLayoutList: Layouts & { residentialQuarterNo: string };
      RoomLayoutSort: { residentialQuarterNo: string };
      EditRoomLayout: { residentialQuarterNo?: string; id?: string };
      CommunityBuildInfo: { residentialQuarterNo: string; disabled?: boolean };
      /** Edits `building`, or adds one. */
      AddOrUpdateCommunityBuild: { residentialQuarterNo: string; building?: BuildingRecord };
      CommunityPresell: {
        residentialQuarterNo: string;
        disabled?: boolean;
        /** The community's buildings to choose from, and what to show for each by its stored name. */
        buildingInfo?: { options: OptionItem[]; translate: Record<string, string | undefined> };
      };
      SchoolInfo: CommunityPlace;
      Surrounding: CommunityPlace & { residentialQuartersName?: string };
      /** `codes` are those of a city, an area and a business circle joined by "|". */
      RankList: { houseType: RankedKind; codes?: string };
      /** A community (1) or a new house (2). */
      HousePrincipal: { id: string; type: 1 | 2 };
    }
  }
}

export const communityRoutes: RouteEntry[] = [
  {
    path: 'HousePrincipal',
    title: '楼盘负责人',
    component: lazyScreen(() => import('./detail/HousePrincipal').then((m) => m.HousePrincipal)),
  },
  {
    path: 'CommunityDetail',
    title: '小区详情',
    component: lazyScreen(() => import('./detail/CommunityDetail').then((m) => m.CommunityDetail)),
  },
  {
    path: 'RoomLayoutList',
    title: '户型列表',
    component: lazyScreen(() => import('./layout/RoomLayoutList').then((m) => m.RoomLayoutList)),
  },
  {
    path: 'RoomLayoutDetail',
    title: '户型详情',
    component: lazyScreen(() => import('./layout/RoomLayoutDetail').then((m) => m.RoomLayoutDetail)),
  },
  {
    path: 'RoomLayoutSort',
    title: '户型排序',
    component: lazyScreen(() => import('./layout/RoomLayoutSort').then((m) => m.RoomLayoutSort)),
  },
  {
    path: 'EditRoomLayout',
    title: '新增/编辑户型',
    component: lazyScreen(() => import('./layout/edit/EditRoomLayout').then((m) => m.EditRoomLayout)),
  },
  {
    path: 'AddCommunity',
    title: '新增小区',
    component: lazyScreen(() => import('./facts/AddCommunity').then((m) => m.AddCommunity)),
  },
  {
    path: 'CommunityBasicInfo',
    title: '小区基础信息',
    component: lazyScreen(() => import('./facts/CommunityBasicInfo').then((m) => m.CommunityBasicInfo)),
  },
  {
    path: 'CommunityCompletePoint',
    title: '小区完善分',
    component: lazyScreen(() => import('./CommunityCompletePoint').then((m) => m.CommunityCompletePoint)),
  },
  {
    path: 'EditCommunityHeaderInfo',
    title: '小区头部信息编辑',
    component: lazyScreen(() => import('./facts/EditCommunityHeaderInfo').then((m) => m.EditCommunityHeaderInfo)),
  },
  {
    path: 'SchoolInfo',
    title: '学区信息',
    component: lazyScreen(() => import('./map/SchoolInfo').then((m) => m.SchoolInfo)),
  },
  {
    path: 'Surrounding',
    title: '周边配套',
    component: lazyScreen(() => import('./map/Surrounding').then((m) => m.Surrounding)),
  },
  {
    path: 'RankList',
    title: '房源排行榜',
    component: lazyScreen(() => import('./RankList').then((m) => m.RankList)),
  },
  {
    path: 'CommunityBuildInfo',
    title: '小区楼栋信息',
    component: lazyScreen(() => import('./building/CommunityBuildInfo').then((m) => m.CommunityBuildInfo)),
  },
  {
    path: 'AddOrUpdateCommunityBuild',
    title: '小区楼栋新增/编辑',
    component: lazyScreen(() =>
      import('./building/editor/AddOrUpdateCommunityBuild').then((m) => m.AddOrUpdateCommunityBuild),
    ),
  },
  {
    path: 'CommunityPresell',
    title: '预售证号',
    component: lazyScreen(() => import('./presell/CommunityPresell').then((m) => m.CommunityPresell)),
  },
];
