/** @import { PackageFixes } from '../fixPackages' */

const kotlin = 'node_modules/expo-audio/android/src/main/java/expo/modules/audio';
const recordingService = `${kotlin}/service/AudioRecordingService.kt`;
const swift = 'node_modules/expo-audio/ios';

/** @type {PackageFixes} */
module.exports = {
  android: [
    // With the loudspeaker forced upon calls, the microphone of a headset would stay silent.
    {
      file: `${kotlin}/AudioModule.kt`,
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
  ios: [
    // What was paused because earphones were pulled out would play aloud when the app comes back to the front.
    {
      file: `${swift}/AudioModule.swift`,
      wrong: `case .oldDeviceUnavailable:
      pauseAllPlayers()`,
      right: `case .oldDeviceUnavailable:
      registry.allPlayables.forEach { $0.pause() }`,
    },
    // The end of a played recording would silence a call that is being listened to.
    {
      file: `${swift}/AudioModule.swift`,
      wrong: `guard let self, self.audioSessionActivityKeepers.remove(playerId) != nil else {
        return
      }
      self.deactivateSession()`,
      right: 'self?.audioSessionActivityKeepers.remove(playerId)',
    },
    // A recorder that the system has stopped, or doesn't let start, would say that it records.
    {
      file: `${swift}/AudioRecorder.swift`,
      wrong: `    guard currentState == .prepared || currentState == .paused else {`,
      right: `    if !ref.isRecording {
      pauseRecording()
    }

    guard currentState == .prepared || currentState == .paused else {`,
    },
    {
      file: `${swift}/AudioRecorder.swift`,
      wrong: `      ref.record()
`,
      right: `      try recordingSession.setActive(true)
      guard ref.record() else {
        throw AudioRecordingException("The system doesn't let it record")
      }
`,
    },
  ],
};
