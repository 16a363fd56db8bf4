import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet } from 'react-native';
import { InteractiveMap, MapMarker } from '@/components/media/InteractiveMap';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

/** One point on a map; opened from the pictures of maps. */
export function MapView({ route, navigation }: ScreenProps<'MapView'>) {
  const { x, y } = route.params;
  const barHeight = useAppInfo((info) => info.barHeight);
  const point = x && y ? { longitude: Number(x), latitude: Number(y) } : undefined;
  return (
    <Page immersion>
      <InteractiveMap style={styles.map} camera={point && { target: point, zoom: 18 }}>
        {point && (
          <MapMarker at={point}>
            <MapPin size={40} color={colors.cf} fill={colors.primary} />
          </MapMarker>
        )}
      </InteractiveMap>
      <Touch
        onPress={navigation.goBack}
        hitSlop={8}
        style={[styles.back, { top: barHeight + spacings.page }]}
        accessibilityLabel="返回"
      >
        <ArrowLeft size={16} color={colors.c3} />
      </Touch>
    </Page>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  back: {
    position: 'absolute',
    left: spacings.page,
    padding: 8,
    borderRadius: 16,
    backgroundColor: colors.cf,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
});
