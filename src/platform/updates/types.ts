export interface UpdateCheck {
  /** The installed package is too old for updates of its code. */
  expired?: boolean;
  /** Where a whole new package is. */
  downloadUrl?: string;
  upToDate?: boolean;
  /** What to download, as the service describes it. */
  update?: unknown;
}

/** New versions of the app's own code. */
export interface Updates {
  /** This is the first start after an update that still has to be marked as successful. */
  isFirstTime: boolean;
  /** The last update did not start and was taken back. */
  isRolledBack: boolean;
  markSuccess(): void;
  check(appKey: string): Promise<UpdateCheck>;
  /** Downloads and checks (hash, and signature where one is configured); answers the package's id, or nothing. */
  download(update: unknown): Promise<string | undefined>;
  switchNow(id: string): void;
  switchAtNextStart(id: string): void;
}
