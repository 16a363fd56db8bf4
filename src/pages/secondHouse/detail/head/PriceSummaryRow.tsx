/*
 * Shows three figures side by side: the price with an arrow for its last change, the rooms and the
 * floor area. The kind of trade decides which price is shown, in which unit and under which
 * caption. A value that isn't known is shown as a dash, so the three columns keep their places.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { transactionTypes } from '@/api/record/secondHouse/secondHouse';
import { knownAmount } from '@/api/value/knownAmount';
import { roomsText } from '@/components/record/secondHouse/listingTexts';
import { FitTxt } from '@/components/ui/FitTxt';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { ToldListing } from '../toldListing';

interface PriceSummaryRowProps {
  listing: ToldListing;
  /** By how much the price has last changed. */
  change: number;
}

/** The price, the rooms and the size. */
export function PriceSummaryRow({ listing, change }: PriceSummaryRowProps) {
  const { rentPriceSum, salePriceSum, houseArea } = listing;
  // A missing type becomes NaN, which equals no known type: the sale price is then shown with the
  // unit 万 and no caption.
  const type = Number(listing.transactionType);
  const isRent = type === transactionTypes.rent;
  // A listing for both sale and rent shows the sale price as its figure and has the rent in the
  // caption. With a sale price of 280 and a rent of 3000 that is "280万" above "租金：3000元/月". The
  // map is built for every type, but its rent text is used for this one only.
  const captions: Record<number, string | undefined> = {
    [transactionTypes.sale]: '出售价格',
    [transactionTypes.rent]: '出租价格',
    [transactionTypes.both]: `租金：${knownAmount(rentPriceSum) ?? '—'}元/月`,
  };
  return (
    <View style={styles.row}>
      <Figure
        value={knownAmount(isRent ? rentPriceSum : salePriceSum) ?? '—'}
        unit={isRent ? '元/月' : '万'}
        caption={captions[type]}
      >
        {change > 0 && <ArrowUp aria-label="上升" size={14} color={colors.warning} />}
        {change < 0 && <ArrowDown aria-label="下降" size={14} color={colors.primary} />}
      </Figure>
      <View style={styles.line} />
      <Figure value={roomsText(listing) ?? '—'} caption="户型" />
      <View style={styles.line} />
      <Figure value={knownAmount(houseArea) ?? '—'} unit="㎡" caption="房屋面积" />
    </View>
  );
}

interface FigureProps {
  value: string | number;
  unit?: string;
  caption?: string;
  children?: ReactNode;
}

/**
 * The unit is nested in the value's text so that both are laid out as one line. The children, here
 * the arrow, stand beside that text and not in it.
 */
const Figure = ({ value, unit, caption, children }: FigureProps) => (
  <View style={styles.figure}>
    <View style={styles.value}>
      <FitTxt size={16} bold color="primary" style={styles.text}>
        {value}
        {unit && (
          <Txt size={10} color="primary">
            {unit}
          </Txt>
        )}
      </FitTxt>
      {children}
    </View>
    <FitTxt size={12} color="c9">
      {caption}
    </FitTxt>
  </View>
);

/**
 * flex 1 gives the three figures equal widths whatever their texts, which keeps the dividing lines
 * in place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6 },
  line: { width: 1, height: 26, backgroundColor: colors.ce },
  figure: { flex: 1, minWidth: 0, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  value: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
