/*
 * Draws a touchable strip with a map picture behind a row that holds a pin icon and whatever the
 * caller passes as children. The picture is laid over the strip's full area and rendered before
 * the row, so it takes no room in the layout and the row is painted on top of it.
 */
import { Image } from 'expo-image';
import MapPin from 'lucide-react-native/icons/map-pin';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { colors, radii } from '@/components/ui/theme';

interface MapBannerProps {
  height: number;
  onPress(): void;
  children: ReactNode;
}

/** A strip with a piece of map behind it, which leads to the map of footprints. */
export const MapBanner = ({ height, onPress, children }: MapBannerProps) => (
  <Touch style={[styles.banner, { height }]} onPress={onPress}>
    <Image source={require('@/asset/img/footprint/map.svg')} style={StyleSheet.absoluteFill} />
    <View style={styles.content}>
      <MapPin size={16} color={colors.primary} />
      {children}
    </View>
  </Touch>
);

/**
 * Clipping the overflow gives the map picture the same rounded corners as the strip.
 */
const styles = StyleSheet.create({
  banner: {
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: radii.card,
    backgroundColor: colors.bg3,
    overflow: 'hidden',
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
