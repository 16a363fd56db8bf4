import type { SharePayload } from '../../components/share/SharePayload';
import type { RouteEntry } from '../../components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** `screen` is the inner screen to show first. */
      Marketing: { screen?: 'Report' | 'Plan' | 'Unit' | 'Keyword' | 'Idea' } | undefined;
      PickMedia: SharePayload;
      /** `miniPath` is the mini program's page behind the poster's code, `desc` the text to copy. */
      HousePoster: { houseNo?: string; miniPath: string; desc?: string };
    }
  }
}

export const marketingRoutes: RouteEntry[] = [];
