import type { CommentDraft } from '@/components/record/comment/commentDraft';
import type { RouteEntry } from '@/components/ui/screen/route';
import type { MapPoint } from '@/platform/map/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      NewHouseDetail: { id: string };
      AddNewHouse: undefined;
      /** The map of houses. With `customer` its houses tell how many customers they have. */
      MapSearch: {
        type: 'loupan' | 'community';
        city?: string;
        customer?: true;
        /** The house to open first, and where it is. */
        initHouse?: string;
        position?: MapPoint;
      };
      /** All comments of a house; `cityCode` reads city "|" area. */
      Comment: { houseId: string; cityCode: string };
      CommentDetail: { commonNo: string };
      AddOrUpdateComment: CommentDraft | undefined;
    }
  }
}

export const newHouseRoutes: RouteEntry[] = [];
