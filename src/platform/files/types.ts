import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** A file on the device that the user chose or made; a browser holds it as `file`. */
export interface PickedFile {
  name: string;
  uri: string;
  type: string;
  file?: Blob;
  /** Bytes. */
  size?: number;
  /** Seconds, of a video. */
  duration?: number;
}

export interface MediaChoice {
  kind?: 'photo' | 'video' | 'mixed';
  /** How many files can be picked; 0 sets no limit. */
  limit?: number;
  /** Cuts the one picture to these pixels. */
  crop?: { width: number; height: number };
  /** 1 keeps a picture as it is, 0 makes it smallest. */
  quality?: number;
}

export interface PhotoChoice {
  front?: boolean;
  quality?: number;
  /** A picture with a longer side, in pixels, is made smaller. */
  maxSide?: number;
}

export interface CopyOptions {
  /** Told how much is there, from 0 to 1, where the server says how long the file is. */
  onProgress?(part: number): void;
  signal?: AbortSignal;
}

interface SendOptions {
  /** Told how many bytes have left, the form's own among them. */
  onProgress(sent: { loaded: number; total: number }): void;
  signal: AbortSignal;
  /** Nobody waits for it, so that it may go on while the app is away, and the screen may turn off. */
  unattended?: boolean;
}

/** Where the user leaves without a choice, these answer no file. */
export interface Files {
  /** From the photo library. */
  pickMedia(choice?: MediaChoice): Promise<PickedFile[]>;
  takePhoto(choice?: PhotoChoice): Promise<PickedFile | undefined>;
  /** `type` tells the media types to choose from. */
  pickDocument(type?: string | string[]): Promise<PickedFile | undefined>;
  /** Fetches a file: pictures and videos go to the phone's album, others to where the user sends them. */
  download(url: string, name: string): Promise<void>;
  /** Copies a file to the app's own directory, until `remove`; rejects also when the server answers an error. */
  copy(url: string, name: string, options?: CopyOptions): Promise<PickedFile>;
  /**
   * Sends a file in a form, after these fields; any answer but 200 rejects, with that as `response`. Missing where every
   * request can do it.
   */
  send?(url: string, fields: Record<string, string>, file: PickedFile, options: SendOptions): Promise<void>;
  /** A picture of all that is drawn in a view, also of what the screen doesn't show. Fails where that is too much. */
  capture(view: RefObject<ViewInstance | null>): Promise<PickedFile>;
  /** The most pixels that such a picture can be high. */
  tallest: number;
  /** Puts a picture or a video into the phone's album, and answers the name by which other apps find it there. */
  keep(medium: PickedFile): Promise<string>;
  /** Deletes the copy that was made for the app. */
  remove(file: Pick<PickedFile, 'uri'>): void;
  /** What the app itself has kept under this name; none where that is missing or empty. Addresses change with updates. */
  findKept(name: string): Promise<PickedFile | undefined>;
  removeKept(name: string): Promise<void>;
}
