/** One fix with its address; other fields of the phone's service pass through. */
export interface PositionInfo {
  latitude: number;
  longitude: number;
  province?: string;
  city?: string;
  district?: string;
  street?: string;
  streetNumber?: string;
  poiName?: string;
  description?: string;
  address?: string;
  [field: string]: unknown;
}

export interface Location {
  /** Prepares the map service with the key of the running system; only once the user accepted the privacy terms. */
  init(key: string): Promise<void>;
  /** Fails after some seconds without an answer. */
  current(): Promise<PositionInfo>;
  /** From now on position updates keep the app's repeated tasks running in the background. */
  keepAwake(): Promise<void>;
  /** Ends the position updates. */
  rest(): Promise<void>;
}
