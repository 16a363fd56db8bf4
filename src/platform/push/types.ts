/** What the sender of a notification gave it for the app. */
export interface PushData {
  /** A JSON text. */
  ext?: string;
}

/** Notifications that the system shows while the app isn't in front. A phone without a part of this skips it. */
export interface Push {
  /** Lets the messaging service notify this phone, and hears each tap on a notification until stopped. */
  register(onTap: (data: PushData) => void): () => void;
  /** The notification whose tap started the app; told once. */
  launchedBy(): Promise<PushData | undefined>;
  /** The number at the app's icon. */
  badge(): Promise<number>;
  setBadge(count: number): Promise<void>;
  /** Takes back all that the system still shows, the number at the icon included. */
  clear(): Promise<void>;
  /** The messaging service notifies a phone only while its app is in the background. */
  reportForeground(inFront: boolean): void;
}
