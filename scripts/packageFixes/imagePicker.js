/** @import { PackageFixes } from '../fixPackages' */

const picker = 'node_modules/expo-image-picker/android/src/main/java/expo/modules/imagepicker/ImagePickerModule.kt';

/** @type {PackageFixes} */
module.exports = {
  // Before Android 10 nobody could take a photo without letting the app read the phone's files, which it doesn't need.
  android: [
    {
      file: picker,
      wrong: `
          permissionsResponse[Manifest.permission.WRITE_EXTERNAL_STORAGE]?.status == PermissionsStatus.GRANTED &&`,
      right: '',
    },
    {
      file: picker,
      wrong: `
        Manifest.permission.WRITE_EXTERNAL_STORAGE.takeIf { Build.VERSION.SDK_INT < Build.VERSION_CODES.Q },`,
      right: '',
    },
  ],
};
