import type { RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * With parameters the task calls one number: customer, contact and kind of number joined by "-". To call the owner
       * of a listing (`taskType` 2) the listing's number stands in the customer's place.
       */
      AddAIMission: { appointContact: string; myCustomerNo: string; taskType?: 1 | 2 } | undefined;
    }
  }
}

export const callRoutes: RouteEntry[] = [];
