import type { RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CommunityDetail: { id: string };
      AddCommunity: undefined;
    }
  }
}

export const communityRoutes: RouteEntry[] = [];
