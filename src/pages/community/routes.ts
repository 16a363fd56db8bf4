import type { Amount } from '@/api/record/amount';
import type { BuildingRecord } from '@/api/record/community/building';
import type { CommunityHead } from '@/api/record/community/communityDetail';
import type { RankedKind } from '@/api/record/house/ranking';
import type { OptionItem } from '@/api/record/option';
import { type RouteEntry, screen } from '@/components/ui/screen/route';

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
  screen('HousePrincipal', '楼盘负责人', () => import('./detail/HousePrincipal')),
  screen('CommunityDetail', '小区详情', () => import('./detail/CommunityDetail')),
  screen('RoomLayoutList', '户型列表', () => import('./layout/RoomLayoutList')),
  screen('RoomLayoutDetail', '户型详情', () => import('./layout/RoomLayoutDetail')),
  screen('RoomLayoutSort', '户型排序', () => import('./layout/RoomLayoutSort')),
  screen('EditRoomLayout', '新增/编辑户型', () => import('./layout/edit/EditRoomLayout')),
  screen('AddCommunity', '新增小区', () => import('./facts/AddCommunity')),
  screen('CommunityBasicInfo', '小区基础信息', () => import('./facts/CommunityBasicInfo')),
  screen('CommunityCompletePoint', '小区完善分', () => import('./CommunityCompletePoint')),
  screen('EditCommunityHeaderInfo', '小区头部信息编辑', () => import('./facts/EditCommunityHeaderInfo')),
  screen('SchoolInfo', '学区信息', () => import('./map/SchoolInfo')),
  screen('Surrounding', '周边配套', () => import('./map/Surrounding')),
  screen('RankList', '房源排行榜', () => import('./RankList')),
  screen('CommunityBuildInfo', '小区楼栋信息', () => import('./building/CommunityBuildInfo')),
  screen('AddOrUpdateCommunityBuild', '小区楼栋新增/编辑', () => import('./building/editor/AddOrUpdateCommunityBuild')),
  screen('CommunityPresell', '预售证号', () => import('./presell/CommunityPresell')),
];
