import MapPin from 'lucide-react-native/icons/map-pin';
import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { InteractiveMap, MapCircle, MapMarker } from '@/components/media/InteractiveMap';
import { colors } from '@/components/ui/theme';
import type { MapHandle, MapPoint } from '@/platform/map/types';

interface AroundMapProps {
  ref?: Ref<MapHandle>;
  /** Where the community is. */
  center?: MapPoint;
  /** Shown above the community's pin. */
  sign?: ReactNode;
  /** Must change when the sign does, so that the map draws it again. */
  signState?: string;
  /** Markers of places. */
  children?: ReactNode;
}

const walk = 1000;

/** A map around a community, with a circle at walking distance. */
export const AroundMap = ({ ref, center, sign, signState = '', children }: AroundMapProps) => (
  <InteractiveMap ref={ref} camera={center && { target: center, zoom: 16 }}>
    {center && (
      <>
        <MapCircle center={center} radius={walk} color="rgba(0, 144, 255, 0.12)" />
        <MapMarker at={center} look={`community ${signState}`}>
          <View style={{ alignItems: 'center' }}>
            {sign}
            <MapPin size={36} strokeWidth={1.5} color={colors.cf} fill={colors.warning} />
          </View>
        </MapMarker>
      </>
    )}
    {children}
  </InteractiveMap>
);
