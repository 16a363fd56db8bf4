import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { type RouteEntry, screen } from '@/components/ui/screen/route';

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

/** The screen of two routes. */
const CallResourceDetail = lazyComponent(() =>
  import('./seat/detail/CallResourceDetail').then((m) => m.CallResourceDetail),
);

export const callRoutes: RouteEntry[] = [
  screen('SeatManagers', '坐席管理', () => import('./seat/SeatManagers')),
  screen('SeatDetail', '坐席详情', () => import('./seat/detail/SeatDetail')),
  { path: 'DIDDetail', title: 'DID详情', component: CallResourceDetail },
  { path: 'ExtensionDetail', title: '分机号详情', component: CallResourceDetail },
  screen('PhoneDetail', '小号详情', () => import('./seat/virtual/PhoneDetail')),
  screen('WisdomDetail', 'AI小号详情', () => import('./seat/ai/WisdomDetail')),
  screen('SeatBindHouseList', '坐席绑定新房列表', () => import('./seat/extension/SeatBindHouseList')),
  screen('DistributeSeat', '购买坐席', () => import('./seat/DistributeSeat')),
  screen('AICall', '智慧AI', () => import('./task/AICall')),
  screen('AICallDetail', '智慧AI任务详情', () => import('./task/detail/AICallDetail')),
  screen('CallLog', '拨打记录', () => import('./task/detail/CallLog')),
  screen('AddAIMission', '新增AI任务', () => import('./task/new/AddAIMission')),
  screen('ProcedureDetail', '话术详情', () => import('./script/ProcedureDetail')),
  screen('AddProcedure', '新增/编辑话术', () => import('./script/AddProcedure')),
];
