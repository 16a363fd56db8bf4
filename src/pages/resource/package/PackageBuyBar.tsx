/*
 * Shows the price of the chosen package beside the buy button. It keeps no state: `BuyResource`
 * decides which offer is shown, when the button is busy and what a press does.
 */
import { StyleSheet, View } from 'react-native';
import type { ResourcePackageConfig } from '@/api/record/resource/packages';
import { Button } from '@/components/ui/button/Button';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { discountOf } from '../discount';
import { DiscountTag } from './DiscountTag';

interface PackageBuyBarProps {
  /**
   * Missing while nothing can be bought or the data is loading. The price is then a dash, and a
   * press still reaches `onBuy`, which answers with a toast.
   */
  offer?: ResourcePackageConfig;
  buying: boolean;
  onBuy(): void;
}

/** What the chosen package costs, and the step to buy it. */
export function PackageBuyBar({ offer, buying, onBuy }: PackageBuyBarProps) {
  // Either price may be missing here. A result that is undefined, 0 or empty leads to the text for
  // no discount, so this line of the bar is filled in both cases.
  const discount = discountOf(offer?.price, offer?.originPrice);
  return (
    <FootBar style={styles.bar}>
      <View style={styles.texts}>
        <Txt size={20} bold color="warning">
          ￥{offer?.price ?? '—'}
        </Txt>
        {discount ? (
          <DiscountTag discount={discount} />
        ) : (
          <Txt size={10} color="c9">
            无优惠
          </Txt>
        )}
      </View>
      <Button label="立即购买" size="large" busy={buying} onPress={onBuy} style={styles.button} />
    </FootBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: spacings.page,
    paddingVertical: 10,
  },
  texts: { flex: 1, gap: 2 },
  button: { minWidth: 140 },
});
