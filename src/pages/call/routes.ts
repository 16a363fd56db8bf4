import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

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

export const callRoutes: RouteEntry[] = [
  {
    path: 'SeatManagers',
    title: '坐席管理',
    component: lazyScreen(() => import('./seat/SeatManagers').then((m) => m.SeatManagers)),
  },
  {
    path: 'SeatDetail',
    title: '坐席详情',
    component: lazyScreen(() => import('./seat/detail/SeatDetail').then((m) => m.SeatDetail)),
  },
  {
    path: 'DIDDetail',
    title: 'DID详情',
    component: lazyScreen(() => import('./seat/detail/CallResourceDetail').then((m) => m.CallResourceDetail)),
  },
  {
    path: 'ExtensionDetail',
    title: '分机号详情',
    component: lazyScreen(() => import('./seat/detail/CallResourceDetail').then((m) => m.CallResourceDetail)),
  },
  {
    path: 'PhoneDetail',
    title: '小号详情',
    component: lazyScreen(() => import('./seat/virtual/PhoneDetail').then((m) => m.PhoneDetail)),
  },
  {
    path: 'WisdomDetail',
    title: 'AI小号详情',
    component: lazyScreen(() => import('./seat/ai/WisdomDetail').then((m) => m.WisdomDetail)),
  },
  {
    path: 'SeatBindHouseList',
    title: '坐席绑定新房列表',
    component: lazyScreen(() => import('./seat/extension/SeatBindHouseList').then((m) => m.SeatBindHouseList)),
  },
  {
    path: 'DistributeSeat',
    title: '购买坐席',
    component: lazyScreen(() => import('./seat/DistributeSeat').then((m) => m.DistributeSeat)),
  },
  {
    path: 'AICall',
    title: '智慧AI',
    component: lazyScreen(() => import('./task/AICall').then((m) => m.AICall)),
  },
  {
    path: 'AICallDetail',
    title: '智慧AI任务详情',
    component: lazyScreen(() => import('./task/detail/AICallDetail').then((m) => m.AICallDetail)),
  },
  {
    path: 'CallLog',
    title: '拨打记录',
    component: lazyScreen(() => import('./task/detail/CallLog').then((m) => m.CallLog)),
  },
  {
    path: 'AddAIMission',
    title: '新增AI任务',
    component: lazyScreen(() => import('./task/new/AddAIMission').then((m) => m.AddAIMission)),
  },
  {
    path: 'ProcedureDetail',
    title: '话术详情',
    component: lazyScreen(() => import('./script/ProcedureDetail').then((m) => m.ProcedureDetail)),
  },
  {
    path: 'AddProcedure',
    title: '新增/编辑话术',
    component: lazyScreen(() => import('./script/AddProcedure').then((m) => m.AddProcedure)),
  },
];
