/*
 * Puts the map and its overlays behind lazy components that share one load(), so the package
 * arrives at first render. Until then an empty view in the caller's style keeps the map's place.
 */
import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { load } from './load';
import type { InteractiveMapProps } from './types';

/** The map package comes with the first map on screen. */
const Loaded = lazy(async () => ({ default: (await load()).InteractiveMap }));

export const InteractiveMap = (props: InteractiveMapProps) => (
  <Suspense fallback={<View style={props.style} />}>
    <Loaded {...props} />
  </Suspense>
);

/**
 * Has no Suspense of its own: as a child of the map it waits under the map's.
 */
export const MapMarker = lazy(async () => ({ default: (await load()).MapMarker }));
export const MapCircle = lazy(async () => ({ default: (await load()).MapCircle }));
export const MapLine = lazy(async () => ({ default: (await load()).MapLine }));
