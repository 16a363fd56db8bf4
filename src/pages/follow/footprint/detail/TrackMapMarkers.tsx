/*
 * Draws a route on a map: one line through the stops in list order and, for each stop, a pin and a
 * ringed dot at the same point. The active stop stands out by its size, fill, avatar and higher
 * level. Pressing another stop reports its id to the parent, which holds the active id and passes
 * it back in.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapLine, MapMarker } from '@/components/media/InteractiveMap';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import type { FootprintStop } from './footprintStops';

interface TrackMapMarkersProps {
  infos: FootprintStop[];
  activeId?: string;
  setActiveId(id: string): void;
}

/**
 * The ring's background repeats this colour at 30% opacity as rgba(169, 0, 255, 0.3), so the two
 * change together.
 */
const purple = '#A900FF';

/** The stops and the way between them. */
export function TrackMapMarkers({ infos, activeId, setActiveId }: TrackMapMarkersProps) {
  return (
    <>
      <MapLine points={infos.map(({ at }) => at)} width={5} color={purple} />
      {infos.map(({ id, at }) => {
        // Without an activeId no stop matches, and all pins stay small.
        const isActive = id === activeId;
        // Pin and ring share this handler, so either selects the stop. The active stop has none,
        // as selecting it again would change nothing.
        const select = isActive ? undefined : () => setActiveId(id);
        return (
          <Fragment key={id}>
            <MapMarker at={at} level={isActive ? 99 : 0} onPress={select}>
              <MapPin
                size={isActive ? 50 : 30}
                strokeWidth={1}
                color={colors.cf}
                fill={isActive ? colors.primary : colors.bg1}
              />
              {isActive && <Avatar size={30} style={styles.avatar} />}
            </MapMarker>
            <MapMarker at={at} anchor="center" level={isActive ? 8 : 1} onPress={select}>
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
