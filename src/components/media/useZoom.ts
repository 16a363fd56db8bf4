import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, PanResponder, type PanResponderGestureState } from 'react-native';

interface Frame {
  width: number;
  height: number;
  /** A tap, or a swipe down while nothing is zoomed. */
  onClose(): void;
}

const largest = 4;
/** How far a finger may wander during a tap, and how far a swipe down must go. */
const tapSlip = 8;
const swipe = 90;

const between = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

/** Moves and zooms what fills a frame; sideways swipes at its normal size are left to whoever pages through frames. */
export function useZoom(frame: Frame) {
  const latest = useRef(frame);
  useEffect(() => {
    latest.current = frame;
  });
  const [{ pan, x, y, scale }] = useState(() => {
    const x = new Animated.Value(0);
    const y = new Animated.Value(0);
    const scale = new Animated.Value(1);
    const zoom = follow(
      () => latest.current,
      (to) => {
        x.setValue(to.x);
        y.setValue(to.y);
        scale.setValue(to.scale);
      },
    );
    return { pan: PanResponder.create(zoom), x, y, scale };
  });
  return { panHandlers: pan.panHandlers, transform: [{ translateX: x }, { translateY: y }, { scale }] };
}

function follow(frame: () => Frame, place: (to: { x: number; y: number; scale: number }) => void) {
  let now = { x: 0, y: 0, scale: 1 };
  /** Where things stood when a finger last came or went. */
  let base = { ...now, fingers: 0, cx: 0, cy: 0, apart: 1 };
  let moved = false;

  /** The fingers' middle, from that of the frame, and how far they are apart. */
  const spread = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    const [a, b = a] = touches;
    const { width, height } = frame();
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
    if (fingers > 1 || Math.hypot(dx, dy) > tapSlip) moved = true;
    const { width, height } = frame();
    const scale = Math.max(1, Math.min(largest, (base.scale * apart) / base.apart));
    // What lies between the fingers stays between them.
    const x = cx - ((base.cx - base.x) * scale) / base.scale;
    const y = cy - ((base.cy - base.y) * scale) / base.scale;
    now =
      scale > 1
        ? { scale, x: between(x, ((scale - 1) * width) / 2), y: between(y, ((scale - 1) * height) / 2) }
        : { scale, x: 0, y: fingers > 1 ? 0 : Math.max(0, y) };
    place(now);
  };

  const settle = () => {
    if (now.scale === 1) now = { scale: 1, x: 0, y: 0 };
    place(now);
  };

  return {
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant: (event: GestureResponderEvent) => {
      moved = false;
      base = { ...now, ...spread(event) };
    },
    onPanResponderMove: move,
    onPanResponderRelease: () => {
      if (!moved || (now.scale === 1 && now.y > swipe)) return frame().onClose();
      settle();
    },
    onPanResponderTerminationRequest: () => now.scale === 1 && now.y < tapSlip && base.fingers < 2,
    onPanResponderTerminate: settle,
  };
}
