/*
 * Lists intended houses as a timeline, with a day above the first house of each run entered on the
 * same day. Swiping a row offers deletion and a second action, and the card in it leads to the
 * customers who want the same house. Deletion goes through useWrite, and the list itself comes
 * from the caller, so no copy of it is kept here.
 */
import { useNavigation } from '@react-navigation/native';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { IntentionHouse } from '@/api/record/customer/intention';
import { Toast } from '@/api/toast';
import { EmptyLine } from '@/components/list/EmptyLine';
import { TimelineRow } from '@/components/list/timeline/TimelineRow';
import { notYet } from '@/components/ui/notYet';
import { SwipeAction } from '@/components/ui/SwipeAction';
import type { Navigation } from '@/components/ui/screen/route';
import { radii } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { IntentionHouseCard } from './IntentionHouseCard';
import { intentionName, knownName } from './intentionTexts';

interface IntentionAddressListProps {
  myCustomerNo: string;
  houses: readonly IntentionHouse[];
  editable: boolean;
  /** The margin at both sides. */
  padding?: number;
}

/**
 * Cuts '2024-05-01 09:30:00' to '2024-05-01'. The house is optional because the row before the
 * first one doesn't exist.
 */
const dayOf = (house?: IntentionHouse) => house?.createTime?.split(' ')[0];

/** The houses that a customer is interested in, by the days on which they were entered. */
export function IntentionAddressList({ myCustomerNo, houses, editable, padding = 0 }: IntentionAddressListProps) {
  const navigation = useNavigation<Navigation>();
  const { write } = useWrite();

  // Names the house in the question, so that the user can tell which row was swiped.
  const remove = (house: IntentionHouse) => {
    const message = `确认删除【${intentionName(house)}】？`;
    write({
      ask: { title: '删除', message, okText: '确认删除' },
      fetchName: 'deleteIntentions',
      params: { houseNo: house.houseNo, myCustomerNo },
      // The message waits for the write to succeed.
      success: () => Toast.show('删除成功'),
    });
  };
  // Opens the customer list narrowed to the city and name of this house.
  const openCustomers = (house: IntentionHouse) =>
    navigation.push('MainService', {
      screen: 'Customer',
      params: { cityCode: house.cityCode, houseName: knownName(house), impose: true },
    });

  if (!houses.length) return <EmptyLine text="暂无意向地址" />;
  return (
    <View style={{ paddingHorizontal: padding }}>
      {houses.map((house, i) => {
        // A day is shown only where it differs from the row before. Entries of the 2nd, 2nd and
        // 1st give a heading, none, and a heading. The houses must arrive ordered by time, or a
        // day would appear more than once. The first row compares with undefined, so it has its
        // heading if it has a time at all.
        const day = dayOf(house);
        return (
          <TimelineRow key={house.id} day={day && day !== dayOf(houses[i - 1]) ? `${day} 录入` : undefined}>
            <SwipeAction
              owner={house.id}
              icon={Trash}
              label="删除"
              beside={{ icon: MapPinned, label: '查周边', onPress: notYet }}
              style={styles.card}
              onPress={editable ? () => remove(house) : undefined}
            >
              <IntentionHouseCard house={house} openCustomers={() => openCustomers(house)} />
            </SwipeAction>
          </TimelineRow>
        );
      })}
    </View>
  );
}

/**
 * The margin belongs to the swiped row, which keeps the cards apart.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10, borderRadius: radii.card },
});
