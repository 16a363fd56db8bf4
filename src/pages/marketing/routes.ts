import type { SharePayload } from '@/components/share/SharePayload';
import type { RouteEntry } from '@/components/ui/screen/route';

/** What the advertising report begins with, in the place of the user's own company and today. */
interface ReportStart {
  initCompany?: { id: string; name: string };
  /** `value` is the first and the last second joined by "|", `origin` how that reads. */
  initTime?: { key: string; value: string; origin: string };
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** `screen` is the inner screen to show first, with `params` for the report. */
      Marketing: { screen?: 'Report' | 'Plan' | 'Unit' | 'Keyword' | 'Idea'; params?: ReportStart } | undefined;
      UrbanSettled: undefined;
      PickMedia: SharePayload;
      /** `miniPath` is the mini program's page behind the poster's code, `desc` the text to copy. */
      HousePoster: { houseNo?: string; miniPath: string; desc?: string };
    }
  }
}

export const marketingRoutes: RouteEntry[] = [];
