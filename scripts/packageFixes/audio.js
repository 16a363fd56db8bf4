/** @import { PackageFixes } from '../nativeFixes' */

const kotlin = 'node_modules/expo-audio/android/src/main/java/expo/modules/audio';
const recordingService = `${kotlin}/service/AudioRecordingService.kt`;

/** @type {PackageFixes} */
module.exports = {
  android: [
    // With the loudspeaker forced upon calls, the microphone of a headset would stay silent.
    {
      file: 'node_modules/expo-audio/android/src/main/java/expo/modules/audio/AudioModule.kt',
      wrong: 'audioManager.setSpeakerphoneOn(!playThroughEarpiece)',
      right: 'audioManager.setSpeakerphoneOn(false)',
    },
    // What Android shows while a viewing is recorded with the screen locked.
    ...Object.entries({
      'Audio Recording': '录音',
      'Shows when audio is being recorded in the background': '在后台录音时显示',
      'Recording audio': '正在录音',
      'Tap to return to app': '点击返回应用',
      Stop: '停止',
    }).map(([wrong, right]) => ({ file: recordingService, wrong: `"${wrong}"`, right: `"${right}"` })),
  ],
};
