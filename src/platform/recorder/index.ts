import { AudioModule, AudioQuality, IOSOutputFormat, requestNotificationPermissionsAsync } from 'expo-audio';
import { File } from 'expo-file-system';
import { AppState } from 'react-native';
import { device } from '@/platform/device';
import { wholeRecording } from '@/platform/files/wholeRecording';
import { switched } from '@/platform/settings';
import { holdMicrophone } from '@/platform/sound/audioMode';
import { bitRate, sampleRate } from './leastLength';
import { type Microphone, recorderOf } from './recorderOf';

/** Plain AAC: what there is of a file stays playable when the system ends the app. */
const format = {
  extension: '.aac',
  sampleRate,
  numberOfChannels: 2,
  bitRate,
  ...(device.system === 'ios'
    ? { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.HIGH }
    : { outputFormat: 'aac_adts', audioEncoder: 'aac', audioSource: 'mic' }),
};

async function begin(keep: boolean, inBackground: boolean) {
  const recorder = new AudioModule.AudioRecorder({ ...format, directory: keep ? 'document' : 'cache' });
  const letGo = await holdMicrophone(inBackground);
  const release = () => {
    recorder.release();
    return letGo();
  };
  try {
    await recorder.prepareToRecordAsync();
    recorder.record();
  } catch (error) {
    await release();
    throw error;
  }
  return { recorder, release };
}

async function open(keep: boolean): Promise<Microphone> {
  // Builds for store review have nothing that records in the background.
  const inBackground = keep && !switched('IS_APPROVAL', true);
  // Android shows a notice meanwhile.
  if (inBackground && device.system === 'android')
    await requestNotificationPermissionsAsync().catch((error) => console.log('recorder', error));
  const { recorder, release } = await begin(keep, inBackground).catch((error) => {
    if (!inBackground) throw error;
    return begin(keep, false);
  });

  // Later the recorder names the file that it has gone on in.
  const uri = recorder.uri ?? '';
  let position = 0;
  let ended = false;
  recorder.addListener('recordingStatusUpdate', ({ isFinished }) => {
    ended ||= isFinished;
  });
  return {
    keptAs: uri.split('/').slice(-2).join('/'),
    now() {
      // After its end the recorder reports a length of 0.
      position = Math.max(position, recorder.getStatus().durationMillis);
      if (ended) return { state: 'ended', position };
      // The status only tells what was asked of the recorder, this what the system makes of it.
      return { state: recorder.isRecording ? 'recording' : 'paused', position };
    },
    isAllowed: () => inBackground || AppState.currentState === 'active',
    pause: () => recorder.pause(),
    resume: () => recorder.record(),
    async close() {
      await recorder.stop().finally(release);
      const { exists, size, name } = await wholeRecording(new File(uri));
      if (!exists || !size) throw new Error('nothing was recorded');
      return { uri, name, type: 'audio/aac', size };
    },
  };
}

export const recorder = recorderOf(open);
