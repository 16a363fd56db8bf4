/*
 * Shows the coin balance of one employee with buttons to change it and to see the bill. The
 * balance is read separately from the employee's record and again on each 'balance' refresh, so a
 * change made elsewhere can reach this card while it stays mounted. Both buttons pass the employee
 * on to the next screen, which need not look up the name.
 */
import { useNavigation } from '@react-navigation/native';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import { StyleSheet } from 'react-native';
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { toMoney } from '@/api/value/format';
import { useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';

/** The coins of a single agent, which the platform's staff can change. */
export function CoinBalanceRow({ employee }: { employee: EmployeeDetail }) {
  // The name falls back to an empty string, so both screens get a string in any case.
  const { employeeId, name = '', photo } = employee;
  const { push } = useNavigation<Navigation>();
  // Until data has arrived the amount stays blank, not 0, which would read as a real balance.
  const { data, refresh } = useRecord({ fetchName: 'userBalance', params: { employeeId } });
  useRefreshListener('balance', refresh);
  return (
    <Card apart style={styles.row}>
      <Txt>Tesmora币</Txt>
      <FitTxt bold style={styles.amount}>
        {data && toMoney(data.userBalance)}
      </FitTxt>
      <Touch
        hitSlop={8}
        accessibilityLabel="修改余额"
        onPress={() => push('ChangeBalance', { name, employeeId, logo: photo })}
      >
        <WalletCards size={20} color={colors.primary} />
      </Touch>
      <Touch hitSlop={8} accessibilityLabel="账单" onPress={() => push('Bill', { employeeId, name })}>
        <ReceiptText size={20} color={colors.primary} />
      </Touch>
    </Card>
  );
}

/**
 * The amount takes the free width, which keeps both buttons at the far end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 12 },
  amount: { flex: 1 },
});
