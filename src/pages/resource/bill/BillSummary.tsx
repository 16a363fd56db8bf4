/*
 * Shows the sum of the chosen kind beside the current balance, in one strip above the bills. Both
 * amounts arrive as finished strings and are only put into words here.
 */
import { StyleSheet, View } from 'react-native';
import type { BillQuery } from '@/api/record/resource/bills';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { transactionTypeTabs } from './billKinds';

interface BillSummaryProps {
  kind: BillQuery['transactionType'];
  total: string;
  balance: string;
}

/** The total of the chosen kind, and what the account holds now. */
export function BillSummary({ kind, total, balance }: BillSummaryProps) {
  // Undefined for the tab of all bills, which has no sum of its own: only the balance is left
  // then, and it is centred. For recharges the label reads "充值总金额".
  const label = transactionTypeTabs.find(({ key }) => key === kind)?.total;
  return (
    <View style={[styles.strip, !label && styles.alone]}>
      {label && (
        <Txt size={12} color="warning">
          {label}总金额：{total}元
        </Txt>
      )}
      <Txt size={12} color="warning">
        当前账户余额：{balance}元
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 6,
    paddingHorizontal: spacings.page,
    paddingVertical: 8,
    marginBottom: spacings.card,
    backgroundColor: colors.warningBg,
  },
  alone: { justifyContent: 'center' },
});
