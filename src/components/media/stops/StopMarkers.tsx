/*
 * Draws a line for each person through their stops, then a pin and a coloured dot for each stop
 * that markedStops picks. Lines use all placed stops, whereas markers depend on the visible part
 * of the map and the chosen stop. Pressing a pin or a dot hands the stop's id to the parent, which
 * owns the choice and passes it back as `activeId`. The only state kept here is which pin's photo
 * has loaded.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { portraitOf } from '@/api/value/toUri';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import type { VisibleMap } from '@/platform/map/types';
import { MapLine, MapMarker } from '../InteractiveMap';
import { type MapStop, markedStops, waysOf } from './mapStops';

interface StopMarkersProps {
  stops: readonly MapStop[];
  activeId?: string;
  select(id: string): void;
  /** The visible part of the map: only there are markers drawn. */
  view?: VisibleMap;
}

/** The colours of several people's ways; that of a single person is purple. */
const wayColors = ['#A900FF', '#FF8A00', '#00A870', '#E5376B', '#2F5BEA'];

/** On a map: the stops and everybody's way between them. */
export function StopMarkers({ stops, activeId, select, view }: StopMarkersProps) {
  /** The pin whose photo has loaded, so that the map draws it again. */
  const [loaded, setLoaded] = useState<string>();
  // Taken from all stops and not from those in view, so that nobody's colour changes when the map
  // moves.
  const ways = waysOf(stops);
  const people = [...ways.keys()];
  // Colours go by the order in which people first appear with a position. With five colours, the
  // sixth person has index 5, and 5 % 5 = 0 gives purple again.
  const colorOf = (person?: string) => wayColors[people.indexOf(person) % wayColors.length];
  return (
    <>
      {[...ways].map(([person, points]) => (
        <MapLine key={person ?? ''} points={points} width={5} color={colorOf(person) ?? colors.primary} />
      ))}
      {markedStops(stops, activeId, view).map(({ id, at, person, photo }) => {
        const isActive = id === activeId;
        // The active stop has no press handler, as choosing it again would change nothing.
        const press = isActive ? undefined : () => select(id);
        // Names the stop and its photo, so a load noted for another stop or an earlier photo
        // doesn't match. When this one loads, the end of `look` turns from false to true.
        const pin = isActive ? `stop ${id} ${portraitOf(photo).uri}` : 'stop';
        const color = colorOf(person);
        return (
          <Fragment key={id}>
            <MapMarker at={at} level={isActive ? 99 : 0} look={`${pin} ${pin === loaded}`} onPress={press}>
              <MapPin
                size={isActive ? 50 : 30}
                strokeWidth={1}
                color={colors.cf}
                fill={isActive ? colors.primary : colors.bg1}
              />
              {isActive && <Avatar size={30} photo={photo} style={styles.avatar} onLoad={() => setLoaded(pin)} />}
            </MapMarker>
            <MapMarker at={at} anchor="center" level={isActive ? 8 : 1} look={`stop ${color}`} onPress={press}>
              <View style={styles.ring}>
                <View style={[styles.halo, { backgroundColor: color }]} />
                <View style={[styles.dot, { backgroundColor: color }]} />
              </View>
            </MapMarker>
          </Fragment>
        );
      })}
    </>
  );
}

/**
 * Each radius is half the width, 10 of 20 and 6 of 12, which makes both shapes circles.
 */
const styles = StyleSheet.create({
  avatar: { position: 'absolute', top: 6, left: 10 },
  ring: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  halo: { ...StyleSheet.absoluteFill, borderRadius: 10, opacity: 0.3 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
