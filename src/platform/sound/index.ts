import './audioMode';
import { type AudioPlayer, createAudioPlayer } from 'expo-audio';
import { encodedUrl } from '../encodedUrl';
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

/** With `remove` alone a player would go on, and keep what it plays with, until its memory is needed. */
function end(player: AudioPlayer) {
  player.remove();
  player.release();
}

let last: AudioPlayer | undefined;

export const playSound: PlaySound = (asset) => {
  const player = createAudioPlayer(asset, { keepAudioSessionActive });
  if (last) end(last);
  last = player;
  start(player);
};

export const openRecording: OpenRecording = (url, tell) => {
  const source = encodedUrl(url);
  const player = createAudioPlayer(source, { updateInterval: 250, keepAudioSessionActive });
  let failed = false;
  const listening = player.addListener('playbackStatusUpdate', (status) => {
    // Errors are told only here: the player's own status knows nothing of them.
    if (status.error) {
      failed = true;
      tell({ duration: 0, position: 0, paused: true, ended: false, failed });
    }
    if (!status.isLoaded) return;
    const { duration, currentTime, timeControlStatus, didJustFinish } = status;
    tell({ duration, position: currentTime, paused: timeControlStatus === 'paused', ended: didJustFinish });
  });
  const play = () => {
    // A recording that failed to load is loaded again.
    if (failed) player.replace(source);
    failed = false;
    start(player);
  };
  play();
  return {
    play,
    pause: () => player.pause(),
    restart: () => void player.seekTo(0).then(play),
    close() {
      listening.remove();
      player.pause();
      end(player);
    },
  };
};
