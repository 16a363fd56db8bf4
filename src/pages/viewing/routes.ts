import type { EmployeeInfo } from '@/api/record/customer/customer';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import type { AttachmentFile, AttachmentKey } from '@/api/record/viewing/attachment';
import type { SignInEntry } from '@/api/record/viewing/takeLook';
import type { TraceQuery } from '@/api/record/viewing/trace';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

/** What a new viewing shows of the customer whom it is for. */
export type TakeCustomer = Pick<
  CustomerDetail,
  'customerAvatar' | 'entrustDate' | 'followDate' | 'myCustomerNo' | 'attributeId' | 'statusIdName' | 'intentionKvName'
> & { name?: string };

/** A sign-in with who made it, as the page of a viewing knows them. */
export type SignIn = SignInEntry & { employeeIdInfo?: EmployeeInfo };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TakeInfo: undefined;
      AddTake: { myCustomerNo: string; customer: TakeCustomer } | undefined;
      /** `id` is the viewing's `lookId`. */
      TakeDetail: { id: string };
      /** Files can be added, moved and deleted with `edit`. */
      TakeAttachment: { lookId: string; edit: boolean };
      TakeAttachmentDetail: Pick<AttachmentFile, 'uid' | 'src' | 'cover'> & {
        lookId: string;
        edit: boolean;
        tagKey: AttachmentKey;
        tagName: string;
        time?: AttachmentFile['createTime'];
        /** The user may see and save the original file. */
        watchOrigin: boolean;
      };
      TakeSign: { info: SignIn[] };
      TakeTrace: { params: TraceQuery };
      TakeOperate: { lookId: string };
    }
  }
}

export const viewingRoutes: RouteEntry[] = [
  {
    path: 'TakeDetail',
    title: '带看详情',
    component: lazyScreen(() => import('./detail/TakeDetail').then((m) => m.TakeDetail)),
  },
  {
    path: 'TakeAttachment',
    title: '带看附件',
    component: lazyScreen(() => import('./attachment/TakeAttachment').then((m) => m.TakeAttachment)),
  },
  {
    path: 'TakeAttachmentDetail',
    title: '带看附件详情',
    component: lazyScreen(() => import('./attachment/TakeAttachmentDetail').then((m) => m.TakeAttachmentDetail)),
  },
  {
    path: 'AddTake',
    title: '新增带看',
    component: lazyScreen(() => import('./create/AddTake').then((m) => m.AddTake)),
  },
  {
    path: 'TakeInfo',
    title: '带看列表',
    component: lazyScreen(() => import('./TakeInfo').then((m) => m.TakeInfo)),
  },
  {
    path: 'TakeSign',
    title: '带看签到',
    component: lazyScreen(() => import('./trace/TakeSign').then((m) => m.TakeSign)),
  },
  {
    path: 'TakeTrace',
    title: '带看轨迹',
    component: lazyScreen(() => import('./trace/TakeTrace').then((m) => m.TakeTrace)),
  },
  {
    path: 'TakeOperate',
    title: '操作分析',
    component: lazyScreen(() => import('./trace/TakeOperate').then((m) => m.TakeOperate)),
  },
];
