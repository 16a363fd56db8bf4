/*
 * Shows the fee next to the coins held and offers to top up or to leave. It doesn't compare the
 * two amounts: whether the coins suffice is settled before this view is chosen.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { PaymentNeeded } from '@/api/record/resource/payment';
import { coinBalance } from '@/api/value/coinBalance';
import { toMoney } from '@/api/value/format';
import { PillButton } from '@/components/ui/button/PillButton';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { TransferCard } from './TransferCard';

interface LowBalanceViewProps {
  /**
   * The balance is worked out by `coinBalance` as in `CoinPayConfirm`, so both cards show the same
   * amount for the same account.
   */
  info: PaymentNeeded;
  onClose(): void;
  /**
   * Only reports the press; `TransferDialog` closes itself first and then opens the page for
   * topping up.
   */
  goCharge(): void;
}

/** The user's coins don't cover the fee. */
export const LowBalanceView = ({ info, onClose, goCharge }: LowBalanceViewProps) => (
  <View style={styles.frame}>
    <TransferCard onClose={onClose}>
      <Image source={require('@/asset/img/record/coins.svg')} style={styles.picture} />
      <Txt bold style={styles.text}>
        您当前余额不足，无法转客户，请充值余额哦~
      </Txt>
      <Txt size={12} color="c6">
        转客户金额：
        <Txt size={16} bold color="primary">
          {info.chargeFee ?? 0}
        </Txt>
        币/条
      </Txt>
      <Txt size={12} color="c6">
        个人Tesmora币：{toMoney(coinBalance(info.payAccountBalanceDTO))}
      </Txt>
      <PillButton label="充值余额" onPress={goCharge} style={styles.button} />
      <Touch onPress={onClose} hitSlop={8}>
        <Txt color="c9">我再看看</Txt>
      </Touch>
    </TransferCard>
  </View>
);

/**
 * The frame's radius is the card's plus the padding of 4, which keeps the two curves parallel.
 */
const styles = StyleSheet.create({
  frame: { padding: 4, borderRadius: radii.sheet + 4, backgroundColor: colors.bg2 },
  picture: { width: 120, height: 80 },
  text: { lineHeight: 20, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
