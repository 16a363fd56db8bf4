/*
 * Draws the map in a browser by steering a Leaflet map from React components. The map is made
 * once, in an effect on the inner view's element, then goes into state and down through context,
 * so children render only once it exists. Markers, circles and lines each add a layer in an effect
 * and remove it in the cleanup. Events travel back through a ref that holds the latest callbacks,
 * with points converted on the way.
 */
import * as L from 'leaflet';
import {
  createContext,
  type ReactNode,
  type ReactPortal,
  use,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { setting } from '@/platform/settings';
import type { InteractiveMapProps, MapCircleProps, MapLineProps, MapMarkerProps, MapPoint } from './types';

// Leaflet lays out its panes and tiles by this stylesheet; without it the tiles would lie
// scattered.
require('leaflet/dist/leaflet.css');
const { createPortal } = require('react-dom') as { createPortal(children: ReactNode, into: Element): ReactPortal };

const MapContext = createContext<L.Map | undefined>(undefined);
const toPair = ({ latitude, longitude }: MapPoint): L.LatLngTuple => [latitude, longitude];
const toPoint = ({ lat, lng }: L.LatLng): MapPoint => ({ latitude: lat, longitude: lng });
const wholeCountry = { target: { latitude: 35, longitude: 105 }, zoom: 4 };

export function InteractiveMap({ ref, camera, minZoom, still, style, children, ...events }: InteractiveMapProps) {
  const host = useRef<ViewInstance>(null);
  const [map, setMap] = useState<L.Map>();
  // Kept from the first render and never set again, so new camera, minZoom or still props neither
  // rebuild nor move the map.
  const [start] = useState({ camera: camera ?? wholeCountry, minZoom, still });
  // The Leaflet handlers are attached once; through this ref they reach the callbacks of the
  // latest render instead of those of the first.
  const newest = useRef(events);
  useLayoutEffect(() => {
    newest.current = events;
  });

  useEffect(() => {
    const element = host.current as unknown as HTMLElement;
    const { target, zoom } = start.camera;
    const moves = !start.still;
    const made = L.map(element, {
      minZoom: start.minZoom,
      maxZoom: 19,
      zoomControl: false,
      attributionControl: false,
      dragging: moves,
      scrollWheelZoom: moves,
      touchZoom: moves,
      doubleClickZoom: moves,
      keyboard: moves,
    });
    L.tileLayer(`${setting('MAP_SERVICE_URL')}/tiles/{z}/{x}/{y}`, { maxZoom: 19 }).addTo(made);
    made.on('move', () => newest.current.onMove?.(toPoint(made.getCenter())));
    made.on('moveend', () => {
      const bounds = made.getBounds();
      newest.current.onRest?.({
        target: toPoint(made.getCenter()),
        zoom: made.getZoom(),
        northEast: toPoint(bounds.getNorthEast()),
        southWest: toPoint(bounds.getSouthWest()),
      });
    });
    // Comes after the handlers on purpose: the first setView fires move and moveend too, so the
    // opening view is also reported.
    made.setView(toPair(target), zoom);
    // Leaflet remembers its container's size, so without this a changed layout would leave tiles
    // missing and the centre off.
    const sizes = new ResizeObserver(() => made.invalidateSize());
    sizes.observe(element);
    setMap(made);
    return () => {
      sizes.disconnect();
      made.remove();
    };
  }, [start]);

  useImperativeHandle(ref, () => ({
    // Does nothing until the map exists. Without a zoom the current one stays.
    moveTo: ({ target, zoom }) => map?.setView(toPair(target), zoom ?? map.getZoom(), { animate: false }),
  }));
  return (
    <View style={[styles.map, style]}>
      <View ref={host} style={StyleSheet.absoluteFill} />
      {map && <MapContext value={map}>{children}</MapContext>}
    </View>
  );
}

export function MapMarker({ at: { latitude, longitude }, anchor = 'bottom', level = 0, ...props }: MapMarkerProps) {
  const { onPress, children } = props;
  const map = use(MapContext);
  // One element for the marker's whole life: Leaflet places it and React renders into it, so new
  // children don't need a new marker.
  const [content] = useState(markerContent);
  useEffect(() => {
    if (!map) return;
    // The empty class name drops Leaflet's default white box. With a size of zero the icon sits
    // exactly on the point, and the transform below does the anchoring.
    const icon = L.divIcon({ className: '', html: content, iconSize: [0, 0] });
    // Taps that the marker's content doesn't take go to the map.
    const options = { icon, interactive: false, keyboard: false, zIndexOffset: level * 10_000 };
    const marker = L.marker([latitude, longitude], options).addTo(map);
    return () => void marker.remove();
  }, [map, content, latitude, longitude, level]);

  // The content takes its own clicks, since those in a dialog never reach the map. The end of a drag that began on this
  // marker is a click as well, and doesn't count.
  const press = () => (map?.dragging as DragHandler | undefined)?.moved() || onPress?.();
  // Content 30 pixels wide and 40 high moves 15 left and 40 up for 'bottom', so its lower edge
  // touches the point; for 'center' it moves 20 up.
  const up = anchor === 'center' ? '-50%' : '-100%';
  return createPortal(
    <div style={{ position: 'absolute', width: 'max-content', transform: `translate(-50%, ${up})` }}>
      {onPress ? (
        <Pressable accessibilityRole="button" style={styles.marker} onPress={press}>
          {children}
        </Pressable>
      ) : (
        children
      )}
    </div>,
    content,
  );
}

/** Two taps on a marker don't zoom the map. */
function markerContent() {
  const content = document.createElement('div');
  content.addEventListener('dblclick', (event) => event.stopPropagation());
  return content;
}

/** Leaflet's type lacks this method, which the map itself uses. */
type DragHandler = L.Handler & { moved(): boolean };

export function MapCircle({ center: { latitude, longitude }, radius, color }: MapCircleProps) {
  const map = use(MapContext);
  // Depends on the bare numbers, so a new center object with equal values keeps the circle; any
  // real change replaces it.
  useEffect(() => {
    if (!map) return;
    const options = { radius, stroke: false, fillColor: color, fillOpacity: 1, interactive: false };
    const circle = L.circle([latitude, longitude], options).addTo(map);
    return () => void circle.remove();
  }, [map, latitude, longitude, radius, color]);
  return null;
}

export function MapLine({ points, color, width }: MapLineProps) {
  const map = use(MapContext);
  // The points are compared as an array, by identity: a new array redraws the line even if its
  // points are equal.
  useEffect(() => {
    if (!map) return;
    const line = L.polyline(points.map(toPair), { color, weight: width, interactive: false }).addTo(map);
    return () => void line.remove();
  }, [map, points, color, width]);
  return null;
}

const styles = StyleSheet.create({
  /** A layer of its own: the map's parts lie high above each other, not above what covers the map. */
  map: { flex: 1, zIndex: 0, overflow: 'hidden' },
  marker: { pointerEvents: 'auto' },
});
