/*
 * Draws the map and what lies on it with the native map component, translating the app's props and
 * events into the library's. The camera belongs to the native side: the parent gives a starting
 * view and later moves it through the ref. Movements are passed on at once, while a rest is told
 * only after the map has kept still for a while, so that one gesture doesn't cause many reports.
 */
import { Circle, MapView, type MapViewRef, Marker, Polyline } from 'expo-gaode-map';
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InteractiveMapProps, MapCircleProps, MapLineProps, MapMarkerProps, MapPoint, VisibleMap } from './types';

const restFor = 200;

export function InteractiveMap({ ref, camera, minZoom, still, style, onMove, onRest, children }: InteractiveMapProps) {
  const map = useRef<MapViewRef>(null);
  // Holds the first `camera` for good; a later value of the prop doesn't move the map.
  const [start] = useState(camera);
  // The timer may fire after another render, so it reads the callback from here and not the one it
  // was started with.
  const newest = useRef(onRest);
  useLayoutEffect(() => {
    newest.current = onRest;
  });
  /** What is told once the map has stayed there: iPhones report a rest with every frame of a pinch. */
  const resting = useRef<{ view: VisibleMap; timer: ReturnType<typeof setTimeout> }>(undefined);
  useEffect(() => () => clearTimeout(resting.current?.timer), []);

  // Each report replaces the one waiting. With reports at 0, 50 and 100 ms, only the last is told,
  // at 300 ms.
  const rest = (view: VisibleMap) => {
    clearTimeout(resting.current?.timer);
    resting.current = { view, timer: setTimeout(() => newest.current?.(view), restFor) };
  };
  const move = (centre: MapPoint, zoom?: number) => {
    const { target, zoom: before } = resting.current?.view ?? {};
    // The last step of a movement may be told after its end.
    const isSame = centre.latitude === target?.latitude && centre.longitude === target.longitude && zoom === before;
    // A real step cancels the pending report, and the next idle event starts the wait again. A
    // late step that repeats the resting view must not cancel it, since no further idle event
    // might follow. The view stays stored after its report, for this comparison.
    if (!isSame) clearTimeout(resting.current?.timer);
    onMove?.(centre);
  };
  useImperativeHandle(ref, () => ({
    moveTo({ target, zoom }) {
      // Android would read a missing zoom as 0.
      if (zoom === undefined) void map.current?.setCenter(target, false);
      else void map.current?.moveCamera({ target, zoom });
    },
  }));
  return (
    <MapView
      ref={map}
      style={[styles.map, style]}
      initialCameraPosition={start}
      minZoom={minZoom}
      zoomControlsEnabled={false}
      compassEnabled={false}
      scaleControlsEnabled={false}
      rotateGesturesEnabled={false}
      tiltGesturesEnabled={false}
      zoomGesturesEnabled={!still}
      scrollGesturesEnabled={!still}
      onCameraMove={({ nativeEvent: { cameraPosition } }) => {
        if (cameraPosition.target) move(cameraPosition.target, cameraPosition.zoom);
      }}
      onCameraIdle={({ nativeEvent: { cameraPosition, latLngBounds } }) => {
        const { target, zoom = 0 } = cameraPosition;
        // The corners come with the same event, so centre, zoom and visible area belong together.
        if (target) rest({ target, zoom, northEast: latLngBounds.northeast, southWest: latLngBounds.southwest });
      }}
    >
      {children}
    </MapView>
  );
}

export function MapMarker({ at, anchor = 'bottom', level, look, onPress, children }: MapMarkerProps) {
  // Known only after the first layout, and 0 until then. The offset lifts the marker by half its
  // height so that its lower edge touches the point: 60 high gives -30.
  const [height, setHeight] = useState(0);
  const isCentred = anchor === 'center';
  return (
    <Marker
      position={at}
      zIndex={level}
      cacheKey={look}
      // Android reads `anchor`, iOS reads `centerOffset`.
      anchor={{ x: 0.5, y: isCentred ? 0.5 : 1 }}
      centerOffset={{ x: 0, y: isCentred ? 0 : -height / 2 }}
      onMarkerPress={onPress}
    >
      <View collapsable={false} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </Marker>
  );
}

export const MapCircle = ({ center, radius, color }: MapCircleProps) => (
  <Circle center={center} radius={radius} fillColor={color} strokeColor="transparent" strokeWidth={0} />
);

export const MapLine = ({ points, color, width }: MapLineProps) => (
  <Polyline points={[...points]} strokeColor={color} strokeWidth={width} />
);

const styles = StyleSheet.create({ map: { flex: 1 } });
