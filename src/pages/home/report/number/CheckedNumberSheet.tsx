/*
 * Lists in a sheet the phone numbers that were looked up, each as a card with its count, its
 * customer and the employees who looked. The loaded record supplies both the rows and the `names`
 * in which a card finds the employees' photos. A tap on the customer leaves the sheet for that
 * customer's page.
 */
import { useNavigation } from '@react-navigation/native';
import Eye from 'lucide-react-native/icons/eye';
import { StyleSheet, View } from 'react-native';
import type { CheckedNumber, ReportFilter } from '@/api/record/home/report';
import type { Names } from '@/api/record/names';
import { CustomerStrip } from '@/components/record/customer/CustomerStrip';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useFigures } from '../figure/useFigures';
import { FigureSheet } from './FigureSheet';

interface CheckedNumberSheetProps {
  /**
   * While it is undefined nothing is loaded, so the parent can render the sheet before there is
   * something to ask for.
   */
  scope?: ReportFilter;
  visible: boolean;
  onClose(): void;
  /** Called before the page of a customer opens, which the sheets would cover. */
  onLeave(): void;
}

/** Which phone numbers were looked up. */
export function CheckedNumberSheet({ scope, visible, onClose, onLeave }: CheckedNumberSheetProps) {
  const navigation = useNavigation<Navigation>();
  const record = useFigures('employeeCheckNumber', scope, undefined, ['myCustomerNo']);
  // `onLeave` comes first, so that the parent can put the sheets away before the new page arrives.
  const open = (id: string) => {
    onLeave();
    navigation.push('CustomerDetail', { id });
  };
  return (
    <FigureSheet
      visible={visible}
      title="公司查号数"
      record={record}
      rowHeight={120}
      renderRow={(one) => <NumberCard info={one} names={record.names} onCustomer={open} />}
      onClose={onClose}
    />
  );
}

interface NumberCardProps {
  info: CheckedNumber;
  /**
   * Looked up by employee id; an id without an entry yields an undefined photo.
   */
  names: Names;
  onCustomer(id: string): void;
}

function NumberCard({ info, names, onCustomer }: NumberCardProps) {
  // Fields may be missing: phone and time become a dash, the count 0 and the employees an empty
  // list. Without `myCustomerNo` the strip gets no `onPress`, as there is no page to open. Sixteen
  // characters of a time such as YYYY-MM-DD HH:mm:ss end at the minutes.
  const { phone, checkNumber, createTime, myCustomerNo, myCustomerNoInfo, employeeIds } = info;
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Txt size={18} bold>
          {phone || '—'}
        </Txt>
        <View style={styles.count}>
          <Eye size={14} color={colors.primary} />
          <Txt color="primary">{checkNumber || 0}</Txt>
        </View>
      </View>
      <CustomerStrip
        contactsBase={myCustomerNoInfo?.contactsBase}
        photo={myCustomerNoInfo?.photo}
        entrustDate={myCustomerNoInfo?.entrustDate}
        onPress={myCustomerNo ? () => onCustomer(myCustomerNo) : undefined}
      />
      <View style={styles.line}>
        <AvatarStack photos={(employeeIds ?? []).map((id) => names[id]?.photo)} maxLength={8} showOmit />
        <Txt size={12} color="c9">
          查看：{createTime?.slice(0, 16) || '—'}
        </Txt>
      </View>
    </View>
  );
}

/**
 * The sheet is told 120 per row, which has to hold the card and its bottom margin. Larger paddings
 * or another line need a larger `rowHeight` too.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    padding: spacings.card,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
