/** @import { PackageFixes } from '../fixPackages' */

/** @type {PackageFixes} */
module.exports = {
  android: [
    // Android would start the service of an ended call again in the background, where none may take the microphone.
    {
      file: 'node_modules/react-native-background-actions/android/src/main/java/com/asterinet/react/bgactions/RNBackgroundActionsTask.java',
      wrong: 'return super.onStartCommand(intent, flags, startId);',
      right: `super.onStartCommand(intent, flags, startId);
        return START_NOT_STICKY;`,
    },
  ],
};
