import type { NoticeBody } from '@/api/record/app/notice';
import type { NavigationSignal } from '@/store/signals';

/** What a tap on a system notice opens; notices of some types, or without the number of their record, open nothing. */
export function noticeRoute(type: number, body: NoticeBody): NavigationSignal | undefined {
  const { remindNo, myCustomerNo, appointmentNo, poolNo } = body;
  switch (type) {
    case 1:
      return remindNo ? { path: 'RemindDetail', params: { remindNo } } : undefined;
    case 3:
      return myCustomerNo ? { path: 'CustomerDetail', params: { id: myCustomerNo } } : undefined;
    case 4:
      return { path: 'Recharge' };
    case 5:
      return { path: 'BuyResource' };
    case 6:
    case 9:
      return { path: 'Marketing', screen: 'Report' };
    case 10:
    case 11:
      if (!appointmentNo) return;
      return {
        path: 'CornucopiaDetail',
        params: { relatedNo: appointmentNo, poolNo, type: 'subscribe', keyType: '2-0', title: '预约用户' },
      };
  }
}
