import { setAudioModeAsync } from 'expo-audio';

/**
 * Recording is allowed only while needed, since earphones sound worse meanwhile. Any change of the mode ends a
 * recording under way.
 */
export const allowRecording = (allowsRecording: boolean, allowsBackgroundRecording = false) =>
  setAudioModeAsync({
    playsInSilentMode: true,
    interruptionMode: 'mixWithOthers',
    allowsRecording,
    allowsBackgroundRecording,
  });

// Set once for playing and recording, and not with each sound.
void allowRecording(false);
