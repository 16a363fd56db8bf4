/** @import { PackageFixes } from '../fixPackages' */

/** @type {PackageFixes} */
module.exports = {
  android: [
    // A video would go on aloud when earphones are pulled out.
    {
      file: 'node_modules/expo-video/android/src/main/java/expo/modules/video/player/VideoPlayer.kt',
      wrong: '      setLoadControl(loadControl)',
      right: `      setLoadControl(loadControl)
      setHandleAudioBecomingNoisy(true)`,
    },
    // Upright videos lie on their side in the file, and the size reported would be that of the file, not of the picture.
    {
      file: 'node_modules/expo-video/android/src/main/java/expo/modules/video/records/VideoSize.kt',
      wrong: 'this(format.width, format.height)',
      right: `this(
    if (format.rotationDegrees % 180 == 0) format.width else format.height,
    if (format.rotationDegrees % 180 == 0) format.height else format.width
  )`,
    },
  ],
  ios: [
    {
      file: 'node_modules/expo-video/ios/Records/Tracks.swift',
      wrong:
        'if let cgSize = try? await assetTrack.load(.naturalSize), cgSize.width.isFinite, cgSize.height.isFinite {',
      right: `let turn = (try? await assetTrack.load(.preferredTransform)) ?? .identity
    if let fileSize = try? await assetTrack.load(.naturalSize), fileSize.width.isFinite, fileSize.height.isFinite {
      let cgSize = CGRect(origin: .zero, size: fileSize).applying(turn).size`,
    },
  ],
};
