import type { PickedFile } from '../files/types';

/** What a recording is for. There is one microphone: whatever started first keeps it until it stops. */
export type RecorderOwner = 'script' | 'viewing';

export interface RecordingState {
  /** A pause may be the system's too, during a call for example; ended by the system, it can only be stopped. */
  state: 'recording' | 'paused' | 'ended';
  /** Milliseconds. */
  position: number;
}

/** A recording under way, in a file of its own. */
export interface Take {
  /** Under this name `files.findKept` has what there is of a viewing's conversation, whatever happens to the app. */
  keptAs: string;
  pause(): void;
  resume(): void;
  /** Answers the file, which the caller removes when it is stored; rejects when nothing was recorded. */
  stop(): Promise<PickedFile>;
}

export interface Recorder {
  /** Tells how far it is until it is stopped. Rejects without a microphone, and while another recording is under way. */
  start(owner: RecorderOwner, tell: (state: RecordingState) => void): Promise<Take>;
}

/** How many seconds a stored recording lasts at least. */
export type LeastLength = (file: PickedFile) => number;
