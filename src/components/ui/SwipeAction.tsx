import type { LucideIcon } from 'lucide-react-native';
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, PanResponder, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { slip } from '@/store/taps';
import { Touch } from './Touch';
import { Txt } from './Txt';
import { type Color, colors, isDeletion } from './theme';

interface SwipeButtonProps {
  icon?: LucideIcon;
  label: string;
  color?: Color;
  backgroundColor?: string;
  onPress?(): void;
}

interface SwipeActionProps extends SwipeButtonProps {
  /** The id of the row's record: the action hides when the row is used for another one. */
  owner: string;
  /** A second action, right of the first. */
  beside?: SwipeButtonProps;
  /** Without it the row can't be swiped. */
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const buttonWidth = 72;
const flick = 0.3;

/** Only one row shows its action at a time. */
let closeOpen: (() => void) | undefined;

/** A row that uncovers an action at its right end when it is swiped to the left. */
export function SwipeAction({ owner, beside, onPress, style, children, ...button }: SwipeActionProps) {
  // From the first move until the action is hidden, taps don't reach what the row shows.
  const [covered, setCovered] = useState(false);
  const [{ shift, pan, close }] = useState(() => swipe(setCovered, beside ? 2 * buttonWidth : buttonWidth));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another owner is another row
  useLayoutEffect(() => close(false), [owner, close]);
  useEffect(() => () => close(false), [close]);

  if (!onPress) return <View style={[style, styles.row]}>{children}</View>;
  const closing = (act?: () => void) => () => {
    close();
    act?.();
  };
  return (
    <View {...endsClicks} style={[style, styles.row]}>
      {covered && (
        <View style={styles.actions}>
          <SwipeButton {...button} onPress={closing(onPress)} />
          {beside && <SwipeButton {...beside} onPress={closing(beside.onPress)} />}
        </View>
      )}
      <Animated.View {...pan.panHandlers} style={[styles.content, { transform: [{ translateX: shift }] }]}>
        {children}
        {covered && <Touch accessibilityLabel="收起" style={StyleSheet.absoluteFill} onPress={() => close()} />}
      </Animated.View>
    </View>
  );
}

/** In a browser, letting go of the mouse after a swipe clicks whatever lies around the row. */
const endsClicks: ViewProps = { onClick: (event) => event.stopPropagation() };

/** What a swiped row uncovers. */
function SwipeButton({ icon: Icon, label, onPress, ...look }: SwipeButtonProps) {
  const { color, backgroundColor } = isDeletion(label) ? deleting : { ...plain, ...look };
  return (
    <Touch style={[styles.action, { backgroundColor }]} onPress={onPress}>
      {Icon && <Icon size={16} color={colors[color]} />}
      <Txt color={color} style={styles.label}>
        {label}
      </Txt>
    </Touch>
  );
}

const plain = { color: 'primary', backgroundColor: colors.bg3 } as const;
const deleting = { color: 'red', backgroundColor: colors.redBg } as const;

function swipe(cover: (covered: boolean) => void, width: number) {
  const shift = new Animated.Value(0);
  let isOpen = false;
  const move = (open: boolean, animated = true) => {
    isOpen = open;
    if (open) {
      if (closeOpen !== close) closeOpen?.();
      closeOpen = close;
    } else if (closeOpen === close) closeOpen = undefined;
    const toValue = open ? -width : 0;
    const end = ({ finished }: { finished: boolean }) => finished && cover(open);
    if (animated) return Animated.timing(shift, { toValue, duration: 160, useNativeDriver: false }).start(end);
    shift.setValue(toValue);
    cover(open);
  };
  const close = (animated = true) => {
    if (isOpen) move(false, animated);
  };
  const pan = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > slip && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => cover(true),
    onPanResponderMove: (_, { dx }) => shift.setValue(Math.max(-width, Math.min(0, dx - (isOpen ? width : 0)))),
    onPanResponderRelease: (_, { dx, vx }) => move(dx < 0 && (isOpen || dx < -width / 2 || vx < -flick)),
    onPanResponderTerminate: () => move(isOpen),
  });
  return { shift, pan, close };
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  actions: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  action: { width: buttonWidth, alignItems: 'center', justifyContent: 'center', gap: 4 },
  label: { textAlign: 'center', lineHeight: 20 },
  // Up and down, the browser itself scrolls the list.
  content: { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
});
