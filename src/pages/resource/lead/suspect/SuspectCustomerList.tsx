/*
 * Draws the suspected customers as numbered rows, each with a checkbox beside a customer card. The
 * component holds no choice of its own: `selected` comes in from the parent, a press goes out
 * through `toggle`, and the row changes once the parent passes a new `selected`. An action on the
 * card goes through `open`, which calls `handleClose` and then pushes the page for that customer.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { CustomerRecord } from '@/api/record/customer/customer';
import { Empty } from '@/components/list/Empty';
import { StaticRecyclerList } from '@/components/list/StaticRecyclerList';
import { CustomerItem } from '@/components/record/customer/CustomerItem';
import type { LoadedRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, radii, spacings } from '@/components/ui/theme';

interface SuspectCustomerListProps {
  /** As `useSuspects` gives them. */
  suspects: LoadedRecord<CustomerRecord[]>;
  /** Numbers of those who are chosen. */
  selected: readonly string[];
  /**
   * `on` is the state the customer should have after the press, not the one it has now.
   */
  toggle(myCustomerNo: string, on: boolean): void;
  /** Called before a customer's page opens. */
  handleClose?(): void;
}

/** Customers who may be the visitor, to look at and to choose from. */
export function SuspectCustomerList({ suspects, selected, toggle, handleClose }: SuspectCustomerListProps) {
  const navigation = useNavigation<Navigation>();
  // `handleClose` runs before the push, so a parent that shows this in a sheet can shut it before
  // the new page comes up. The pushes are written apart because the two pages take different
  // parameters: `cantSeeFullPhone` goes to the detail page alone.
  const open = (id: string, page: 'CustomerFollows' | 'CustomerDetail') => {
    handleClose?.();
    if (page === 'CustomerFollows') navigation.push(page, { id });
    else navigation.push(page, { id, cantSeeFullPhone: true });
  };
  // Data that is undefined gives neither the empty notice nor the list; an empty array gives the
  // notice. `Boolean` matters here: a bare `length` of 0 would be rendered as text outside a text
  // component, which React Native doesn't allow.
  return (
    <WhenLoaded record={suspects}>
      {suspects.data?.length === 0 && <Empty tips="暂无疑似客户信息~" />}
      {Boolean(suspects.data?.length) && (
        <StaticRecyclerList
          infos={suspects.data}
          height="auto"
          renderItem={(customer, i) => {
            const { myCustomerNo } = customer;
            // Worked out again on each render from the parent's numbers, so `toggle` below gets
            // the opposite of what is on screen.
            const isActive = selected.includes(myCustomerNo);
            return (
              <View style={styles.row}>
                <Touch
                  accessibilityRole="checkbox"
                  accessibilityLabel={`选择第${i + 1}个客户`}
                  accessibilityState={{ checked: isActive }}
                  style={styles.mark}
                  onPress={() => toggle(myCustomerNo, !isActive)}
                >
                  <SelectMark isActive={isActive} />
                </Touch>
                <View style={styles.customer}>
                  <CustomerItem
                    info={customer}
                    avoidMargin
                    bordered
                    handleAction={(action) =>
                      open(myCustomerNo, action === 'follow' ? 'CustomerFollows' : 'CustomerDetail')
                    }
                  />
                  <Txt size={10} color="cf" style={styles.position}>
                    {i + 1}
                  </Txt>
                </View>
              </View>
            );
          }}
        />
      )}
    </WhenLoaded>
  );
}

/**
 * The position number lies over the top left corner of the card, outside the layout, so it takes
 * no room from the card's content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingRight: spacings.page, paddingBottom: 10 },
  mark: { justifyContent: 'center', paddingLeft: spacings.page, paddingRight: 10 },
  customer: { flex: 1 },
  position: {
    position: 'absolute',
    left: 0,
    top: 0,
    minWidth: 16,
    lineHeight: 14,
    paddingHorizontal: 3,
    textAlign: 'center',
    borderTopLeftRadius: radii.card,
    borderBottomRightRadius: radii.card,
    backgroundColor: colors.bg1,
    overflow: 'hidden',
  },
});
