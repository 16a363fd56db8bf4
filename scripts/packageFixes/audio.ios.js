/** @import { PackageFixes } from '../fixPackages' */

const audioModule = 'node_modules/expo-audio/ios/AudioModule.swift';
const recorder = 'node_modules/expo-audio/ios/AudioRecorder.swift';

/** @type {PackageFixes} */
module.exports = {
  ios: [
    // What was paused because earphones were pulled out would play aloud when the app comes back to the front.
    {
      file: audioModule,
      wrong: `case .oldDeviceUnavailable:
      pauseAllPlayers()`,
      right: `case .oldDeviceUnavailable:
      registry.allPlayables.forEach { $0.pause() }`,
    },
    // The end of a played recording would silence a call that is being listened to.
    {
      file: audioModule,
      wrong: `guard let self, self.audioSessionActivityKeepers.remove(playerId) != nil else {
        return
      }
      self.deactivateSession()`,
      right: 'self?.audioSessionActivityKeepers.remove(playerId)',
    },
    // Whether music should go on after a phone call says nothing about the recording of a viewing.
    {
      file: audioModule,
      wrong: `      if options.contains(.shouldResume) {`,
      right: `      if self.allowsBackgroundRecording {
        self.resumeAllRecorders()
      }
      if options.contains(.shouldResume) {`,
    },
    // The app and the system may pause a recording, or go on with it, at the same time.
    {
      file: recorder,
      wrong: `  private var durationLimitSeconds: TimeInterval?
`,
      right: `  private var durationLimitSeconds: TimeInterval?
  private let lock = NSRecursiveLock()
`,
    },
    {
      file: recorder,
      wrong: `  var isRecording: Bool {
    ref.isRecording`,
      right: `  var isRecording: Bool {
    lock.withLock { ref.isRecording }`,
    },
    ...[
      'func startRecording() throws -> [String: Any] {',
      'func stopRecording() {',
      'func pauseRecording() {',
      'func pauseForSystem() {',
      'func resumeAfterSystemPause() throws {',
      'func getRecordingStatus() -> [String: Any] {',
    ].map((start) => ({
      file: recorder,
      wrong: `  ${start}
`,
      right: `  ${start}
    lock.lock()
    defer {
      lock.unlock()
    }

`,
    })),
    // The clock of the audio starts anew after a phone call.
    {
      file: recorder,
      wrong: 'let time = ref.deviceCurrentTime * 1000',
      right: 'let time = ProcessInfo.processInfo.systemUptime * 1000',
    },
    // iOS closes the file of an interrupted recorder, and recording on would erase what is in it (expo #24922). So a
    // pause ends the recorder, whose end would count as that of the recording.
    {
      file: recorder,
      wrong: `    ref.pause()
    totalRecordedDuration += currentSessionDuration
`,
      right: `    totalRecordedDuration += currentSessionDuration
    ref.delegate = nil
    ref.stop()
`,
    },
    // What follows gets a file of its own, which the app appends to the first.
    {
      file: recorder,
      wrong: `  func stopRecording() {`,
      right: `  private func followingRecorder() throws -> AVAudioRecorder {
    guard let options = currentOptions else {
      return ref
    }
    var url = ref.url
    if fileSize > 0 {
      let name = url.deletingPathExtension().lastPathComponent
      url = url.deletingLastPathComponent().appendingPathComponent("\\(name)-\\(options.extension)")
    }
    return try AVAudioRecorder(url: url, settings: AudioUtils.createRecordingOptions(options))
  }

  func stopRecording() {`,
    },
    // A recorder that the system has stopped, or doesn't let start, would say that it records. One that can't start
    // during a phone call starts after it.
    {
      file: recorder,
      wrong: `    guard currentState == .prepared || currentState == .paused else {`,
      right: `    if !ref.isRecording {
      pauseRecording()
    }
    isPausedBySystem = true

    guard currentState == .prepared || currentState == .paused else {`,
    },
    {
      file: recorder,
      wrong: `      ref.record()
`,
      right: `      try recordingSession.setActive(true)
      let next = try currentState == .paused ? followingRecorder() : ref
      guard next.record() else {
        throw AudioRecordingException("The system doesn't let it record")
      }
      next.delegate = recordingDelegate
      ref = next
`,
    },
    // When the system's audio had to start anew, the recording would end with what there is, and the rest be lost.
    {
      file: recorder,
      wrong: `    mediaServicesDidReset = true
`,
      right: `    if currentState == .recording || currentState == .paused {
      pauseForSystem()
      return
    }
    mediaServicesDidReset = true
`,
    },
  ],
};
