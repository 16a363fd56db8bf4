/*
 * Loads a customer's visits, joins them to stops and shows these both on a map and in a list. The
 * active stop is kept here, so that a choice in either of the two marks it in both. Map and
 * markers wait for the visits, while the back button is there from the start.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useRecord } from '../../../../components/record/useRecord';
import { Page } from '../../../../components/ui/screen/Page';
import type { ScreenProps } from '../../../../components/ui/screen/route';
import { Touch } from '../../../../components/ui/Touch';
import { colors } from '../../../../components/ui/theme';
import { InteractiveMap } from '../../../../platform/map';
import type { MapHandle } from '../../../../platform/map/types';
import { useAppInfo } from '../../../../store/useAppInfo';
import { type FootprintStop, footprintStops } from './footprintStops';
import { TrackMapMarkers } from './TrackMapMarkers';
import { TrackStopList } from './TrackStopList';

/** Where a customer's visits to the firm's sites came from. */
export function TrackMap({ route, navigation }: ScreenProps<'TrackMap'>) {
  const barHeight = useAppInfo((info) => info.barHeight);
  const map = useRef<MapHandle>(null);
  const { id } = route.params;
  // The order must stay newest first, since footprintStops extends a stop backwards in time. All
  // visits are asked for in one page of up to 9999, as nothing here loads a second one.
  const { data, loading } = useRecord({
    fetchName: id ? 'trackMapList' : undefined,
    params: { myCustomerNo: id, sort: 'createTime:desc', pageSize: 9999 },
  });
  const stops = footprintStops(data?.data ?? []);
  const [chosen, setActiveId] = useState<string>();
  // Until the user chooses, the newest stop is active. This is derived and not stored, because the
  // stops are still empty on the first render while loading.
  const activeId = chosen ?? stops[0]?.id;

  // Used by the list, where the chosen stop may lie outside the visible part of the map. Markers
  // only set the id, as the pressed one is in view. The ref is null while the spinner stands in
  // for the map, hence the optional call.
  const visit = (stop: FootprintStop) => {
    setActiveId(stop.id);
    map.current?.moveTo({ target: stop.at });
  };

  // Without stops the camera stays undefined and no markers are drawn. The back button follows the
  // map so that it lies on top of it.
  return (
    <Page immersion>
      {/* The map opens where the newest stop is, so it waits for it. */}
      {loading ? (
        <View style={[styles.map, styles.waiting]}>
          <ActivityIndicator color={colors.primary} />
        </View>
      ) : (
        <InteractiveMap ref={map} style={styles.map} camera={stops[0] && { target: stops[0].at, zoom: 15 }}>
          {stops.length > 0 && <TrackMapMarkers infos={stops} activeId={activeId} setActiveId={setActiveId} />}
        </InteractiveMap>
      )}
      <Touch style={[styles.back, { top: barHeight }]} accessibilityLabel="返回" onPress={navigation.goBack}>
        <ArrowLeft size={22} color={colors.c3} />
      </Touch>
      <TrackStopList infos={stops} activeId={activeId} handleClick={visit} />
    </Page>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  waiting: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.bg },
  back: { position: 'absolute', left: 0, width: 60, height: 40, alignItems: 'center', justifyContent: 'center' },
});
