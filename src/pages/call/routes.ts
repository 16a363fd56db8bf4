import type { RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** With parameters the task calls one number of this customer: customer, contact and kind of number joined by "-". */
      AddAIMission: { appointContact: string; myCustomerNo: string } | undefined;
    }
  }
}

export const callRoutes: RouteEntry[] = [];
