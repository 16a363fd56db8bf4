/*
 * Shows the customers linked to a punch and lets the user add or remove some. The parent owns the
 * rows: the state here tells just whether the picker is open, and a change goes up through
 * onChange as a whole new list. A tap on the header opens the picker, and what it confirms is
 * combined with the present rows by withPicked.
 */
import { StyleSheet, View } from 'react-native';
import type { CustomerRecord } from '@/api/record/customer/customer';
import { withPicked } from '@/api/value/withPicked';
import { Empty } from '@/components/list/Empty';
import { CustomerItem } from '@/components/record/customer/CustomerItem';
import { CustomerPickerModal } from '@/components/record/customer/CustomerPickerModal';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import type { LinkedProps } from './LinkedViewings';
import { LinkHeader } from './LinkHeader';

export function LinkedCustomers({ rows, required, onChange }: LinkedProps<CustomerRecord>) {
  const [picking, setPicking] = useKeptState('picking customers', false);
  // Matches by myCustomerNo, the field that also keys the rows and is named to withPicked. filter
  // builds a new array, as rows is readonly.
  const remove = (gone: CustomerRecord) =>
    onChange(rows.filter(({ myCustomerNo }) => myCustomerNo !== gone.myCustomerNo));
  return (
    <View style={styles.block}>
      <LinkHeader required={required} label="关联客户" onPress={() => setPicking(true)} />
      {rows.length === 0 && <Empty size={65} tips="请选择关联客户~" />}
      {rows.map((row) => (
        <CustomerItem
          key={row.myCustomerNo}
          info={row}
          avoidMargin
          bordered
          removeable
          handleAction={(action) => action === 'remove' && remove(row)}
        />
      ))}
      <CustomerPickerModal
        visible={picking}
        title="选择客户"
        selectMode="multiple"
        onClose={() => setPicking(false)}
        onConfirm={(picked) => onChange(withPicked(rows, picked, 'myCustomerNo'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 10 } });
