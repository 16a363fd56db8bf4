/*
 * Draws two kinds of bubble for a single house, each ending in a small triangle that points down
 * at its place. The plain one lays a round badge with the price over the left end of a label with
 * the name. The other one joins price, name and two cells into one bar, and its colour tells
 * whether the house is the active one.
 */
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import { inTenThousands } from '@/components/record/house/houseFacts';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface HouseBubbleProps {
  name: string;
  price?: Amount;
}

/** A house and what a square metre costs there. */
export const HouseBubble = ({ name, price }: HouseBubbleProps) => (
  <View style={styles.frame}>
    <View style={styles.label}>
      <Txt size={12} bold numberOfLines={1}>
        {name || '—'}
      </Txt>
    </View>
    <View style={styles.badge}>
      <Txt size={12} bold color="cf">
        {inTenThousands(price, 1)}
      </Txt>
      <Txt size={8} color="cf">
        万/㎡
      </Txt>
    </View>
    <View style={[styles.pointer, styles.raised]} />
  </View>
);

/** The bubble of a house on the map of customers, with places for the number of those who want it. */
export const CustomerHouseBubble = ({ name, price, isActive }: HouseBubbleProps & { isActive: boolean }) => {
  // The price part and the pointer share this colour, so that they change together.
  const color = isActive ? colors.primary : colors.bg1;
  return (
    <View style={styles.frame}>
      <View style={styles.parts}>
        <View style={[styles.price, { backgroundColor: color }]}>
          <Txt size={10} color="cf">
            {inTenThousands(price)}万
          </Txt>
          <Txt size={8} color="cf">
            合作
          </Txt>
        </View>
        <Txt size={10} color="primary" numberOfLines={1} style={styles.name}>
          {name || '—'}
        </Txt>
        <Cell label="客户数" />
        <Cell label="平台" />
      </View>
      <View style={[styles.pointer, { borderTopColor: color }]} />
    </View>
  );
};

/** A place for a number that nothing counts yet. */
const Cell = ({ label }: { label: string }) => (
  <View style={styles.cell}>
    <Txt size={8} color="c6">
      —
    </Txt>
    <Txt size={8} color="c9">
      {label}
    </Txt>
  </View>
);

/**
 * Width and height of the round badge, from which the label is measured. The badge is placed
 * absolutely and takes no room itself, so the label's margins of (54 − 40) / 2 = 7 make up for its
 * height, and the left padding of 54 + 6 = 60 keeps the name clear of it.
 */
const badge = 54;

/**
 * The pointer is a box without a size of its own: only its top border has a colour, which shows as
 * a triangle 6 high. `raised` pulls it up by 7 across the label's lower margin; the bar has no
 * such margin, so its pointer does without.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  label: {
    height: 40,
    maxWidth: 150,
    justifyContent: 'center',
    marginVertical: (badge - 40) / 2,
    paddingLeft: badge + 6,
    paddingRight: 16,
    borderTopLeftRadius: badge / 2,
    borderBottomLeftRadius: badge / 2,
    borderTopRightRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: colors.cf,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  badge: {
    position: 'absolute',
    left: 0,
    top: 0,
    width: badge,
    height: badge,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: colors.cf,
    borderRadius: badge / 2,
    backgroundColor: colors.bg2,
  },
  pointer: { width: 0, borderWidth: 6, borderBottomWidth: 0, borderColor: 'transparent' },
  /** Closes the gap under the label, which is less high than the badge. */
  raised: { marginTop: (40 - badge) / 2, borderTopColor: colors.cf },
  parts: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 30,
    paddingRight: 4,
    borderRadius: 4,
    backgroundColor: colors.bg3,
    overflow: 'hidden',
  },
  price: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  name: { maxWidth: 90 },
  cell: { alignItems: 'center', paddingHorizontal: 4, borderRadius: 2, backgroundColor: colors.cf },
});
