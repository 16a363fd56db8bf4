/*
 * Shows the customer's picture, name, sex, entrust date and number at the top of the page. The
 * personal data sits as JSON in `contactsBase` and is parsed on each render, while the rest comes
 * straight from the customer. Copying the number stays on the device; changing the date asks first
 * and then saves through `useHeadEdit`. The visible name is drawn elsewhere, so this card and the
 * header bar must be given the same name, or the gap won't fit.
 */
import dayjs from 'dayjs';
import Copy from 'lucide-react-native/icons/copy';
import Mars from 'lucide-react-native/icons/mars';
import SquarePen from 'lucide-react-native/icons/square-pen';
import Venus from 'lucide-react-native/icons/venus';
import { StyleSheet, View } from 'react-native';
import type { ContactBase } from '@/api/record/customer/customer';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useToday } from '@/components/ui/time/useToday';
import { copyText } from '@/platform/clipboard';
import { useConfirm } from '@/store/useConfirm';
import { useHeadEdit } from '../useHeadEdit';
import { CustomerAvatar } from './CustomerAvatar';
import { CustomerName } from './CustomerName';

interface CustomerHeadCardProps {
  customer: CustomerDetail;
  /**
   * Guards only the pencil beside the date; the avatar doesn't receive it.
   */
  editable: boolean;
}

/** Who the customer is, and since when the firm looks for a home for them. */
export function CustomerHeadCard({ customer, editable }: CustomerHeadCardProps) {
  const { myCustomerNo, entrustDate, customerAvatar } = customer;
  const { name, sex, avatar } = readJson<ContactBase>(customer.contactsBase);
  // Compared with `entrusted` as a string, so both must have the same date form. Once the date is
  // today's the pencil disappears, as there is nothing left to change.
  const today = useToday();
  const confirm = useConfirm();
  const { edit } = useHeadEdit(myCustomerNo);
  // Cuts off the time: "2024-05-01 09:30:00" becomes "2024-05-01". A missing date stays undefined
  // and is shown as a dash.
  const entrusted = entrustDate?.split(' ')[0];

  // Copies the whole number although the card shows just its last eight characters: of
  // "MC0012345678" the user sees "12345678".
  const copy = () => {
    copyText(myCustomerNo);
    Toast.show('复制成功');
  };
  // Nothing is sent if the user declines. The date is taken after the answer, so a dialog left
  // open past midnight still gives the right day, and it is written with its time.
  const entrustToday = async () => {
    if (await confirm({ title: '修改委托日期', message: '确认要把委托日期更改为今天？' }))
      edit({ entrustDate: dayjs().format('YYYY-MM-DD HH:mm:ss') }, { after: 200 });
  };

  // The customer's own picture wins over the one in the contact data; `||` makes an empty string
  // fall through as well.
  return (
    <View style={styles.card}>
      <CustomerAvatar myCustomerNo={myCustomerNo} url={customerAvatar || avatar} />
      <View style={styles.texts}>
        <View style={styles.row}>
          {/* Only takes the space: the name itself is drawn by `CustomerDetailHeaderBar`. */}
          <CustomerName hidden name={name} />
          {sex === '女' ? <Venus size={14} color="#FFBFF2" /> : <Mars size={14} color="#B8C9FF" />}
          <View style={styles.dot} />
          <Txt size={12} color="primary">
            共享
          </Txt>
        </View>
        <View style={styles.row}>
          <Txt size={12} color="c6">
            委托日期：{entrusted || '—'}
          </Txt>
          {editable && entrusted !== today && (
            <Touch hitSlop={10} accessibilityLabel="修改委托日期" onPress={entrustToday}>
              <SquarePen size={12} color={colors.primary} />
            </Touch>
          )}
          <Touch style={styles.number} hitSlop={10} accessibilityLabel="复制客户编号" onPress={copy}>
            <Copy size={12} color={colors.primary} />
            <Txt size={12} color="primary">
              {myCustomerNo?.slice(-8)}
            </Txt>
          </Touch>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 10, paddingHorizontal: spacings.page, paddingBottom: 12 },
  texts: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.primary },
  number: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
});
