import type { RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SecondHouseDetail: { id: string };
      AddSecondHouse: undefined;
      /** The album of a listing or of a community. */
      HouseAlbumList: {
        secondHouseNo?: string;
        residentialQuarterNo?: string;
        type?: 'photo' | 'video';
        disabled?: boolean;
      };
    }
  }
}

export const secondHouseRoutes: RouteEntry[] = [];
