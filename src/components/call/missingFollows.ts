import { followsMissing } from '@/api/record/customer/contact';
import type { ApiResponse } from '@/api/request';
import { type BlockedAction, blockedCustomers } from '@/components/record/BlockedActionNotice';

/** What to tell a user who may not call before some customers have got their follow-ups; nothing for other refusals. */
export function missingFollows(
  { code, data }: ApiResponse,
  writeFollow: (myCustomerNo: string) => void,
): BlockedAction | undefined {
  if (Number(code) !== followsMissing) return;
  const customers = blockedCustomers(data);
  const [first] = customers;
  return {
    title: '暂时无法拨打',
    desc: '您当前有客户未写跟进，请补充跟进，跟进字数＞10个字',
    customers,
    btn: '去写跟进',
    handlePress: () => first && writeFollow(first.myCustomerNo),
  };
}
