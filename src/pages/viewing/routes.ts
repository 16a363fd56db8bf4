import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import type { RouteEntry } from '@/components/ui/screen/route';

/** What a new viewing shows of the customer whom it is for. */
export type TakeCustomer = Pick<
  CustomerDetail,
  'customerAvatar' | 'entrustDate' | 'followDate' | 'myCustomerNo' | 'attributeId' | 'statusIdName' | 'intentionKvName'
> & { name?: string };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddTake: { myCustomerNo: string; customer: TakeCustomer } | undefined;
      TakeDetail: { id: string };
    }
  }
}

export const viewingRoutes: RouteEntry[] = [];
