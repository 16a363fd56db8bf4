import { useLayoutEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

/** Until what closed has faded away, and the second tap of a double tap with it. */
const heldFor = 400;

let release: ReturnType<typeof setTimeout> | undefined;
const shields = new Set<() => void>();

function tellShields() {
  for (const draw of shields) draw();
}

/** For a moment nothing takes taps: the second of a double tap was meant for what the first one closed. */
export function holdTaps() {
  clearTimeout(release);
  release = setTimeout(() => {
    release = undefined;
    tellShields();
  }, heldFor);
  tellShields();
}

const isHeld = () => release !== undefined;

function subscribe(draw: () => void) {
  shields.add(draw);
  return () => {
    shields.delete(draw);
  };
}

/** For whatever opens over a screen: once it closes, nothing takes taps for a moment that were meant for it. */
export function useTapsHeldAfter(isOpen = true) {
  useLayoutEffect(() => (isOpen ? holdTaps : undefined), [isOpen]);
}

/** Takes the taps that nothing else may take; it lies on top of the root and of every layer. */
export function TapShield() {
  return useSyncExternalStore(subscribe, isHeld) ? (
    <View style={styles.shield} onStartShouldSetResponder={() => true} />
  ) : null;
}

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 1001 } });
