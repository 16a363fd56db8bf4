import type { RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SecondHouseDetail: { id: string };
      AddSecondHouse: undefined;
    }
  }
}

export const secondHouseRoutes: RouteEntry[] = [];
