import type { PayAccountBalance } from '../record/payment';

const inHundredths = (coins = 0) => Math.round(coins * 100);

/** The coins that a user can spend. */
export const coinBalance = ({ userBalance, userGiftAmount }: PayAccountBalance = {}): number =>
  (inHundredths(userBalance) + inHundredths(userGiftAmount)) / 100;
