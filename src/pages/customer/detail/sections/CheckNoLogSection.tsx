/*
 * Shows how many times a customer's full numbers were looked up, with one entry of that log and a
 * link to the rest. A single request supplies both the count and the entry, and it is repeated
 * whenever the 'fullphone' refresh is announced.
 */
import { useNavigation } from '@react-navigation/native';
import { EmptyLine } from '@/components/list/EmptyLine';
import { FullPhoneLogItem } from '@/components/record/customer/FullPhoneLogItem';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';

/** How often employees have looked up the customer's unmasked phone numbers, and who did so last. */
export function CheckNoLogSection({ myCustomerNo }: { myCustomerNo: string }) {
  const navigation = useNavigation<Navigation>();
  // One record is enough, since the card shows a single entry; the count is taken from `total`,
  // not from the number of records received.
  const { data, loading, refresh } = useRecord({
    fetchName: 'getFullPhoneLog',
    params: { myCustomerNo, size: 1 },
    translateKeys: ['createId'],
  });
  useRefreshListener('fullphone', refresh);
  const count = data?.total ?? 0;
  // Undefined both before the data arrives and when the log is empty; the check of `data` below
  // tells the two apart.
  const latest = data?.records?.[0];
  // While the first request runs, the body stays empty and the title has no count. `LoadAgain`
  // appears once loading has ended without data, and the link to the whole log needs a count above
  // 0.
  return (
    <DetailCard
      title={data ? `查号记录(${count})` : '查号记录'}
      tips="查看联系人全号记录"
      right={count > 0 && <MoreLink onPress={() => navigation.push('CheckNoLog', { id: myCustomerNo })} />}
    >
      {!data && !loading && <LoadAgain onPress={refresh} />}
      {latest && <FullPhoneLogItem avoidPad info={latest} />}
      {data && !latest && <EmptyLine text="暂无查号记录" />}
    </DetailCard>
  );
}
