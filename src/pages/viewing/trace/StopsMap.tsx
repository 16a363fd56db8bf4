/*
 * Keeps one chosen stop in step between a map with markers and a panel of rows. Markers and rows
 * call the same `select`, which stores the id and moves the camera. The caller draws the rows
 * through `renderStop` and gets its own stop type back unchanged.
 */
import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InteractiveMap } from '@/components/media/InteractiveMap';
import type { MapStop } from '@/components/media/stops/mapStops';
import { StopMarkers } from '@/components/media/stops/StopMarkers';
import { StopPanel } from '@/components/media/stops/StopPanel';
import type { MapHandle, VisibleMap } from '@/platform/map/types';

interface StopsMapProps<Stop> {
  stops: readonly Stop[];
  renderStop(stop: Stop, index: number, isActive: boolean, select: () => void): ReactElement;
}

/** Where people were, on a map and in words; the map goes to the stop that is chosen on either, at first to the first. */
export function StopsMap<Stop extends MapStop>({ stops, renderStop }: StopsMapProps<Stop>) {
  const map = useRef<MapHandle>(null);
  const [view, setView] = useState<VisibleMap>();
  const [chosen, setChosen] = useState(stops[0]?.id);
  // Held from the first render, so later `stops` leave the camera's start alone. Without a first
  // stop it is undefined, and so is `camera`.
  const [start] = useState(stops[0]?.at);

  const select = (id: string) => {
    setChosen(id);
    // A stop without a position still becomes the chosen one; the map then stays where it is.
    const at = stops.find((stop) => stop.id === id)?.at;
    if (at) map.current?.moveTo({ target: at });
  };

  return (
    <View style={styles.page}>
      <InteractiveMap ref={map} style={styles.page} camera={start && { target: start, zoom: 15 }} onRest={setView}>
        <StopMarkers stops={stops} activeId={chosen} select={select} view={view} />
      </InteractiveMap>
      <StopPanel
        stops={stops}
        activeId={chosen}
        renderStop={(stop, index) => renderStop(stop, index, stop.id === chosen, () => select(stop.id))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
