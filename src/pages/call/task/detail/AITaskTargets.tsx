/*
 * Fetches the first three targets of a task and shows them as listings one below the other, or as
 * customers in a sideways strip, depending on `taskType`. Until data arrives the card has only its
 * title; a failed load offers another try, and an answer without entries shows the empty notice.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { type TaskTargets, taskTargets } from '@/api/record/call/callTask';
import type { CustomerRecord } from '@/api/record/customer/customer';
import type { SecondHouseRecord } from '@/api/record/secondHouse/secondHouse';
import { Empty } from '@/components/list/Empty';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { RowStrip } from '@/components/record/RowStrip';
import { useRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { CalledCustomer } from './CalledCustomer';
import { CalledListing } from './CalledListing';

interface AITaskTargetsProps {
  taskId: string;
  taskType?: TaskTargets;
}

/** The first few customers or owners whom a task calls. */
export function AITaskTargets({ taskId, taskType }: AITaskTargetsProps) {
  const navigation = useNavigation<Navigation>();
  // `translateKeys` names the field whose details are read below as `myCustomerNoInfo`.
  const { data, loading, refresh } = useRecord({
    fetchName: 'AITaskCustomers',
    params: { taskId, size: 3 },
    translateKeys: ['myCustomerNo'],
  });
  // The type may come as text, hence `Number`. A missing one gives NaN, which equals nothing, so
  // the task is treated as one that calls customers.
  const isOwners = Number(taskType) === taskTargets.owners;
  // Empty both while loading and after a failure, so the notices below must look at `data` and
  // `loading` to tell these cases apart.
  const entries = data?.records ?? [];
  const title = isOwners ? '关联房源' : '关联客户';
  // The title counts all targets, not the three that are loaded: a `total` of 12 gives "关联客户（12）".
  // `myCustomerNo` is a listing's id in a task for owners and a customer's id otherwise, which is
  // why the two branches open different screens and cast the details to different records.
  return (
    <DetailCard
      title={data ? `${title}（${data.total ?? 0}）` : title}
      right={<MoreLink label="查看全部" onPress={notYet} />}
    >
      {isOwners &&
        entries.map(({ id, myCustomerNo, myCustomerNoInfo }) => (
          <CalledListing
            key={id}
            listing={(myCustomerNoInfo ?? {}) as Partial<SecondHouseRecord>}
            onPress={() => navigation.push('SecondHouseDetail', { id: myCustomerNo })}
          />
        ))}
      {!isOwners && entries.length > 0 && (
        <RowStrip owner={taskId} contentContainerStyle={styles.customers}>
          {entries.map(({ id, myCustomerNo, myCustomerNoInfo }) => (
            <CalledCustomer
              key={id}
              customer={(myCustomerNoInfo ?? {}) as Partial<CustomerRecord>}
              onPress={() => navigation.push('CustomerDetail', { id: myCustomerNo })}
            />
          ))}
        </RowStrip>
      )}
      {!data && !loading && <LoadAgain onPress={refresh} />}
      {data && !loading && !entries.length && (
        <Empty tips={isOwners ? '暂无房源信息~' : '暂无客户信息~'} showBtn onRefresh={refresh} />
      )}
    </DetailCard>
  );
}

const styles = StyleSheet.create({ customers: { gap: 10 } });
