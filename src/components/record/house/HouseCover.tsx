import { Image } from 'expo-image';
import Pin from 'lucide-react-native/icons/pin';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface HouseCoverProps {
  url?: string;
  /** Nothing is cut off: a floor plan would lose rooms. */
  whole?: boolean;
  children?: ReactNode;
}

const house = require('@/asset/img/record/house.svg');
const rooms = require('@/asset/img/record/layout.svg');
const missing = (whole?: boolean) => (whole ? rooms : house);

/** The picture of a house with what lies on it. */
export const HouseCover = ({ url, whole, children }: HouseCoverProps) => (
  <View style={styles.cover}>
    <Image
      source={url ? toUri(url) : missing(whole)}
      // Without any key, Android keeps the photo of a reused row until the drawn house has loaded.
      recyclingKey={url || ''}
      contentFit={whole ? 'contain' : 'cover'}
      style={StyleSheet.absoluteFill}
    />
    {children}
  </View>
);

interface CoverBadgesProps {
  /** Its position in a ranking, from 1. */
  rank?: number;
  isTop?: boolean;
  levelName?: string;
}

/** Rank, pin and level at the top left of a cover. */
export function CoverBadges({ rank, isTop, levelName }: CoverBadgesProps) {
  if (rank)
    return (
      <View style={[styles.badge, styles.first, { backgroundColor: rank <= 3 ? '#FF5D14' : '#FFD3B1' }]}>
        <Txt size={10} bold color="cf">
          TOP{rank}
        </Txt>
      </View>
    );
  return (
    <View style={styles.badges}>
      {isTop && (
        <View accessibilityLabel="已置顶" style={[styles.badge, styles.first, { backgroundColor: '#FFD3B5' }]}>
          <Pin size={10} color="#FF5D14" />
        </View>
      )}
      {levelName && (
        <View style={[styles.badge, !isTop && styles.first, { backgroundColor: colors.bg1 }]}>
          <Txt size={10} color="cf">
            {levelName}
          </Txt>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    width: 98,
    height: 88,
    alignItems: 'flex-start',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.bg,
  },
  badges: { flexDirection: 'row', gap: 2 },
  badge: {
    alignSelf: 'flex-start',
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 4,
  },
  first: { borderTopLeftRadius: 8 },
});
