/*
 * Maps the type of a banner to the signal that opens its screen, filling the params from the
 * banner's record.
 */
import { chatType } from '@/api/record/app/notice';
import type { NavigationSignal } from '@/store/signals';
import type { BannerEntry } from './bannerEntry';

/** What a tap on a banner opens; notices of some types open nothing. */
export function bannerRoute({ type, data, userID, title }: BannerEntry): NavigationSignal | undefined {
  // There is no default: types 2, 7, 8, 9 and 12 give undefined. A missing record doesn't stop a
  // route: type 1 without data still opens RemindDetail, with `remindNo` undefined.
  switch (type) {
    case 1:
      return { path: 'RemindDetail', params: { remindNo: data?.remindNo } };
    case 3:
      return { path: 'CustomerDetail', params: { id: data?.myCustomerNo } };
    case 4:
      return { path: 'Recharge' };
    case 5:
      return { path: 'BuyResource' };
    case 6:
      return { path: 'Marketing', screen: 'Report' };
    case 10:
    case 11:
      return {
        path: 'CornucopiaDetail',
        params: {
          relatedNo: data?.appointmentNo,
          poolNo: data?.poolNo,
          type: 'subscribe',
          keyType: '2-0',
          title: '预约用户',
        },
      };
    case chatType:
      return { path: 'Chat', params: { userID, name: title } };
  }
}
