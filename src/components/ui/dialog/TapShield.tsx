import { useLayoutEffect, useSyncExternalStore } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

/** Milliseconds: by then a closing layer has faded away, and the second tap of a double tap has come. */
const heldFor = 400;
/** How far from the first the second tap may land. */
const reach = 24;

interface Place {
  left: number;
  top: number;
}

let lastTouch: Place | undefined;
let held: 'all' | Place | undefined;
let release: ReturnType<typeof setTimeout> | undefined;
const shields = new Set<() => void>();

function hold(what: typeof held) {
  held = what;
  for (const draw of shields) draw();
}

function holdForAMoment(what: typeof held) {
  clearTimeout(release);
  release = setTimeout(hold, heldFor, undefined);
  hold(what);
}

/**
 * Blocks all taps for a moment: the second tap of a double tap must not hit what lay beneath the layer that the first
 * one closed.
 */
export const holdTaps = () => holdForAMoment('all');

/**
 * Blocks the spot that was tapped for a moment: the second tap of a double tap must not hit what has just opened there.
 */
export function holdSecondTap() {
  if (held !== 'all') holdForAMoment(lastTouch);
}

export function noteTouch({ nativeEvent }: GestureResponderEvent) {
  lastTouch = { left: nativeEvent.pageX - reach, top: nativeEvent.pageY - reach };
}

function subscribe(draw: () => void) {
  shields.add(draw);
  return () => {
    shields.delete(draw);
  };
}

/**
 * For whatever opens over a screen. The second tap of a double tap hits neither what has just opened nor, once it
 * closes, what lies beneath it.
 */
export function useTapsHeldAfter(isOpen = true) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    holdSecondTap();
    return holdTaps;
  }, [isOpen]);
}

/** Takes the taps that nothing else may take; it lies on top of the root and of every layer. */
export function TapShield() {
  const covered = useSyncExternalStore(subscribe, () => held);
  if (!covered) return null;
  return (
    <View style={[styles.shield, covered === 'all' ? styles.all : covered]} onStartShouldSetResponder={() => true} />
  );
}

const styles = StyleSheet.create({
  // Nor does a browser mark the text next to it.
  shield: { position: 'absolute', zIndex: 1001, userSelect: 'none', width: 2 * reach, height: 2 * reach },
  all: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
});
