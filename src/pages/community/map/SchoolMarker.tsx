/*
 * Puts the photo of a found school into the label of a place marker and has the marker drawn again
 * once the photo has loaded.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { NearbyPlace } from '@/api/mapService';
import { toUri } from '@/api/value/toUri';
import type { MapPoint } from '@/platform/map/types';
import { PlaceMarker } from './PlaceMarker';

interface SchoolMarkerProps {
  school: NearbyPlace;
  at: MapPoint;
  isActive: boolean;
  select(): void;
}

/** A school that was found, with its picture if it has one. */
export function SchoolMarker({ school, ...marker }: SchoolMarkerProps) {
  const [isDrawn, setDrawn] = useState(false);
  const picture = school.photo && (
    <Image
      source={toUri(school.photo)}
      placeholder={require('@/asset/img/record/house.svg')}
      style={styles.picture}
      onLoad={() => setDrawn(true)}
    />
  );
  // The state goes from empty to "drawn" when the photo loads. Without this change the map could
  // keep showing the placeholder. A school without a photo stays at the first state.
  return <PlaceMarker {...marker} place={school} picture={picture} pictureState={isDrawn ? 'drawn' : ''} />;
}

const styles = StyleSheet.create({ picture: { width: 20, height: 20, borderRadius: 10, marginLeft: -4 } });
