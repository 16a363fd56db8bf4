import './audioMode';
import { createAudioPlayer } from 'expo-audio';
import type { OpenRecording, PlaySound } from './types';

export const playSound: PlaySound = (asset) => {
  const player = createAudioPlayer(asset);
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => didJustFinish && player.remove());
  player.play();
};

export const openRecording: OpenRecording = (url, tell) => {
  const player = createAudioPlayer(url, { updateInterval: 250 });
  let failed = false;
  player.addListener('playbackStatusUpdate', ({ isLoaded, duration, currentTime, didJustFinish, error }) => {
    // Only this once: the player's own status knows of no error.
    if (error) failed = true;
    if (isLoaded) tell({ duration, position: currentTime, ended: didJustFinish });
  });
  const play = () => {
    // One that failed to load gets another chance.
    if (failed) player.replace(url);
    failed = false;
    player.play();
  };
  play();
  return {
    play,
    pause: () => player.pause(),
    restart: () => void player.seekTo(0).then(play),
    close: () => player.remove(),
  };
};
