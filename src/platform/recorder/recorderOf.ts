import type { PickedFile } from '../files/types';
import type { Recorder, RecorderOwner, RecordingState } from './types';

/** What a device records with, from when it is opened until it is closed. */
export interface Microphone {
  /** The name of its file among those that the app keeps. */
  keptAs: string;
  now(): RecordingState;
  /** Whether the app may record at the moment, on screen or not. */
  isAllowed(): boolean;
  pause(): void;
  resume(): void;
  close(): Promise<PickedFile>;
}

const toldEvery = 250;
const resumedEvery = 1000;

/** The one recorder of the app, whatever the device records with: to `keep`, or to be used at once. */
export function recorderOf(open: (keep: boolean) => Promise<Microphone>): Recorder {
  let owner: RecorderOwner | undefined;
  let closing: Promise<unknown> = Promise.resolve();
  return {
    async start(by, tell) {
      if (owner) throw new Error(`the recorder belongs to: ${owner}`);
      owner = by;
      const microphone = await closing
        .then(() => open(by === 'viewing'))
        .catch((error) => {
          owner = undefined;
          throw error;
        });

      let paused = false;
      let file: Promise<PickedFile> | undefined;
      const report = () => tell(microphone.now());
      /** After a phone call iPhones don't always go on with a recording by themselves. */
      const goOn = () => {
        if (paused || microphone.now().state !== 'paused' || !microphone.isAllowed()) return;
        try {
          microphone.resume();
        } catch (error) {
          console.log('recorder', error);
        }
      };
      const timers = [setInterval(report, toldEvery), setInterval(goOn, resumedEvery)];
      const turn = (toPause: boolean) => {
        if (file || microphone.now().state === 'ended') return;
        paused = toPause;
        if (toPause) microphone.pause();
        else if (microphone.now().state === 'paused') microphone.resume();
        report();
      };
      return {
        keptAs: microphone.keptAs,
        pause: () => turn(true),
        resume: () => turn(false),
        stop() {
          if (file) return file;
          for (const timer of timers) clearInterval(timer);
          owner = undefined;
          file = microphone.close();
          closing = file.catch(() => {});
          return file;
        },
      };
    },
  };
}
