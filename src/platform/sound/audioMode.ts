import { setAudioModeAsync } from 'expo-audio';

/** Everybody who has the microphone now. */
const holders = new Set<{ inBackground: boolean }>();

/** Sets how the phone plays and records, for those who have the microphone now. */
export const setAudioMode = () =>
  setAudioModeAsync({
    playsInSilentMode: true,
    interruptionMode: 'mixWithOthers',
    allowsRecording: holders.size > 0,
    allowsBackgroundRecording: [...holders].some(({ inBackground }) => inBackground),
  }).catch((error) => console.log('sound', error));

/**
 * Lets the app record until what this answers is called. Earphones sound worse meanwhile, so that ends with the last
 * who needs the microphone; and not earlier, since on iPhones it ends every recording and call.
 */
export async function holdMicrophone(inBackground: boolean): Promise<() => Promise<void>> {
  const holder = { inBackground };
  holders.add(holder);
  await setAudioMode();
  return () => {
    holders.delete(holder);
    return setAudioMode();
  };
}

// Set once for playing and recording, and not with each sound.
void setAudioMode();
