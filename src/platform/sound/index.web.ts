/*
 * Plays the app's sounds and stored recordings with the browser's audio elements. A recording's
 * media events all lead to one report of its state, until `close` takes the handlers off.
 */
import { Asset } from 'expo-asset';
import type { OpenRecording, PlaySound } from './types';

export const playSound: PlaySound = (asset) => {
  // A browser refuses sounds until the page was touched.
  new Audio(Asset.fromModule(asset).uri).play().catch(() => {});
};

export const openRecording: OpenRecording = (url, tell) => {
  const audio = new Audio(url);
  const report = () => {
    // The duration is NaN until the metadata is there and may be infinite for a stream; both are
    // told as 0.
    const duration = Number.isFinite(audio.duration) ? audio.duration : 0;
    tell({ duration, position: audio.currentTime, paused: audio.paused, ended: audio.ended });
  };
  audio.onloadedmetadata = audio.ontimeupdate = audio.onplay = audio.onpause = audio.onended = report;
  audio.onerror = () => tell({ duration: 0, position: 0, paused: true, ended: false, failed: true });
  const play = () => {
    // A recording that failed to load is loaded again.
    if (audio.error) audio.load();
    audio.play().catch(() => {});
  };
  play();
  return {
    play,
    pause: () => audio.pause(),
    restart() {
      audio.currentTime = 0;
      play();
    },
    close() {
      // Handlers go first, since unloading raises events too and nothing may be told after
      // closing.
      audio.onloadedmetadata = audio.ontimeupdate = audio.onplay = audio.onpause = null;
      audio.onended = audio.onerror = null;
      audio.removeAttribute('src');
      audio.load();
    },
  };
};
