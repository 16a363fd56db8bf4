import MapPin from 'lucide-react-native/icons/map-pin';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import type { VisibleMap } from '@/platform/map/types';
import { MapLine, MapMarker } from '../InteractiveMap';
import { type MapStop, markedStops, waysOf } from './mapStops';

interface StopMarkersProps {
  stops: readonly MapStop[];
  activeId?: string;
  select(id: string): void;
  /** What the map shows; only there markers stand. */
  view?: VisibleMap;
}

const purple = '#A900FF';

/** On a map: the stops and everybody's way between them. */
export function StopMarkers({ stops, activeId, select, view }: StopMarkersProps) {
  return (
    <>
      {waysOf(stops).map((points, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the ways stay in their order
        <MapLine key={i} points={points} width={5} color={purple} />
      ))}
      {markedStops(stops, activeId, view).map(({ id, at, photo }) => {
        const isActive = id === activeId;
        const press = isActive ? undefined : () => select(id);
        return (
          <Fragment key={id}>
            <MapMarker at={at} level={isActive ? 99 : 0} onPress={press}>
              <MapPin
                size={isActive ? 50 : 30}
                strokeWidth={1}
                color={colors.cf}
                fill={isActive ? colors.primary : colors.bg1}
              />
              {isActive && <Avatar size={30} photo={photo} style={styles.avatar} />}
            </MapMarker>
            <MapMarker at={at} anchor="center" level={isActive ? 8 : 1} onPress={press}>
              <View style={styles.ring}>
                <View style={styles.dot} />
              </View>
            </MapMarker>
          </Fragment>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  avatar: { position: 'absolute', top: 6, left: 10 },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(169, 0, 255, 0.3)',
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: purple },
});
