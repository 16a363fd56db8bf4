/** What the platform tells about the phone; every field is a text as the phone gives it. */
export interface DeviceInfo {
  /** The device's unique identifier, not a network hardware address. */
  macAddress: string;
  systems: string;
  brand: string;
  operatingSystem: string;
  systemVersion: string;
  /** The app's readable version, with its build number. */
  version: string;
  /** The user agent of the platform's web view. */
  hardwareNum: string;
  operator: string;
}

export interface Device {
  /** The system whose rules apply; a browser plays the phone that its settings name. */
  system: 'android' | 'ios';
  /** API level on Android, major version on iOS. */
  systemLevel: number;
  describe(): Promise<DeviceInfo>;
  /** Ends the app; iOS knows no such thing. */
  exit(): void;
  /** The app's own page in the system settings. */
  openSettings(): void;
}
