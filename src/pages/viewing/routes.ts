import type { EmployeeInfo } from '@/api/record/customer/customer';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import type { AttachmentFile, AttachmentKey } from '@/api/record/viewing/attachment';
import type { SignInEntry } from '@/api/record/viewing/takeLook';
import type { TraceQuery } from '@/api/record/viewing/trace';
import { type RouteEntry, screen } from '@/components/ui/screen/route';

/** What a new viewing shows of the customer whom it is for. */
export type TakeCustomer = Pick<
  CustomerDetail,
  'customerAvatar' | 'entrustDate' | 'followDate' | 'myCustomerNo' | 'attributeId' | 'statusIdName' | 'intentionKvName'
> & { name?: string };

/** A check-in on a viewing (签到), with the employee who made it. */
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
  screen('TakeDetail', '带看详情', () => import('./detail/TakeDetail')),
  screen('TakeAttachment', '带看附件', () => import('./attachment/TakeAttachment')),
  screen('TakeAttachmentDetail', '带看附件详情', () => import('./attachment/TakeAttachmentDetail')),
  screen('AddTake', '新增带看', () => import('./create/AddTake')),
  screen('TakeInfo', '带看列表', () => import('./TakeInfo')),
  screen('TakeSign', '带看签到', () => import('./trace/TakeSign')),
  screen('TakeTrace', '带看轨迹', () => import('./trace/TakeTrace')),
  screen('TakeOperate', '操作分析', () => import('./trace/TakeOperate')),
];
