import type { AlbumMedia } from '@/api/record/house/album';
import type { AlbumHouse } from '@/components/record/house/album/useAlbumColumns';
import type { MediaKind } from '@/components/record/house/detail/media/houseMedia';
import { type RouteEntry, screen } from '@/components/ui/screen/route';

/** The listing or the community that an album belongs to. */
export interface AlbumOwner extends AlbumHouse {
  /** The album can only be looked at, as on the page of a new house. */
  disabled?: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddSecondHouse: undefined;
      // `id` is the number of the listing.
      SecondHouseDetail: { id: string };
      SettingOfSecondHouse: { id: string };
      HouseOfSecondHouse: { id: string };
      SalePriceOfSecondHouse: { id: string };
      StatusOfSecondHouse: { id: string };
      ParkInfoSecondHouse: { id: string };
      RentPriceOfSecondHouse: { id: string };
      RentInfoOfSecondHouse: { id: string };
      CommentInfoOfSecondHouse: { id: string };
      OwnerInfoOfSecondHouse: { id: string };
      SecondHouseBelonger: { id: string };
      SecondHouseContacts: { id: string };

      HouseAlbumList: AlbumOwner & { type?: MediaKind };
      /** One photo or video, in the category `activeKey`. */
      HouseAlbumDetail: AlbumOwner &
        AlbumMedia & {
          type: MediaKind;
          activeKey: string;
          /** This photo is the cover of its house. */
          isHome: boolean;
          /** Whether the user may delete and move it (`isEdit`), and save a copy (`isDownLoad`). */
          isEdit: boolean;
          isDownLoad: boolean;
        };
    }
  }
}

export const secondHouseRoutes: RouteEntry[] = [
  screen('AddSecondHouse', '新增二手房', () => import('./add/AddSecondHouse')),
  screen('SecondHouseDetail', '二手房详情页', () => import('./detail/SecondHouseDetail')),
  screen('SettingOfSecondHouse', '设置及钥匙信息', () => import('./edit/SettingOfSecondHouse')),
  screen('HouseOfSecondHouse', '房型信息', () => import('./room/HouseOfSecondHouse')),
  screen('SalePriceOfSecondHouse', '出售价格情况', () => import('./edit/SalePriceOfSecondHouse')),
  screen('StatusOfSecondHouse', '房屋状态', () => import('./edit/StatusOfSecondHouse')),
  screen('ParkInfoSecondHouse', '车位信息', () => import('./edit/ParkInfoSecondHouse')),
  screen('RentPriceOfSecondHouse', '出租价格情况', () => import('./edit/RentPriceOfSecondHouse')),
  screen('RentInfoOfSecondHouse', '租房信息', () => import('./edit/RentInfoOfSecondHouse')),
  screen('CommentInfoOfSecondHouse', '经纪人点评', () => import('./edit/CommentInfoOfSecondHouse')),
  screen('OwnerInfoOfSecondHouse', '房主自荐', () => import('./edit/OwnerInfoOfSecondHouse')),
  screen('SecondHouseBelonger', '二手房归属人', () => import('./people/SecondHouseBelonger')),
  screen('SecondHouseContacts', '二手房归属人', () => import('./people/SecondHouseContacts')),
  screen('HouseAlbumList', '相册列表', () => import('./album/HouseAlbumList')),
  screen('HouseAlbumDetail', '相册详情', () => import('./album/HouseAlbumDetail')),
];
