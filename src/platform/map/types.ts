import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** In the coordinates of Chinese maps (GCJ-02). */
export interface MapPoint {
  latitude: number;
  longitude: number;
}

interface Camera {
  target: MapPoint;
  zoom: number;
}

/** What the map shows when it has come to rest. */
export interface VisibleMap extends Camera {
  northEast: MapPoint;
  southWest: MapPoint;
}

export interface MapHandle {
  /** Keeps the zoom unless told. */
  moveTo(camera: Pick<Camera, 'target'> & Partial<Camera>): void;
}

/** A flat street map without buttons of its own. */
export interface InteractiveMapProps {
  ref?: Ref<MapHandle>;
  /** Where it opens; later it moves through its handle only. */
  camera?: Camera;
  minZoom?: number;
  /** Takes no gestures. */
  still?: boolean;
  style?: StyleProp<ViewStyle>;
  /** While it moves: what is in its middle by then. */
  onMove?(centre: MapPoint): void;
  onRest?(view: VisibleMap): void;
  /** Markers, circles and lines. */
  children?: ReactNode;
}

export interface MapMarkerProps {
  at: MapPoint;
  /** The part of its content that stands on the point. */
  anchor?: 'bottom' | 'center';
  /** Higher ones lie above. */
  level?: number;
  /** A name for all that it shows now: phones keep one drawing for each name. */
  look: string;
  onPress?(): void;
  children: ReactNode;
}

export interface MapCircleProps {
  center: MapPoint;
  /** Metres. */
  radius: number;
  color: string;
}

export interface MapLineProps {
  points: readonly MapPoint[];
  color: string;
  width: number;
}
