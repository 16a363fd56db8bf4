import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { mapPicture } from '@/api/mapService';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MapView: { x: number | string; y: number | string };
    }
  }
}

interface MapPreviewProps {
  /** Longitude and latitude; without both there is nothing to see. */
  x?: number | string | null;
  y?: number | string | null;
  zoom?: number;
  /** By default as wide as there is room. */
  width?: number;
  /** What the screen leaves free beside the picture. */
  gutter?: number;
  height?: number;
  marginTop?: number;
  borderRadius?: number;
  hiddenMarker?: boolean;
  /** A tap opens the map. */
  view?: boolean;
}

/** A picture of the map around a point. */
export function MapPreview({ x, y, zoom = 15, width, gutter = 52, height = 120, ...look }: MapPreviewProps) {
  const { marginTop = 10, borderRadius = 10, hiddenMarker, view } = look;
  const navigation = useNavigation<Navigation>();
  const window = useWindowDimensions();
  if (!x || !y) return null;
  const uri = mapPicture({
    longitude: Number(x),
    latitude: Number(y),
    zoom,
    width: width || Math.round(window.width - gutter),
    height,
    hiddenMarker,
  });
  return (
    <Touch
      disabled={!view}
      accessibilityLabel="地图"
      onPress={() => navigation.push('MapView', { x, y })}
      style={[styles.box, { width: width || undefined, height, marginTop, borderRadius }]}
    >
      <Image source={uri} recyclingKey={uri} style={styles.picture} contentFit="cover" />
    </Touch>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  picture: { flex: 1 },
});
