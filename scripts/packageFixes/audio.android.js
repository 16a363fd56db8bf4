/** @import { PackageFixes } from '../fixPackages' */

const kotlin = 'node_modules/expo-audio/android/src/main/java/expo/modules/audio';
const recordingService = `${kotlin}/service/AudioRecordingService.kt`;

/** @type {PackageFixes} */
module.exports = {
  android: [
    // With the loudspeaker forced upon calls, the microphone of a headset would stay silent.
    {
      file: `${kotlin}/AudioModule.kt`,
      wrong: 'audioManager.setSpeakerphoneOn(!playThroughEarpiece)',
      right: 'audioManager.setSpeakerphoneOn(false)',
    },
    // On Android 8 and 9, stopping a paused recorder would never return, and block other native calls.
    {
      file: `${kotlin}/AudioRecorder.kt`,
      wrong: `      recorder?.stop()
      durationMillis`,
      right: `      if (isPaused) {
        recorder?.resume()
      }
      recorder?.stop()
      durationMillis`,
    },
    // Plain AAC, in which scripts are recorded, doesn't tell how long it is.
    {
      file: `${kotlin}/AudioModule.kt`,
      wrong: 'ProgressiveMediaSource.Factory(factory)',
      right: `ProgressiveMediaSource.Factory(
        factory,
        androidx.media3.extractor.DefaultExtractorsFactory().setConstantBitrateSeekingEnabled(true)
      )`,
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
