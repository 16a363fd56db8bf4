import type { RouteEntry } from '../../components/ui/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SecondHouseDetail: { id: string };
      AddSecondHouse: undefined;
    }
  }
}

export const secondHouseRoutes: RouteEntry[] = [];
