/*
 * Draws a small map with rings around a point and a marker for each new house that has
 * coordinates. The zoom is kept in state and shared by the camera, the buttons and their limits.
 * Pressing a button stores the next zoom and then moves the map through its handle; pressing a
 * marker opens the page of that house.
 */
import { useNavigation } from '@react-navigation/native';
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { InteractiveMap, MapCircle, MapMarker } from '@/components/media/InteractiveMap';
import { inTenThousands } from '@/components/record/house/houseFacts';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { MapHandle, MapPoint } from '@/platform/map/types';

/** Circles around the point: the radius in metres, and the opacity. */
const rings = [
  [500, 0.2],
  [300, 0.3],
  [150, 0.4],
] as const;
/**
 * With a start at 15 there are just three steps: 14, 15 and 16. Here the plus button is disabled.
 */
const closest = 16;
/**
 * The minus button is disabled at this zoom.
 */
const farthest = 14;

/** The new houses around a point. Only buttons move the map, so that fingers scroll the page. */
export function NearbyMap({ position, houses }: { position: MapPoint; houses: readonly NewHouseRecord[] }) {
  const navigation = useNavigation<Navigation>();
  // Null until the map is mounted, so moves go through an optional call.
  const map = useRef<MapHandle>(null);
  // The start must lie between farthest and closest, since the buttons are disabled only at or
  // beyond those limits.
  const [zoom, setZoom] = useState(15);

  // Doesn't check the limits itself: it relies on the disabled buttons, so any new caller has to
  // keep next within 14 to 16. The move always targets the given point, so each zoom also centres
  // the map on it. The state is needed besides the move, because the buttons take their colour and
  // their disabled state from it.
  const zoomTo = (next: number) => {
    setZoom(next);
    map.current?.moveTo({ target: position, zoom: next });
  };

  // The rings share one centre and are translucent, so they overlap and the colour is strongest in
  // the innermost 150 metres. Houses without both coordinates get no marker, and the others have
  // theirs converted to numbers. The look of a marker joins the number, name and price, so it
  // changes whenever one of the shown texts does. The buttons come after the map and are
  // positioned absolutely, which puts them on top of it.
  return (
    <View style={styles.frame}>
      <InteractiveMap ref={map} still camera={{ target: position, zoom }} style={styles.map}>
        {rings.map(([radius, strength]) => (
          <MapCircle key={radius} center={position} radius={radius} color={`rgba(67, 173, 255, ${strength})`} />
        ))}
        <MapMarker at={position} anchor="center" look="middle">
          <View style={styles.middle} />
        </MapMarker>
        {houses.map(
          ({ newHouseNo, latitude, longitude, averagePrice, residentialQuartersName }) =>
            Boolean(latitude && longitude) && (
              <MapMarker
                key={newHouseNo}
                at={{ latitude: Number(latitude), longitude: Number(longitude) }}
                level={1}
                look={[newHouseNo, residentialQuartersName, averagePrice].join(' ')}
                onPress={() => navigation.push('NewHouseDetail', { id: newHouseNo })}
              >
                <View style={styles.house}>
                  <View style={styles.label}>
                    <View style={styles.price}>
                      <Txt size={10} color="cf">
                        {inTenThousands(averagePrice)}万
                      </Txt>
                      <Txt size={8} color="cf">
                        合作
                      </Txt>
                    </View>
                    <Txt size={10} color="primary" numberOfLines={1} style={styles.name}>
                      {residentialQuartersName}
                    </Txt>
                  </View>
                  <View style={styles.pointer} />
                </View>
              </MapMarker>
            ),
        )}
      </InteractiveMap>
      <View style={styles.buttons}>
        <Touch
          repeats
          accessibilityLabel="放大"
          disabled={zoom >= closest}
          style={styles.button}
          onPress={() => zoomTo(zoom + 1)}
        >
          <Plus size={16} color={zoom >= closest ? colors.cc : colors.c3} />
        </Touch>
        <View style={styles.rule} />
        <Touch
          repeats
          accessibilityLabel="缩小"
          disabled={zoom <= farthest}
          style={styles.button}
          onPress={() => zoomTo(zoom - 1)}
        >
          <Minus size={16} color={zoom <= farthest ? colors.cc : colors.c3} />
        </Touch>
      </View>
    </View>
  );
}

/**
 * The frame has a fixed height and clips the map to its rounded corners. The pointer is a box
 * without width whose borders form a triangle: the sides are transparent, the bottom has no
 * border, and the coloured top makes a tip 10 wide and 5 high under the label. Its colour matches
 * the price's background, so the two should be changed together. The name is capped at 110, so a
 * long one is cut to one line instead of widening the marker.
 */
const styles = StyleSheet.create({
  frame: { height: 200, borderRadius: radii.card, overflow: 'hidden' },
  map: { flex: 1 },
  middle: {
    width: 16,
    height: 16,
    borderWidth: 3,
    borderColor: colors.cf,
    borderRadius: 8,
    backgroundColor: colors.warning,
  },
  house: { alignItems: 'center' },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    backgroundColor: colors.bg3,
    overflow: 'hidden',
  },
  price: { alignItems: 'center', paddingHorizontal: 4, paddingVertical: 2, backgroundColor: colors.bg1 },
  name: { maxWidth: 110, paddingHorizontal: 4 },
  pointer: {
    width: 0,
    borderWidth: 5,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: colors.bg1,
  },
  buttons: { position: 'absolute', right: 10, bottom: 10, borderRadius: 6, backgroundColor: colors.cf },
  button: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  rule: { height: 1, marginHorizontal: 4, backgroundColor: colors.cf6 },
});
