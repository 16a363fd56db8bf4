/** Plays one of the app's own sounds (`require('….mp3')`) once, also while the phone is muted. */
export type PlaySound = (asset: number) => void;

/** Both in seconds; the duration is 0 until it is known. */
interface RecordingStatus {
  duration: number;
  position: number;
  /** Phones pause it too: for a phone call, while the app isn't on screen, when earphones go. */
  paused: boolean;
  ended: boolean;
  /** The recording can't be loaded; playing it again makes another try. */
  failed?: boolean;
}

export interface Recording {
  play(): void;
  pause(): void;
  restart(): void;
  close(): void;
}

/** Starts a stored recording, also while the phone is muted, and tells how far it is until it is closed. */
export type OpenRecording = (url: string, tell: (status: RecordingStatus) => void) => Recording;
