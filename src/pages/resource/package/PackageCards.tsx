/*
 * Draws the packages in one of three ways: nothing for an empty list, a wide card for a single
 * offer, and a row that scrolls sideways for two or more. The choice lives in the parent: a press
 * sends an id through `onChoose`, and the card whose id matches `current` is marked.
 */
import { StyleSheet, View } from 'react-native';
import type { ResourcePackageConfig } from '@/api/record/resource/packages';
import { knownAmount } from '@/api/value/knownAmount';
import { Card } from '@/components/ui/Card';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CornerTick } from '@/components/ui/tag/CornerTick';
import { colors, radii, spacings } from '@/components/ui/theme';
import { discountOf } from '../discount';
import { DiscountTag } from './DiscountTag';

interface PackageCardsProps {
  /**
   * Expected with a price and a number of leads, which are printed without a fallback;
   * `BuyResource` filters out offers that lack either.
   */
  offers: readonly ResourcePackageConfig[];
  current?: ResourcePackageConfig;
  onChoose(id: string): void;
}

/** The packages of leads that can be bought. */
export function PackageCards({ offers, current, onChoose }: PackageCardsProps) {
  // Two elements are enough to tell none, one and several apart. A single offer can't be pressed,
  // and needn't be: the parent takes the first offer as `current` when nothing is chosen.
  const [first, second] = offers;
  if (!first) return null;
  if (!second) return <OnlyOffer offer={first} />;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {offers.map((offer) => {
        // The chosen card is disabled, so a press can't choose it twice or take the choice back.
        // With `current` undefined no card is marked.
        const selected = offer.id === current?.id;
        return (
          <Touch
            key={offer.id}
            disabled={selected}
            accessibilityState={{ selected }}
            style={[styles.card, selected && styles.selected]}
            onPress={() => onChoose(offer.id)}
          >
            <DiscountTag discount={discountOf(offer.price, offer.originPrice)} style={styles.tag} />
            <Txt size={12} color="c6">
              资源包购买
            </Txt>
            <Txt size={20} bold>
              {offer.resourceNum}条
            </Txt>
            <View style={styles.price}>
              <Txt bold color="primary">
                {offer.price}元/月
              </Txt>
              <Before offer={offer} label="原价:" />
            </View>
            {selected && <CornerTick />}
          </Touch>
        );
      })}
    </ScrollView>
  );
}

/**
 * Takes no `current` and shows no mark, as there is nothing to choose between.
 */
const OnlyOffer = ({ offer }: { offer: ResourcePackageConfig }) => (
  <Card apart style={styles.only}>
    <View style={styles.title}>
      <Txt size={16} bold>
        资源包购买
      </Txt>
      <DiscountTag discount={discountOf(offer.price, offer.originPrice)} />
    </View>
    <View style={styles.title}>
      <Txt size={20} bold>
        {offer.resourceNum}条资源
      </Txt>
      <View style={styles.end}>
        <Txt size={16} bold color="primary">
          ￥{offer.price}元/月
        </Txt>
        <Before offer={offer} label="原价：" />
      </View>
    </View>
  </Card>
);

/**
 * The original price, struck through. Unlike the price it may be missing, as the filter in
 * `BuyResource` doesn't look at it; an amount that `knownAmount` can't give becomes a dash.
 */
const Before = ({ offer, label }: { offer: ResourcePackageConfig; label: string }) => (
  <Txt size={10} color="c9" style={styles.before}>
    {label}
    {knownAmount(offer.originPrice) ?? '—'}元/月
  </Txt>
);

/**
 * Each card has a border in its background colour, so choosing one changes only the colour and
 * moves nothing. The top padding of 26 leaves room for the discount tag, which is placed
 * absolutely, and `overflow` cuts the tag to the rounded corner.
 */
const styles = StyleSheet.create({
  row: { gap: 10, paddingHorizontal: spacings.page, paddingBottom: spacings.card },
  card: {
    width: 124,
    alignItems: 'center',
    gap: 8,
    paddingTop: 26,
    borderRadius: radii.card,
    borderWidth: 1,
    borderColor: colors.cf,
    backgroundColor: colors.cf,
    overflow: 'hidden',
  },
  selected: { borderColor: colors.primary },
  tag: { position: 'absolute', top: 0, left: 0 },
  price: { alignSelf: 'stretch', alignItems: 'center', gap: 4, paddingVertical: 10, backgroundColor: colors.bg3 },
  before: { textDecorationLine: 'line-through' },
  only: { gap: 14, padding: 14 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  end: { alignItems: 'flex-end', gap: 4 },
});
