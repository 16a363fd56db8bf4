import dayjs from 'dayjs';
import type { UserInfo } from '@/api/record/app/signIn';
import type { CustomerContact } from '@/api/record/customer/contact';

/** How an agent announces a customer to a sales office; the numbers stay masked. */
export function contactReport({ name, phone, standbyTelephone }: CustomerContact, user: Partial<UserInfo>) {
  return [
    '项目名称：XXX',
    `客户名称：${name ?? ''}`,
    `客户电话1：${phone ?? ''}`,
    ...(standbyTelephone ? [`客户电话2：${standbyTelephone}`] : []),
    `报备人姓名：${user.name || '——'}`,
    '报备人电话：——',
    `公司：${user.companyName ?? ''}`,
    `报备时间：${dayjs().format('YYYY-MM-DD HH:mm')}`,
  ].join('\n');
}
