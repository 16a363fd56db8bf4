/*
 * Shows the fee of a transfer beside the user's coins and asks for a decision. It sends no request
 * itself: the consent goes to the caller through `confirmPay`, and the only state it touches is
 * the `dontReminderPay` flag in the store.
 */
import { StyleSheet, View } from 'react-native';
import type { PaymentNeeded } from '@/api/record/resource/payment';
import { coinBalance } from '@/api/value/coinBalance';
import { toMoney } from '@/api/value/format';
import { PillButton } from '@/components/ui/button/PillButton';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { radii } from '@/components/ui/theme';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { TransferCard } from './TransferCard';

interface CoinPayConfirmProps {
  /** What is bought. */
  title?: string;
  /**
   * A missing `chargeFee` is shown as 0.
   */
  info: PaymentNeeded;
  /**
   * The card doesn't close itself after this; the caller decides what is shown next.
   */
  confirmPay(): void;
  onClose(): void;
}

/** Asks for the user's consent to a fee. */
export function CoinPayConfirm({ title, info, confirmPay, onClose }: CoinPayConfirmProps) {
  // Pays nothing now: it stores the wish and closes. `TransferDialog` reads the flag at the next
  // transfer and then sends `personalPay` 1 at once, without showing this card first.
  const payUnasked = () => {
    store.dispatch(updateInfo({ dontReminderPay: true }));
    onClose();
  };
  return (
    <TransferCard onClose={onClose}>
      <Txt style={styles.text}>
        {title ? `您正在购买【${title}】操作，` : '本次转客源'}将扣除
        <Txt size={24} bold color="primary">
          {/* The unit stays with its number. */}
          {`${info.chargeFee ?? 0}\u2060个`}
        </Txt>
        Tesmora币，请确认！
      </Txt>
      <View style={styles.balance}>
        <Txt size={12} color="c6">
          个人Tesmora币：{toMoney(coinBalance(info.payAccountBalanceDTO))}
        </Txt>
      </View>
      <Txt size={10} color="c9">
        支付操作不可撤回，无法退款，请确认~
      </Txt>
      <PillButton label="确认转客户" onPress={confirmPay} style={styles.button} />
      <Touch onPress={payUnasked} hitSlop={8}>
        <Txt color="c9">不再提醒</Txt>
      </Touch>
    </TransferCard>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 12, lineHeight: 30, textAlign: 'center' },
  balance: {
    alignSelf: 'stretch',
    alignItems: 'center',
    padding: 10,
    borderWidth: 1,
    borderColor: '#e5eef6',
    borderRadius: radii.card,
  },
  button: { alignSelf: 'stretch' },
});
