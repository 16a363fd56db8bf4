/*
 * Shows up to three viewings of a customer on a card, with the total in the title, and leads to
 * the full list and to the form for a new viewing. useRecord fetches the page and the names for
 * its keys, and toViewings makes the timeline's entries from both. Without data the card offers to
 * load again once loading has ended; the button for a new viewing is there in every state.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { TakeLookTimeline } from '@/components/record/viewing/TakeLookTimeline';
import { toViewings, viewingKeys } from '@/components/record/viewing/viewings';
import { Button } from '@/components/ui/button/Button';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';
import { takeCustomer } from '../takeCustomer';

/**
 * Both the page size and the limit for the link to all viewings: with a total of 3 the link is
 * left out, with 4 it appears.
 */
const shown = 3;

/** The latest viewings of the customer, and the way to enter another one. */
export function TakeLookSection({ customer }: { customer: CustomerDetail }) {
  const { myCustomerNo } = customer;
  const navigation = useNavigation<Navigation>();
  const { data, names, loading, refresh } = useRecord({
    fetchName: 'takeLookList',
    params: { customerId: myCustomerNo, current: 1, size: shown },
    translateKeys: viewingKeys,
  });
  useRefreshListener('takelook', refresh);
  // The 0 only hides the link while nothing is loaded; the title tests data itself, so it shows no
  // count rather than 0套.
  const total = data?.total ?? 0;
  return (
    <DetailCard
      title={data ? `带看情况(${total}套)` : '带看情况'}
      right={
        total > shown && <MoreLink onPress={() => navigation.push('CustomerTakeLook', { customerId: myCustomerNo })} />
      }
    >
      {data && <TakeLookTimeline infos={toViewings(data.records, names)} paddingH={0} />}
      {!data && !loading && <LoadAgain onPress={refresh} />}
      <Button
        label="录入带看"
        kind="light"
        size="small"
        style={styles.add}
        onPress={() => navigation.push('AddTake', { myCustomerNo, customer: takeCustomer(customer) })}
      />
    </DetailCard>
  );
}

const styles = StyleSheet.create({ add: { marginHorizontal: 60 } });
