/*
 * Lays a pin, an optional label and an address in one row over a map picture. The address takes
 * the width that is left and is shortened in its middle, so that both ends stay readable; a
 * missing or empty one shows as a dash.
 */
import { Image } from 'expo-image';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

/** An address over a piece of a map. */
export const PlaceStrip = ({ label, address }: { label?: string; address?: string }) => (
  <View style={styles.row}>
    <Image source={require('@/asset/img/attendance/map.svg')} style={StyleSheet.absoluteFill} contentFit="cover" />
    <View>
      <MapPin size={16} color={colors.primary} />
    </View>
    {label && (
      <Txt size={12} color="c6">
        {label}
      </Txt>
    )}
    <Txt size={12} color="c6" numberOfLines={1} ellipsizeMode="middle" style={styles.address}>
      {address || '—'}
    </Txt>
  </View>
);

/**
 * Hiding the overflow cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  row: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: radii.card,
    overflow: 'hidden',
  },
  address: { flex: 1 },
});
