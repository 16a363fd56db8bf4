import dayjs from 'dayjs';
import type { CustomerContact } from '../../api/record/customer/contact';
import type { AppInfo } from '../../store/useAppInfo';

/** How an agent announces a customer to a sales office; the numbers stay masked. */
export function contactReport(
  { name, phone, standbyTelephone }: CustomerContact,
  user: Pick<AppInfo, 'eName' | 'cName'>,
) {
  return [
    '项目名称：XXX',
    `客户名称：${name ?? ''}`,
    `客户电话1：${phone ?? ''}`,
    ...(standbyTelephone ? [`客户电话2：${standbyTelephone}`] : []),
    `报备人姓名：${user.eName || '——'}`,
    '报备人电话：——',
    `公司：${user.cName ?? ''}`,
    `报备时间：${dayjs().format('YYYY-MM-DD HH:mm')}`,
  ].join('\n');
}
