import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { slip } from '@/store/taps';
import { ShadowBox } from './ShadowBox';
import { colors } from './theme';

interface FloatingCardProps {
  width: number;
  radius?: number;
  /** Where it starts: the distances from the window's right edge, and from the middle up to its top. */
  right?: number;
  aboveMiddle?: number;
  /** It keeps its place while it is hidden. */
  hidden?: boolean;
  children: ReactNode;
}

/** How much of the card always stays in the window, so that it can be dragged back. */
const reach = 40;

const gap = 4;
/** The part of the window's width that each card on screen takes, counted from the right edge. */
const taken = new Set<{ from: number; to: number }>();

/** A card opens beside those that are there already. */
function useFreePlace(width: number, right: number, hidden = false) {
  const [place, setPlace] = useState(right);
  useLayoutEffect(() => {
    if (hidden) return;
    const others = [...taken];
    const isFree = (at: number) => others.every(({ from, to }) => at >= to || at + width <= from);
    const from = Math.min(...[right, ...others.map(({ to }) => to)].filter((at) => at >= right && isFree(at)));
    const own = { from, to: from + width + gap };
    taken.add(own);
    setPlace(from);
    return () => void taken.delete(own);
  }, [width, right, hidden]);
  return place;
}

/**
 * Floats above every screen, at the right edge until it is dragged elsewhere; a shorter touch is a tap on what it
 * shows. Whatever lies around it takes its own touches.
 */
export function FloatingCard({ width, radius = 8, aboveMiddle = 100, hidden, children, ...props }: FloatingCardProps) {
  const window = useWindowDimensions();
  const right = useFreePlace(width, props.right ?? 0, hidden);
  const [height, setHeight] = useState(0);
  const [dragged, setDragged] = useState(false);
  const [{ place, panHandlers, fit }] = useState(() => drag(setDragged));
  const top = window.height / 2 - aboveMiddle;
  useEffect(() => {
    const lowest = window.height - top - Math.min(reach, height);
    fit({ left: right + reach - window.width, right: right + width - reach, top: -top, bottom: lowest });
  }, [fit, window, width, right, height, top]);
  if (hidden) return null;

  return (
    <Animated.View
      {...panHandlers}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.place, { top, right, width, transform: place.getTranslateTransform() }]}
    >
      <ShadowBox radius={radius} style={styles.card}>
        {/* In a browser, letting go of the mouse would click what lies under it. */}
        <View style={{ pointerEvents: dragged ? 'none' : 'auto' }}>{children}</View>
      </ShadowBox>
    </Animated.View>
  );
}

type Bounds = Record<'left' | 'right' | 'top' | 'bottom', number>;

const between = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));

function drag(tell: (dragged: boolean) => void) {
  const place = new Animated.ValueXY();
  let bounds: Bounds = { left: 0, right: 0, top: 0, bottom: 0 };
  let from = { x: 0, y: 0 };
  let now = from;
  const move = (x: number, y: number) => {
    now = { x: between(bounds.left, x, bounds.right), y: between(bounds.top, y, bounds.bottom) };
    place.setValue(now);
  };
  const end = () => tell(false);
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.max(Math.abs(dx), Math.abs(dy)) > slip,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant() {
      from = now;
      tell(true);
    },
    onPanResponderMove: (_, { dx, dy }) => move(from.x + dx, from.y + dy),
    onPanResponderRelease: end,
    onPanResponderTerminate: end,
  });
  const fit = (next: Bounds) => {
    bounds = next;
    move(now.x, now.y);
  };
  return { place, panHandlers, fit };
}

const styles = StyleSheet.create({
  place: { position: 'absolute', touchAction: 'none', userSelect: 'none' } as ViewStyle,
  card: { backgroundColor: colors.cf },
});
