/*
 * Draws a card with the points of one score category: a title with the current and the total
 * score, and a grid of items below. An item can be pressed only if it has both a handler and
 * points, and Item derives its role, its underline and its disabled state from that one test.
 */
import { StyleSheet, View } from 'react-native';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface ScoreItem {
  label: string;
  value: number;
  /** Offered only where there are points. */
  handlePress?(): void;
}

interface ScoreItemCardProps {
  title: string;
  /**
   * Shown as passed in; it isn't added up from the items, so the caller must keep the two in step.
   */
  current: number;
  total: number;
  /**
   * The labels serve as keys in the grid and must differ within a card.
   */
  items: ScoreItem[];
}

/** The points of one category. */
export const ScoreItemCard = ({ title, current, total, items }: ScoreItemCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Txt size={16} bold>
        {title}
      </Txt>
      <Txt size={12} color="c6">
        当前总分:{current}/{total}
      </Txt>
    </View>
    <Grid items={items.map((item) => <Item key={item.label} item={item} />)} />
  </View>
);

function Item({ item: { label, value, handlePress } }: { item: ScoreItem }) {
  // With a handler, a value of 5 gives an underlined link, while 0 gives a plain red '+0分' that
  // can't be pressed. Boolean is needed because the bare expression could yield 0 or undefined.
  const isLink = Boolean(handlePress && value);
  return (
    <Touch
      disabled={!isLink}
      accessibilityRole={isLink ? 'button' : undefined}
      style={styles.item}
      onPress={handlePress}
    >
      <Txt size={18} bold color={value ? 'primary' : 'red'} style={isLink && styles.link}>
        +{value}分
      </Txt>
      <Txt size={12} color="c9" numberOfLines={1}>
        {label}
      </Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, paddingBottom: 2, borderRadius: radii.card, backgroundColor: colors.cf },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  item: { alignItems: 'center', gap: 4, paddingVertical: 10, borderRadius: 8, backgroundColor: colors.cf9 },
  link: { textDecorationLine: 'underline' },
});
