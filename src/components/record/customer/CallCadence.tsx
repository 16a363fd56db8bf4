/*
 * Draws five markers along a line, one for each call target, and lights those that are met. What
 * is lit comes from the customer's record if there is one, otherwise from the keys that the caller
 * passes. The component keeps no state: a tap reports the new list of keys, and the markers change
 * once the caller passes it back.
 */
import { StyleSheet, View } from 'react-native';
import type { CallCadenceKey } from '@/api/record/customer/customer';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface CallCadenceProps {
  /** A customer's record tells which targets are met; `activeKey` counts only without it. */
  info?: Partial<Record<CallCadenceKey, unknown>>;
  activeKey?: readonly CallCadenceKey[];
  /** Makes each marker a toggle. */
  handleChange?(lit: CallCadenceKey[]): void;
  large?: boolean;
  /**
   * Gives the connecting line the theme's `cf` colour in place of its light grey.
   */
  whiteLine?: boolean;
}

/**
 * `count` stands in the circle and `label` below it. The order here is the order on screen.
 */
const targets: { label: string; count: number; key: CallCadenceKey }[] = [
  { label: '3min', count: 1, key: 'callsThreeMin' },
  { label: '3h', count: 2, key: 'callsThreeHour' },
  { label: '6h', count: 3, key: 'callsSixHour' },
  { label: '24h', count: 4, key: 'callsOneDay' },
  { label: '48h', count: 6, key: 'callsTwoDay' },
];

/** How soon and how often a customer was called: so many times within so long after the entry. */
export function CallCadence({ info, activeKey = [], handleChange, large, whiteLine }: CallCadenceProps) {
  // Any truthy field lights its marker, whatever its type. An empty record lights none and doesn't
  // fall back to `activeKey`.
  const lit = info ? targets.map(({ key }) => key).filter((key) => info[key]) : activeKey;
  // Hands over a new array and leaves the given one as it is. Added keys go to the end, so the
  // list needn't follow the order of `targets`: with the 6h marker lit, a tap on 3min reports
  // 'callsSixHour', 'callsThreeMin'.
  const toggle = (key: CallCadenceKey) =>
    handleChange?.(lit.includes(key) ? lit.filter((other) => other !== key) : [...lit, key]);

  return (
    <View style={styles.row}>
      <View style={[styles.line, whiteLine && styles.white]} />
      {targets.map(({ label, count, key }) => (
        <Target
          key={key}
          label={label}
          count={count}
          isLit={lit.includes(key)}
          large={large}
          onPress={handleChange && (() => toggle(key))}
        />
      ))}
    </View>
  );
}

interface TargetProps {
  label: string;
  count: number;
  isLit: boolean;
  large?: boolean;
  onPress?(): void;
}

function Target({ label, count, isLit, large, onPress }: TargetProps) {
  // A plain view leaves the taps to what surrounds the marker, such as a customer card that opens
  // on a tap.
  const Frame = onPress ? Touch : View;
  return (
    <Frame
      accessibilityState={{ selected: isLit }}
      style={[styles.target, large && styles.largeTarget]}
      {...(onPress && { onPress })}
    >
      <Txt size={8} color="cf" allowFontScaling={false} style={[styles.circle, isLit && styles.lit]}>
        {count}
      </Txt>
      <Txt size={large ? 12 : 10} color="c9">
        {label}
      </Txt>
    </Frame>
  );
}

/**
 * The line's `top` of 6.5 follows from the circles: half their height of 14 less half the line's
 * height of 1. A new size for the circles needs a new `top`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Through the middle of the circles.
  line: { position: 'absolute', left: 0, right: 0, top: 6.5, height: 1, backgroundColor: '#f2f2f2' },
  white: { backgroundColor: colors.cf },
  target: { minWidth: 34, alignItems: 'center', gap: 2 },
  largeTarget: { minWidth: 50 },
  circle: {
    width: 14,
    lineHeight: 14,
    borderRadius: 7,
    textAlign: 'center',
    backgroundColor: '#DCDCDC',
    overflow: 'hidden',
  },
  lit: { backgroundColor: colors.primary },
});
