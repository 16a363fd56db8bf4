import './audioMode';
import { type AudioPlayer, createAudioPlayer } from 'expo-audio';
import type { OpenRecording, PlaySound } from './types';

/** Without it iOS closes all audio when a player pauses or ends, which would stop a recording or a call under way. */
const keepAudioSessionActive = true;

/** iOS refuses during a phone call. */
function start(player: AudioPlayer) {
  try {
    player.play();
  } catch (error) {
    console.log('sound', error);
  }
}

export const playSound: PlaySound = (asset) => {
  const player = createAudioPlayer(asset, { keepAudioSessionActive });
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => didJustFinish && player.remove());
  start(player);
};

export const openRecording: OpenRecording = (url, tell) => {
  const player = createAudioPlayer(url, { updateInterval: 250, keepAudioSessionActive });
  let failed = false;
  player.addListener('playbackStatusUpdate', ({ isLoaded, duration, currentTime, didJustFinish, error }) => {
    // Errors are told only here: the player's own status knows nothing of them.
    if (error) {
      failed = true;
      tell({ duration: 0, position: 0, ended: false, failed });
    }
    if (isLoaded) tell({ duration, position: currentTime, ended: didJustFinish });
  });
  const play = () => {
    // A recording that failed to load is loaded again.
    if (failed) player.replace(url);
    failed = false;
    start(player);
  };
  play();
  return {
    play,
    pause: () => player.pause(),
    restart: () => void player.seekTo(0).then(play),
    close() {
      // With `remove` alone the sound would play on until its memory is needed.
      player.pause();
      player.remove();
      player.release();
    },
  };
};
