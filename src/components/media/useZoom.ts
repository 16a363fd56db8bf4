import { useEffect, useState } from 'react';
import { Animated, type GestureResponderEvent, PanResponder, type PanResponderGestureState } from 'react-native';
import { slip } from '@/store/taps';

interface Frame {
  width: number;
  height: number;
  /** A tap, or a swipe down while nothing is zoomed. */
  onClose(): void;
}

const largest = 4;
/** How far a swipe down must go. */
const swipe = 90;

const between = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

/** Moves and zooms the content of a frame. At its normal size it leaves sideways swipes to a carousel around it. */
export function useZoom(frame: Frame) {
  const [{ fit, panHandlers, transform }] = useState(createZoom);
  useEffect(() => fit(frame));
  return { panHandlers, transform };
}

function createZoom() {
  let frame: Frame = { width: 0, height: 0, onClose() {} };
  const translateX = new Animated.Value(0);
  const translateY = new Animated.Value(0);
  const shownScale = new Animated.Value(1);
  let now = { x: 0, y: 0, scale: 1 };
  /** Where things stood when a finger last came or went. */
  let base = { ...now, fingers: 0, cx: 0, cy: 0, apart: 1 };
  let moved = false;

  const place = () => {
    translateX.setValue(now.x);
    translateY.setValue(now.y);
    shownScale.setValue(now.scale);
  };

  /** The fingers' middle, from that of the frame, and how far they are apart. */
  const spread = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    const [a, b = a] = touches;
    const { width, height } = frame;
    if (!a || !b) return { ...base, fingers: 0 };
    return {
      fingers: touches.length,
      cx: (a.pageX + b.pageX - width) / 2,
      cy: (a.pageY + b.pageY - height) / 2,
      apart: Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY) || 1,
    };
  };

  const move = (event: GestureResponderEvent, { dx, dy }: PanResponderGestureState) => {
    const { fingers, cx, cy, apart } = spread(event);
    if (fingers !== base.fingers) base = { ...now, fingers, cx, cy, apart };
    if (fingers > 1 || Math.hypot(dx, dy) > slip) moved = true;
    const { width, height } = frame;
    const scale = Math.max(1, Math.min(largest, (base.scale * apart) / base.apart));
    // The point between the fingers stays between them.
    const x = cx - ((base.cx - base.x) * scale) / base.scale;
    const y = cy - ((base.cy - base.y) * scale) / base.scale;
    now =
      scale > 1
        ? { scale, x: between(x, ((scale - 1) * width) / 2), y: between(y, ((scale - 1) * height) / 2) }
        : { scale, x: 0, y: fingers > 1 ? 0 : Math.max(0, y) };
    place();
  };

  const settle = () => {
    if (now.scale === 1) now = { scale: 1, x: 0, y: 0 };
    place();
  };

  const pan = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant: (event) => {
      moved = false;
      base = { ...now, ...spread(event) };
    },
    onPanResponderMove: move,
    onPanResponderRelease: () => {
      if (!moved || (now.scale === 1 && now.y > swipe)) return frame.onClose();
      settle();
    },
    // Where a popup of Android wants the touch at the second finger, that one hasn't moved yet.
    onPanResponderTerminationRequest: ({ nativeEvent: { touches } }) =>
      now.scale === 1 && now.y < slip && base.fingers < 2 && touches.length < 2,
    onPanResponderTerminate: settle,
  });
  return {
    /** Takes the frame's newest size and `onClose`. */
    fit(next: Frame) {
      frame = next;
    },
    panHandlers: pan.panHandlers,
    transform: [{ translateX }, { translateY }, { scale: shownScale }],
  };
}
