import type { AlbumMedia } from '@/api/record/house/album';
import type { AlbumHouse } from '@/components/record/house/album/useAlbumColumns';
import type { MediaKind } from '@/components/record/house/detail/media/houseMedia';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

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
  {
    path: 'AddSecondHouse',
    title: '新增二手房',
    component: lazyScreen(() => import('./add/AddSecondHouse').then((m) => m.AddSecondHouse)),
  },
  {
    path: 'SecondHouseDetail',
    title: '二手房详情页',
    component: lazyScreen(() => import('./detail/SecondHouseDetail').then((m) => m.SecondHouseDetail)),
  },
  {
    path: 'SettingOfSecondHouse',
    title: '设置及钥匙信息',
    component: lazyScreen(() => import('./edit/SettingOfSecondHouse').then((m) => m.SettingOfSecondHouse)),
  },
  {
    path: 'HouseOfSecondHouse',
    title: '房型信息',
    component: lazyScreen(() => import('./room/HouseOfSecondHouse').then((m) => m.HouseOfSecondHouse)),
  },
  {
    path: 'SalePriceOfSecondHouse',
    title: '出售价格情况',
    component: lazyScreen(() => import('./edit/SalePriceOfSecondHouse').then((m) => m.SalePriceOfSecondHouse)),
  },
  {
    path: 'StatusOfSecondHouse',
    title: '房屋状态',
    component: lazyScreen(() => import('./edit/StatusOfSecondHouse').then((m) => m.StatusOfSecondHouse)),
  },
  {
    path: 'ParkInfoSecondHouse',
    title: '车位信息',
    component: lazyScreen(() => import('./edit/ParkInfoSecondHouse').then((m) => m.ParkInfoSecondHouse)),
  },
  {
    path: 'RentPriceOfSecondHouse',
    title: '出租价格情况',
    component: lazyScreen(() => import('./edit/RentPriceOfSecondHouse').then((m) => m.RentPriceOfSecondHouse)),
  },
  {
    path: 'RentInfoOfSecondHouse',
    title: '租房信息',
    component: lazyScreen(() => import('./edit/RentInfoOfSecondHouse').then((m) => m.RentInfoOfSecondHouse)),
  },
  {
    path: 'CommentInfoOfSecondHouse',
    title: '经纪人点评',
    component: lazyScreen(() => import('./edit/CommentInfoOfSecondHouse').then((m) => m.CommentInfoOfSecondHouse)),
  },
  {
    path: 'OwnerInfoOfSecondHouse',
    title: '房主自荐',
    component: lazyScreen(() => import('./edit/OwnerInfoOfSecondHouse').then((m) => m.OwnerInfoOfSecondHouse)),
  },
  {
    path: 'SecondHouseBelonger',
    title: '二手房归属人',
    component: lazyScreen(() => import('./people/SecondHouseBelonger').then((m) => m.SecondHouseBelonger)),
  },
  {
    path: 'SecondHouseContacts',
    title: '二手房归属人',
    component: lazyScreen(() => import('./people/SecondHouseContacts').then((m) => m.SecondHouseContacts)),
  },
  {
    path: 'HouseAlbumList',
    title: '相册列表',
    component: lazyScreen(() => import('./album/HouseAlbumList').then((m) => m.HouseAlbumList)),
  },
  {
    path: 'HouseAlbumDetail',
    title: '相册详情',
    component: lazyScreen(() => import('./album/HouseAlbumDetail').then((m) => m.HouseAlbumDetail)),
  },
];
