/*
 * Offers a strip that opens the footprint map of one customer. `TrackMapEntry` supplies the
 * caption, the arrow and the navigation, while `MapBanner` supplies the picture, the pin and the
 * touch area and knows nothing of where a tap leads.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPin from 'lucide-react-native/icons/map-pin';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface TrackMapEntryProps {
  /** The customer. */
  id: string;
  /**
   * Sets the height of the strip outright, as neither the picture nor the row determines it; 40
   * when left out.
   */
  height?: number;
}

/** Leads to the map of a customer's footprints. */
export function TrackMapEntry({ id, height = 40 }: TrackMapEntryProps) {
  // Taken from the context and not from props, so any component inside a navigator can show this
  // entry without handing its navigation down. Pushing adds a new map screen even if one is
  // already on the stack.
  const navigation = useNavigation<Navigation>();
  return (
    <MapBanner height={height} onPress={() => navigation.push('TrackMap', { id })}>
      <Txt bold style={styles.text}>
        轨迹地图
      </Txt>
      <ChevronRight size={16} color={colors.c9} />
    </MapBanner>
  );
}

interface MapBannerProps {
  height: number;
  onPress(): void;
  children: ReactNode;
}

/** A strip with a piece of map behind it, which leads to the map of footprints. */
export const MapBanner = ({ height, onPress, children }: MapBannerProps) => (
  <Touch style={[styles.banner, { height }]} onPress={onPress}>
    <Image source={require('@/asset/img/record/footprintMap.svg')} style={StyleSheet.absoluteFill} />
    <View style={styles.content}>
      <MapPin size={16} color={colors.primary} />
      {children}
    </View>
  </Touch>
);

/**
 * The caption's flex: 1 takes up the free width and so moves the arrow to the right end of the
 * strip.
 */
const styles = StyleSheet.create({
  banner: {
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: radii.card,
    backgroundColor: colors.bg3,
    overflow: 'hidden',
  },
  text: { flex: 1 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
