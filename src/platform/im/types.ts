export interface ImMessage {
  msgID: string;
  /** The sender's user id. */
  sender: string;
  nickName?: string;
  kind: 'text' | 'custom' | 'other';
  text?: string;
  /** Of a custom message: its data text and its description. */
  data?: string;
  description?: string;
}

export interface ImProfile {
  userId: string;
  nickName?: string;
  faceUrl?: string;
}

/** Instant messages between employees and consumers. Every listener may come before the first sign-in and answers how to stop it. */
export interface InstantMessages {
  /** Whether the service accepted the signature. */
  signIn(userId: string, signature: string): Promise<boolean>;
  signOut(): Promise<void>;
  onSignatureExpired(listener: () => void): () => void;
  onMessage(listener: (message: ImMessage) => void): () => void;
  /** The signed-in user's profile. */
  profile(): Promise<ImProfile | undefined>;
  setProfile(profile: Omit<ImProfile, 'userId'>): Promise<void>;
  /** Unread messages of all conversations; 0 while nobody is signed in. */
  unreadCount(): Promise<number>;
  onUnreadCount(listener: (count: number) => void): () => void;
}
