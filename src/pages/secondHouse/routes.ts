import type { AlbumMedia } from '@/api/record/house/album';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

type MediaKind = 'photo' | 'video';

/** Whose album it is. */
interface AlbumOwner {
  secondHouseNo?: string;
  residentialQuarterNo?: string;
  /** Read-only, as in a new house. */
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
          /** It is the cover of its house. */
          isHome: boolean;
          /** What the user may do with it: delete and move it, keep a copy. */
          isEdit: boolean;
          isDownLoad: boolean;
        };
    }
  }
}

export const secondHouseRoutes: RouteEntry[] = [
  {
    path: 'ParkInfoSecondHouse',
    title: '车位信息',
    component: lazyScreen(() => import('./edit/ParkInfoSecondHouse').then((m) => m.ParkInfoSecondHouse)),
  },
];
