import type { GestureResponderEvent } from 'react-native';

/** Where a finger came down; each tap has its own. */
interface Spot {
  x: number;
  y: number;
}

/** How far a thumb may roll during a tap. Only a longer movement is a swipe. */
export const slip = 10;

/** How far from the first the second tap of a double tap may land. */
export const reach = 24;

/** Milliseconds: by then the second tap of a double tap has come. */
const heldFor = 400;
/** Milliseconds from a tap to the write that it begins, which may first need to know where the phone is. */
const rememberedFor = 1000;

let lastTouch: Spot | undefined;
let lastTap: { spot: Spot; until: number } | undefined;
let deafness: ReturnType<typeof setTimeout> | undefined;
const releases = new Map<Spot, ReturnType<typeof setTimeout>>();
let held: readonly Spot[] = [];
const listeners = new Set<() => void>();

export const heldSpots = () => held;

export function onHeldSpots(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function tell() {
  held = [...releases.keys()];
  for (const listener of listeners) listener();
}

/** Makes the app ignore taps at this spot for a moment. */
export function holdSpot(spot: Spot | undefined) {
  if (!spot) return;
  clearTimeout(releases.get(spot));
  releases.set(spot, setTimeout(freeSpot, heldFor, spot));
  tell();
}

export function freeSpot(spot: Spot | undefined) {
  if (!spot || !releases.has(spot)) return;
  clearTimeout(releases.get(spot));
  releases.delete(spot);
  tell();
}

export function noteTouch({ nativeEvent }: GestureResponderEvent) {
  lastTouch = { x: nativeEvent.pageX, y: nativeEvent.pageY };
  lastTap = undefined;
}

export const isHeld = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
  held.some((spot) => Math.max(Math.abs(spot.x - pageX), Math.abs(spot.y - pageY)) < reach);

/** For what opens or closes by itself or some time after its tap: an impatient second tap must not hit what appears. */
export const holdLastTouch = () => holdSpot(lastTouch);

/**
 * For what opens over the screen. If no tap has just asked for it, a finger may be on its way to something else, and must
 * not press what appears there, like the consent to a fee: the whole screen takes no taps for a moment. What opens before
 * anything was touched, like the first question of all, interrupts nobody.
 */
export function holdAll() {
  if (lastTouch && !releases.has(lastTouch)) {
    clearTimeout(deafness);
    deafness = setTimeout(() => {
      deafness = undefined;
    }, heldFor);
  }
  holdLastTouch();
}

export const isDeaf = () => deafness !== undefined;

/** For every tap that isn't meant to be repeated: the second one of a double tap must not hit what appears there. */
export function holdTap() {
  if (lastTouch) lastTap = { spot: lastTouch, until: Date.now() + rememberedFor };
  holdLastTouch();
}

/** The spot of the tap that is being carried out; none for what the app does by itself. */
export const tapNow = () => (lastTap && Date.now() < lastTap.until ? lastTap.spot : undefined);
