/*
 * Edits a list of price calculations, each with room, price and discount. The list belongs to the
 * caller: adding, editing and removing each build a new array and hand it to `changeValue`.
 * Entries are told apart by `key`, not by position.
 */
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import type { PricingEntry } from '@/api/record/follow/followUp';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { Touch } from '@/components/ui/Touch';
import { colors, radii } from '@/components/ui/theme';

/**
 * Shared by price and discount; the room number is left out because it is free text.
 */
const amount = { isDouble: true, keyboardType: 'numeric', hiddenCard: true } as const;

/** The fields for price calculations that the customer was shown. */
export function FollowPricingFields({ value, changeValue, ...look }: FieldProps<PricingEntry[]>) {
  // A missing list counts as empty, so the first "添加" yields a list of one.
  const entries = value ?? [];
  // Replaces the entry with this key and leaves the others as they are: with keys 0.2 and 0.7,
  // change(0.7, { price: '9000' }) copies the second and keeps the first. New entries get a random
  // key, so removing one doesn't hand its inputs to its neighbour, as keys by index would.
  const change = (key: number, changed: Partial<PricingEntry>) =>
    changeValue(entries.map((entry) => (entry.key === key ? { ...entry, ...changed } : entry)));
  return (
    <FieldFrame
      {...look}
      right={
        <FieldAction
          icon={Plus}
          label="添加"
          accessibilityLabel="添加算价信息"
          onPress={() => changeValue([...entries, { key: Math.random() }])}
        />
      }
    >
      {entries.map(({ key, room, price, discount }) => (
        <View key={key} style={styles.entry}>
          <CardTextInput
            label="房号"
            hiddenCard
            underLine
            value={room}
            changeValue={(text) => change(key, { room: text })}
          />
          <CardTextInput
            {...amount}
            label="价格(元/㎡)"
            underLine
            value={price}
            changeValue={(text) => change(key, { price: text })}
          />
          <CardTextInput
            {...amount}
            label="优惠(万元)"
            value={discount}
            changeValue={(text) => change(key, { discount: text })}
          />
          <Touch
            style={styles.remove}
            accessibilityLabel="移除算价信息"
            hitSlop={8}
            onPress={() => changeValue(entries.filter((entry) => entry.key !== key))}
          >
            <CircleMinus size={18} color={colors.red} />
          </Touch>
        </View>
      ))}
    </FieldFrame>
  );
}

/**
 * The remove button sticks out by 9, half of its 18 wide icon, so that it sits on the corner of
 * the entry; the right margin leaves room for it.
 */
const styles = StyleSheet.create({
  entry: { marginLeft: 12, marginRight: 20, marginBottom: 12, borderRadius: radii.card, backgroundColor: colors.cf9 },
  remove: { position: 'absolute', top: -9, right: -9, borderRadius: 9, backgroundColor: colors.cf },
});
