/*
 * Gives a scroll area pull-to-refresh in a browser by following touches on a `div` around it. A
 * touch start decides whether the gesture counts, moves shift the spinner, and the end calls
 * `onRefresh` if the pull was long enough.
 */
import { type ReactNode, type TouchEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '../theme';

interface PullRefreshProps {
  refreshing: boolean;
  onRefresh?(): void;
  /** The scroll area, which wraps itself in its refresh control. */
  children?: ReactNode;
}

/**
 * Finger travel in pixels that triggers a refresh; the spinner moves half as far. A pull of 40
 * shifts it by 20 and does nothing, one of 80 is capped at 60, shifts it by 30 and refreshes.
 */
const distance = 60;

/** Whether the finger is on something that can itself be pulled down first, or on a dialog over the area. */
function isScrolled(touched: Element | null, area: Element): boolean {
  if (touched === area) return false;
  // Running out of parents means the touch came from outside the area's DOM, as from a portal,
  // whose events still bubble here through React.
  return !touched || touched.scrollTop > 0 || isScrolled(touched.parentElement, area);
}

/** React Native's own control does nothing in a browser. */
export function PullRefresh({ refreshing, onRefresh, children }: PullRefreshProps) {
  const start = useRef<number | null>(null);
  const [pulled, setPulled] = useState(0);

  const begin = ({ target, currentTarget, touches }: TouchEvent) => {
    const isAtTop = !isScrolled(target as Element, currentTarget);
    start.current = isAtTop ? (touches[0]?.clientY ?? null) : null;
  };
  const move = ({ touches }: TouchEvent) => {
    if (start.current !== null)
      setPulled(Math.max(0, Math.min(distance, (touches[0]?.clientY ?? 0) - start.current) / 2));
  };
  const end = () => {
    start.current = null;
    setPulled(0);
    // `pulled` still holds this render's value, despite the reset above.
    if (pulled * 2 >= distance) onRefresh?.();
  };

  const shift = refreshing ? distance / 2 : pulled;
  return (
    <div onTouchStart={begin} onTouchMove={move} onTouchEnd={end} onTouchCancel={() => setPulled(0)} style={area}>
      {children}
      {shift > 0 && (
        <View style={[styles.mark, { transform: [{ translateY: shift }] }]}>
          <ActivityIndicator size="small" color={colors.primary} />
        </View>
      )}
    </div>
  );
}

const area = {
  display: 'flex',
  flexDirection: 'column',
  flex: '1 1 auto',
  minHeight: 0,
  position: 'relative',
} as const;

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: -24,
    alignSelf: 'center',
    padding: 6,
    borderRadius: 20,
    backgroundColor: colors.cf,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
});
