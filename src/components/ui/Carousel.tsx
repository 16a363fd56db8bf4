import { type ReactNode, type Ref, useEffect, useImperativeHandle, useLayoutEffect, useState } from 'react';
import {
  Animated,
  PanResponder,
  type PanResponderGestureState,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { slip } from '@/store/taps';

export interface CarouselHandle {
  goTo(index: number, animated?: boolean): void;
}

interface CarouselProps<Item> {
  ref?: Ref<CarouselHandle>;
  items: readonly Item[];
  renderItem(item: Item, index: number): ReactNode;
  width: number;
  height: number;
  /** Past the last page comes the first. */
  loop?: boolean;
  /** How many pages around the current one are drawn. */
  window?: number;
  duration?: number;
  /** The page on which a move came to rest. */
  onSettle?(index: number): void;
  style?: StyleProp<ViewStyle>;
}

const flick = 0.3;

/** One page for each item, swiped sideways. */
export function Carousel<Item>({ ref, items, renderItem, width, height, loop, ...props }: CarouselProps<Item>) {
  const { window: drawn = 3, duration = 300, onSettle, style } = props;
  // While looping the number of the page goes on beyond the last item; page 0 is the first item.
  const [page, setPage] = useState(0);
  /** The pages take no taps until they rest again: a browser would take the end of a swipe for one. */
  const [isSwiped, setSwiped] = useState(false);
  const [shift] = useState(() => new Animated.Value(0));
  const indexOf = (at: number) => ((at % items.length) + items.length) % items.length;

  const move = (to: number, animated = true) => {
    const target = loop ? to : Math.max(0, Math.min(items.length - 1, to));
    const settled = () => {
      setSwiped(false);
      setPage(target);
      if (target !== page) onSettle?.(indexOf(target));
    };
    if (animated) Animated.timing(shift, { toValue: -target * width, duration, useNativeDriver: false }).start(settled);
    else {
      shift.setValue(-target * width);
      settled();
    }
  };
  useImperativeHandle(ref, () => ({ goTo: move }));

  // A turned phone keeps its page. Moved only after it has been drawn, the strip would show others for a moment.
  useLayoutEffect(() => shift.setValue(-page * width), [shift, width, page]);

  const [{ pan, follow }] = useState(() => swiping(shift));
  useEffect(() => follow({ start: () => setSwiped(true), move, page, width }));

  const around = Math.floor(drawn / 2) || 1;
  const pages = Array.from({ length: 2 * around + 1 }, (_, i) => page - around + i).filter(
    (at) => loop || (at >= 0 && at < items.length),
  );
  if (!items.length) return null;
  return (
    <View style={[{ width, height }, styles.frame, style]} {...pan.panHandlers}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { transform: [{ translateX: shift }], pointerEvents: isSwiped ? 'none' : 'auto' },
        ]}
      >
        {pages.map((at) => (
          <View key={at} style={[styles.page, { width, height, left: at * width }]}>
            {renderItem(items[indexOf(at)] as Item, indexOf(at))}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

interface Place {
  page: number;
  width: number;
  start(): void;
  move(to: number): void;
}

/**
 * Handles the swipe, and is made only once, so that drawing the pages again doesn't interrupt it; `follow` tells it
 * where they are.
 */
function swiping(shift: Animated.Value) {
  let place: Place = { page: 0, width: 0, start() {}, move() {} };
  const end = (_: unknown, { dx, vx }: PanResponderGestureState) => {
    const { move, page, width } = place;
    const isTurned = Math.abs(dx) > width / 2 || Math.abs(vx) > flick;
    move(isTurned ? page - Math.sign(dx) : page);
  };
  const pan = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > slip && Math.abs(dx) > Math.abs(dy),
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove(_, { dx }) {
      place.start();
      shift.setValue(dx - place.page * place.width);
    },
    onPanResponderRelease: end,
    // The page below may take the finger over to scroll.
    onPanResponderTerminate: end,
  });
  const follow = (next: Place) => {
    place = next;
  };
  return { pan, follow };
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  page: { position: 'absolute', top: 0 },
});
