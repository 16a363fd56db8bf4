import { setAudioModeAsync } from 'expo-audio';

/** While nothing is recorded, sounds keep the better way to earphones. A change of the mode ends a recording under way. */
export const allowRecording = (allowsRecording: boolean, allowsBackgroundRecording = false) =>
  setAudioModeAsync({
    playsInSilentMode: true,
    interruptionMode: 'mixWithOthers',
    allowsRecording,
    allowsBackgroundRecording,
  });

// Once for both, and not with each sound.
void allowRecording(false);
