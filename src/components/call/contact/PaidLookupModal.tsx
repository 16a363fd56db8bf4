/*
 * Asks whether the user wants to pay for a look-up and compares the fee with the coin balance that
 * came with the request for payment. The main button then takes one of two ways: it confirms the
 * payment, or it leads to the recharge screen when the balance is too low. Either way the sheet is
 * closed first.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { PaymentNeeded } from '@/api/record/resource/payment';
import { coinBalance } from '@/api/value/coinBalance';
import { toMoney } from '@/api/value/format';
import { PillButton } from '@/components/ui/button/PillButton';
import { Overlay } from '@/components/ui/dialog/Overlay';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

/**
 * The sheet keeps no state of its own; it is open as long as payment is set, so onClose has to
 * clear it.
 */
interface PaidLookupModalProps {
  /** Missing while nothing has to be paid. */
  payment?: PaymentNeeded;
  onClose(): void;
  /** The user agrees to the fee. */
  onConfirm(): void;
}

/** Offers to pay for a number that the user can't see for free. */
export function PaidLookupModal({ payment, onClose, onConfirm }: PaidLookupModalProps) {
  const navigation = useNavigation<Navigation>();
  const fee = payment?.chargeFee;
  const balance = coinBalance(payment?.payAccountBalanceDTO);
  // A balance equal to the fee is enough: 300 against 300 passes, 299 doesn't. Without a fee the
  // result is false, so nothing can be confirmed before an amount is known.
  const isEnough = Boolean(fee) && balance >= Number(fee);
  const goOn = () => {
    // Closing comes before either way on, so the overlay doesn't stay above the recharge screen.
    // isEnough was fixed during render and isn't affected by it.
    onClose();
    if (isEnough) onConfirm();
    else navigation.push('Recharge', { isOwn: true });
  };

  return (
    <Overlay visible={Boolean(payment)} modal onClose={onClose}>
      <LinearGradient colors={['#DDF0FF', '#FFFFFF']} locations={[0, 0.45]} style={styles.card}>
        <Txt size={16} bold style={styles.text}>
          您当前未满足查号要求，确认付费查号吗？
        </Txt>
        <Txt size={12} color="c9" style={styles.text}>
          查号要求：拨打时长＞150秒或满足3次通话
        </Txt>
        <View style={styles.amounts}>
          <Amount label="需支付：" coins={fee} />
          <Amount label="个人Tesmora币：" coins={balance} />
        </View>
        <PillButton label={isEnough ? '支付查看' : '余额不足，去充值'} onPress={goOn} style={styles.button} />
        <Touch onPress={onClose} hitSlop={8}>
          <Txt color="c9">暂不查号</Txt>
        </Touch>
      </LinearGradient>
    </Overlay>
  );
}

/**
 * Zero is shown as a dash, just like a missing amount, because both are falsy.
 */
const Amount = ({ label, coins }: { label: string; coins?: number }) => (
  <Txt size={12} color="c6">
    {label}
    <Txt bold color="primary">
      {coins ? toMoney(coins) : '—'}
    </Txt>
    Tesmora币
  </Txt>
);

const styles = StyleSheet.create({
  card: { width: 300, padding: 24, gap: 14, alignItems: 'center', borderRadius: radii.sheet },
  text: { textAlign: 'center', lineHeight: 22 },
  amounts: {
    alignSelf: 'stretch',
    gap: 8,
    padding: 12,
    borderRadius: radii.card,
    alignItems: 'center',
    backgroundColor: colors.cf9,
  },
  button: { alignSelf: 'stretch' },
});
