/*
 * Shows the places of a customer's visits on a full-screen map together with a list of them. All
 * visits are loaded in one go and turned into stops, and one chosen id links the markers, the list
 * and the camera. A tap in the list also moves the map, while a tap on a marker only changes the
 * choice.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { InteractiveMap } from '@/components/media/InteractiveMap';
import { StopMarkers } from '@/components/media/stops/StopMarkers';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import type { MapHandle, VisibleMap } from '@/platform/map/types';
import { useAppInfo } from '@/store/useAppInfo';
import { type FootprintStop, footprintStops } from './footprintStops';
import { TrackStopList } from './TrackStopList';

/** Where a customer's visits to the firm's sites came from. */
export function TrackMap({ route, navigation }: ScreenProps<'TrackMap'>) {
  const { id } = route.params;
  const barHeight = useAppInfo((info) => info.barHeight);
  const map = useRef<MapHandle>(null);
  // Newest first matters beyond the list, because the first stop is the one chosen at the start.
  const record = useRecord({
    fetchName: id ? 'trackMapList' : undefined,
    params: { myCustomerNo: id, sort: 'createTime:desc', pageSize: 9999 },
  });
  const stops = footprintStops(record.data?.data ?? []);
  // Undefined until the map first comes to rest and reports what it shows.
  const [view, setView] = useState<VisibleMap>();
  // Only the id is kept, since the stops are built anew on each render. An id that is unset or no
  // longer found falls back to the first stop; with no stops at all, `active` is undefined and the
  // map gets no camera.
  const [chosen, setActiveId] = useState<string>();
  const active = stops.find((stop) => stop.id === chosen) ?? stops[0];

  // The ref is null until the map has been mounted, hence the optional call.
  const visit = (stop: FootprintStop) => {
    setActiveId(stop.id);
    map.current?.moveTo({ target: stop.at });
  };

  return (
    <Page immersion>
      {/* The map opens at the chosen stop, at first the newest one, so the stops have to be loaded first. */}
      <WhenLoaded record={record}>
        <InteractiveMap
          ref={map}
          style={styles.map}
          camera={active && { target: active.at, zoom: 15 }}
          onRest={setView}
        >
          <StopMarkers stops={stops} activeId={active?.id} select={setActiveId} view={view} />
        </InteractiveMap>
        <TrackStopList infos={stops} activeId={active?.id} handleClick={visit} />
      </WhenLoaded>
      <BackButton style={[styles.back, { top: barHeight }]} onPress={navigation.goBack}>
        <ArrowLeft size={22} color={colors.c3} />
      </BackButton>
    </Page>
  );
}

/**
 * The button floats over the map and comes after it in the tree, so it stays on top. Its distance
 * from the top is the bar's height, as the page itself reaches under that bar.
 */
const styles = StyleSheet.create({
  map: { flex: 1 },
  back: { position: 'absolute', left: 0, width: 60, height: 40, alignItems: 'center', justifyContent: 'center' },
});
