import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/api/value/toUri';
import { colors } from '../theme';
import { Avatar } from './Avatar';

interface AvatarStackProps {
  photos?: readonly (string | ImageSource | null | undefined)[];
  size?: number;
  /** How many places there are. */
  maxLength?: number;
  /** The overlap coefficient: what share of an avatar covers the one before it. A negative one leaves a gap. */
  coe?: number;
  /** Where not all photos have room, the last place shows three dots. */
  showOmit?: boolean;
}

/** Round pictures that overlap. */
export function AvatarStack({ photos = [], size = 20, maxLength, coe = 0.4, showOmit }: AvatarStackProps) {
  if (!photos.length) return null;
  const shown = photos.slice(0, maxLength);
  const isCut = showOmit && shown.length < photos.length;
  return (
    <View style={styles.row}>
      {shown.map((photo, i) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: several may show the same picture
          key={i}
          style={[styles.place, { width: size, height: size, borderRadius: size, marginLeft: i && -size * coe }]}
        >
          {isCut && i === shown.length - 1 ? (
            <View style={[styles.omitted, { width: size - 1, height: size - 1, borderRadius: size }]}>
              {[0, 1, 2].map((dot) => (
                <View key={dot} style={styles.dot} />
              ))}
            </View>
          ) : (
            <Avatar size={size - 1} photo={photo} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  place: { borderWidth: 0.5, borderColor: colors.cf },
  omitted: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: colors.cf6,
  },
  dot: { width: 2, height: 2, borderRadius: 1, backgroundColor: colors.c9 },
});
