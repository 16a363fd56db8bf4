import { StyleSheet, View } from 'react-native';
import { LoadBoundary, retryLine } from '@/components/ui/screen/LoadBoundary';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { loadMap } from '@/platform/map';
import type { InteractiveMapProps, MapCircleProps, MapLineProps, MapMarkerProps } from '@/platform/map/types';
import { holdTap } from '@/store/taps';

let map: Awaited<ReturnType<typeof loadMap>>;
const Loaded = lazyComponent(async () => {
  map = await loadMap();
  return map.InteractiveMap;
});

/** A street map; when it can't be loaded, what stands around it stays. */
export const InteractiveMap = (props: InteractiveMapProps) => (
  <LoadBoundary
    name="map"
    loading={<View style={props.style} />}
    failed={(retry) => <View style={styles.failed}>{retryLine(retry)}</View>}
  >
    <Loaded {...props} />
  </LoadBoundary>
);

// Markers are drawn by the map, so its package is there. Loading each of them on demand would hide the map again.
export const MapMarker = ({ onPress, ...props }: MapMarkerProps) => {
  const press = () => {
    holdTap();
    onPress?.();
  };
  return <map.MapMarker {...props} onPress={onPress && press} />;
};
export const MapCircle = (props: MapCircleProps) => <map.MapCircle {...props} />;
export const MapLine = (props: MapLineProps) => <map.MapLine {...props} />;

const styles = StyleSheet.create({
  /** Clear of a pin in the middle. */
  failed: { flex: 1, justifyContent: 'center', paddingTop: 60 },
});
