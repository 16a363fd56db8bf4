import { Circle, MapView, type MapViewRef, Marker, Polyline } from 'expo-gaode-map';
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InteractiveMapProps, MapCircleProps, MapLineProps, MapMarkerProps } from './types';

export function InteractiveMap({ ref, camera, minZoom, still, style, onMove, onRest, children }: InteractiveMapProps) {
  const map = useRef<MapViewRef>(null);
  const [start] = useState(camera);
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
      onCameraMove={({ nativeEvent: { cameraPosition } }) => cameraPosition.target && onMove?.(cameraPosition.target)}
      onCameraIdle={({ nativeEvent: { cameraPosition, latLngBounds } }) => {
        const { target, zoom = 0 } = cameraPosition;
        if (target) onRest?.({ target, zoom, northEast: latLngBounds.northeast, southWest: latLngBounds.southwest });
      }}
    >
      {children}
    </MapView>
  );
}

export function MapMarker({ at, anchor = 'bottom', level, look, onPress, children }: MapMarkerProps) {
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
