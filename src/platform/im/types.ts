export interface ImMessage {
  msgID: string;
  /** The sender's user id. */
  sender: string;
  /** Sent by the signed-in user. */
  isSelf: boolean;
  nickName?: string;
  faceUrl?: string;
  /** In seconds since 1970. */
  time: number;
  kind: 'text' | 'custom' | 'other';
  text?: string;
  /** Only custom messages have these: a data text and its description. */
  data?: string;
  description?: string;
  /** What the sender's client has attached. */
  cloudCustomData?: string;
}

export interface ImProfile {
  userId: string;
  nickName?: string;
  faceUrl?: string;
}

/** Everything said between the signed-in user and one partner. */
export interface ImConversation {
  /** The partner. */
  userId: string;
  name?: string;
  faceUrl?: string;
  unread: number;
  last?: Pick<ImMessage, 'time' | 'text' | 'description'>;
}

export interface ImHistoryPage {
  /** Newest first. */
  messages: ImMessage[];
  /** Where the next, older page goes on; missing at the beginning of the conversation. */
  next?: string;
}

/** How a phone whose app isn't running announces a message. */
export interface ImPush {
  title: string;
  desc: string;
  disablePush: boolean;
  /** Handed to the app when the notification is tapped. */
  ext: string;
}

/** The sent message, or why there is none. */
export type ImSending = { message: ImMessage } | { message?: undefined; code?: number; reason?: string };

/** The service knows no such receiver. */
export const unknownReceiver = 20003;

/** Instant messages between employees and consumers. Every listener may come before the first sign-in and answers how to stop it. */
export interface InstantMessages {
  /** Whether the service accepted the signature. Waits until a former user is signed out. */
  signIn(userId: string, signature: string): Promise<boolean>;
  /** Their chats can't be read or written from here on, even before the service has answered. */
  signOut(): Promise<void>;
  /**
   * The service has ended the sign-in. It can be renewed at once where its signature has expired; where the same user has
   * signed in elsewhere, only once they open or write a chat here, which tells it again.
   */
  onSignedOut(listener: (renewable: boolean) => void): () => void;
  /** The user is signed in, or the service is back after a lost connection: what was missed can be asked for. */
  onReady(listener: () => void): () => void;
  onMessage(listener: (message: ImMessage) => void): () => void;
  profile(): Promise<ImProfile | undefined>;
  setProfile(profile: Omit<ImProfile, 'userId'>): Promise<void>;
  /** Unread messages of all conversations; 0 while nobody is signed in. */
  unreadCount(): Promise<number>;
  onUnreadCount(listener: (count: number) => void): () => void;
  /** All of them, the newest first; nothing while nobody is signed in, or none is known yet. */
  conversations(): Promise<ImConversation[] | undefined>;
  /** Called when a conversation is new or has changed. */
  onConversations(listener: () => void): () => void;
  /** The newest page, or the one that an earlier page names as its next. Fails while nobody is signed in. */
  history(partner: string, from?: string): Promise<ImHistoryPage>;
  /** `push` gets the id of the message that it announces. */
  send(partner: string, text: string, push: (msgID: string) => ImPush): Promise<ImSending>;
  markRead(partner: string): Promise<void>;
  /** Does nothing while nobody is signed in. */
  markAllRead(): Promise<void>;
}
