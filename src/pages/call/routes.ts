import type { RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SeatManagers: undefined;
      SeatDetail: { seatNo: string };
      DIDDetail: undefined;
      ExtensionDetail: undefined;
      PhoneDetail: { phoneNo: string };
      /** An AI number, by its id. */
      WisdomDetail: { id: string };
      /** `companyId` is the firm that has the seat. */
      SeatBindHouseList: { seatNo: string; companyId: string };
      DistributeSeat: undefined;
      /** `screen` is the tab to begin with. */
      AICall: { screen?: 'task' | 'procedure' } | undefined;
      /** `id` is the script's `scriptId`. */
      ProcedureDetail: { id: string };
      /** Without an `id` a new script. */
      AddProcedure: { id?: string } | undefined;
      /** `id` is the task's `taskId`. */
      AICallDetail: { id: string };
      CallLog: undefined;
      /**
       * With `appointContact` the task calls one number: customer, contact and kind of number joined by "-". To call the
       * owner of a listing (`taskType` 2) the listing's number stands in the customer's place.
       */
      AddAIMission:
        | { appointContact?: string; myCustomerNo?: string; myCustomerNos?: string[]; taskType?: 1 | 2 }
        | undefined;
    }
  }
}

export const callRoutes: RouteEntry[] = [];
