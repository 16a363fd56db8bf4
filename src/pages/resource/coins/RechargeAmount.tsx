/*
 * Offers a text field and a row of tiles for the same amount. The amount itself belongs to the
 * parent and changes only through `onChange`; kept here is just which tile was tapped last. That
 * is separate on purpose, as a tile is marked for having been tapped, not because the typed text
 * happens to equal it. The limits named in the hints are not enforced here but when the order is
 * placed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldInput } from '@/components/form/FieldInput';
import { Card } from '@/components/ui/Card';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CornerTick } from '@/components/ui/tag/CornerTick';
import { colors, radii } from '@/components/ui/theme';

/**
 * Texts and not numbers, because they are handed to `onChange` and compared with the typed text as
 * they are.
 */
const quickAmounts = ['1000', '2000', '3000'];

interface RechargeAmountProps {
  amount: string;
  onChange(amount: string): void;
  /** The coins are for the user's own account. */
  isOwn: boolean;
}

/** Lets the user type an amount, or choose one of a few. */
export function RechargeAmount({ amount, onChange, isOwn }: RechargeAmountProps) {
  // Reads `amount` on the first render only: an initial '1000' marks the first tile, but a later
  // change by the parent wouldn't move the mark.
  const [tapped, setTapped] = useState<string | undefined>(amount);
  const type = (typed: string) => {
    onChange(typed);
    // Text equal to the tapped tile keeps its mark. From '1000', deleting a digit gives '100' and
    // clears it; typing the 0 again gives '1000', but now nothing is tapped and the tile stays
    // unmarked.
    if (typed !== tapped) setTapped(undefined);
  };
  // Sets both, as the amount alone would fill the field without marking the tile.
  const choose = (quick: string) => {
    onChange(quick);
    setTapped(quick);
  };
  return (
    <>
      <Card apart style={styles.card}>
        <Txt bold>{isOwn ? 'Tesmora币' : '公司话费/推广费'}</Txt>
        <View style={styles.entry}>
          <Txt size={24} bold>
            ￥
          </Txt>
          <FieldInput
            value={amount}
            onChangeText={type}
            placeholder="请输入充值金额"
            accessibilityLabel="充值金额"
            keyboardType="numeric"
            style={styles.input}
          />
        </View>
        <Txt size={12} color="primary">
          *{isOwn ? '充值不可低于500元' : '此充值为充值公司话费/推广费'}
        </Txt>
      </Card>
      <Card apart style={styles.card}>
        <Txt bold>快速充值</Txt>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {quickAmounts.map((quick) => {
            // A marked tile is disabled; it becomes tappable again as soon as the text is edited
            // to something else.
            const selected = quick === tapped;
            return (
              <Touch
                key={quick}
                disabled={selected}
                accessibilityState={{ selected }}
                style={[styles.tile, selected && styles.selected]}
                onPress={() => choose(quick)}
              >
                <Txt size={16} bold color={selected ? 'primary' : 'c3'}>
                  ￥{quick}
                </Txt>
                {selected && <CornerTick />}
              </Touch>
            );
          })}
        </ScrollView>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 14 },
  entry: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: colors.cf6 },
  input: { flex: 1, height: 48, fontSize: 24, fontWeight: 'bold' },
  tiles: { flexGrow: 1, gap: 10 },
  tile: {
    flexGrow: 1,
    minWidth: 88,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.card,
    borderWidth: 1,
    borderColor: colors.ce,
    overflow: 'hidden',
  },
  selected: { borderColor: colors.bg1, backgroundColor: colors.bg3 },
});
