import type { Ref } from 'react';

export interface VideoHandle {
  seek(seconds: number): void;
}

/** An address, or a file that comes with the app, as `require` gives it. */
type MediaFile = string | number;

/** The video fills its place, is never cut, and draws no controls of its own. */
export interface VideoProps {
  ref?: Ref<VideoHandle>;
  source: MediaFile;
  /** Shown until the first frame. */
  poster?: MediaFile;
  rate: number;
  paused: boolean;
  /** Starts again by itself. */
  loop?: boolean;
  onLoad(video: { duration: number; width: number; height: number }): void;
  onProgress(seconds: number): void;
  onEnd(): void;
  /** Something else has paused it: a call, the sound of another app, headphones that were pulled out. */
  onPause(): void;
  onFail(): void;
}

/** A picture on the device; a browser holds it as `file`. */
interface Frame {
  uri: string;
  file?: Blob;
}

/** The first frame of a video on the device; rejects when it can't be read. */
export type FirstFrame = (uri: string) => Promise<Frame>;
