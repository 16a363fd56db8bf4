export type Permission =
  | 'backgroundLocation'
  | 'coarseLocation'
  | 'fineLocation'
  | 'alwaysLocation'
  | 'contacts'
  | 'camera'
  | 'photos'
  /** Not only of photos that the user selects. */
  | 'allPhotos'
  | 'microphone'
  | 'notifications';

export interface Permissions {
  /** Whether each is granted, without asking the user. */
  check(permissions: readonly Permission[]): Promise<boolean[]>;
  /** Asks the user where the system still allows it. */
  request(permissions: readonly Permission[]): Promise<boolean[]>;
}
