import type { PayAccountBalance } from '../record/resource/payment';

const inHundredths = (coins = 0) => Math.round(coins * 100);

/** The coins that a user can spend. */
export const coinBalance = (balance?: PayAccountBalance | null): number =>
  (inHundredths(balance?.userBalance) + inHundredths(balance?.userGiftAmount)) / 100;
