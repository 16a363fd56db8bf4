/** @import { PackageFixes } from '../nativeFixes' */

/** @type {PackageFixes} */
module.exports = {
  ios: [
    // A video that plays would take the microphone from the recording of a viewing, and from a call.
    {
      file: 'node_modules/expo-video/ios/VideoManager.swift',
      wrong: 'if audioSession.categoryOptions != audioSessionCategoryOptions ||',
      right: `if audioSession.category != .playAndRecord,
      audioSession.categoryOptions != audioSessionCategoryOptions ||`,
    },
  ],
};
