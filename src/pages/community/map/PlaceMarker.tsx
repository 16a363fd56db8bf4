/*
 * Draws a place on the map as a rounded label with a pointer under it. The marker keeps no state:
 * the parent says whether it is active, and a press just calls select, so the colours change when
 * the parent passes a new isActive.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapMarker } from '@/components/media/InteractiveMap';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { MapPoint } from '@/platform/map/types';
import { distanceText } from './aroundPlaces';

interface PlaceMarkerProps {
  place: { id?: string; name?: string; distance?: number | string };
  at: MapPoint;
  isActive: boolean;
  /** Shown before the name. */
  picture?: ReactNode;
  /** Must change when the picture does, so that the map draws the marker again. */
  pictureState?: string;
  select(): void;
}

/** A place near a community, with its name and distance. */
export function PlaceMarker({ place, at, isActive, picture, pictureState = '', select }: PlaceMarkerProps) {
  const color = isActive ? 'cf' : 'c3';
  // The marker is drawn again when this text changes, so it has to name what alters the drawing.
  // An active place "A1" at 350 with a drawn picture gives "A1 350 true drawn".
  const look = [place.id, place.distance, isActive, pictureState].join(' ');
  return (
    <MapMarker at={at} level={isActive ? 2 : 1} look={look} onPress={select}>
      <View style={styles.marker}>
        <View style={[styles.label, isActive && styles.active]}>
          {picture}
          <Txt size={12} color={color} numberOfLines={1} style={styles.name}>
            {place.name || '—'}
          </Txt>
          <Txt size={10} color={isActive ? 'cf' : 'c9'}>
            {distanceText(place)}
          </Txt>
        </View>
        <View style={[styles.pointer, isActive && styles.activePointer]} />
      </View>
    </MapMarker>
  );
}

/**
 * The pointer is made of borders alone: with no width, no bottom border and transparent sides, the
 * top border remains as a triangle 10 wide and 5 high. Its colour has to follow that of the label,
 * so active and activePointer belong together.
 */
const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 8,
    borderRadius: 14,
    backgroundColor: colors.cf,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
  active: { backgroundColor: colors.primary },
  name: { maxWidth: 120 },
  pointer: {
    width: 0,
    borderWidth: 5,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: colors.cf,
  },
  activePointer: { borderTopColor: colors.primary },
});
