/*
 * Fills the screen with a map, closest around the point from the route's parameters, and floats a
 * back button over it.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet } from 'react-native';
import { InteractiveMap, MapMarker } from '@/components/media/InteractiveMap';
import { FloatingBack } from '@/components/ui/screen/leave/FloatingBack';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';

/** A map with one point, opened by a tap on a small map. */
export function MapView({ route, navigation }: ScreenProps<'MapView'>) {
  const { x, y } = route.params;
  // `x` is the longitude and `y` the latitude; '120.6' and '31.3' become numbers here. If either
  // is missing there is no point at all: the map gets no `camera` and shows no marker, rather than
  // half a position.
  const point = x && y ? { longitude: Number(x), latitude: Number(y) } : undefined;
  return (
    <Page immersion>
      <InteractiveMap style={styles.map} camera={point && { target: point, zoom: 18 }}>
        {point && (
          <MapMarker at={point} look="point">
            <MapPin size={40} color={colors.cf} fill={colors.primary} />
          </MapMarker>
        )}
      </InteractiveMap>
      <FloatingBack goBack={navigation.goBack} />
    </Page>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
