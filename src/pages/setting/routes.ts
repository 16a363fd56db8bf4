import type { RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** How a site (`business` 1) or a house (0) presents itself to search engines. */
      EditSeo: { companyId?: string; houseNo?: string; business?: 0 | 1 };
      /** The changes of a house, or of one field of it. */
      OperateLog: { residentialQuarterNo?: string; newHouseNo?: string; secondHouseNo?: string; fieldName?: string };
    }
  }
}

export const settingRoutes: RouteEntry[] = [];
