/** @import { PackageFixes } from '../fixPackages' */

/** @type {PackageFixes} */
module.exports = {
  android: [
    // Since Android 12 a new phone copies settings from the old one although the app allows no backups.
    {
      file: 'node_modules/expo-secure-store/android/src/main/res/xml/secure_store_data_extraction_rules.xml',
      wrong: '<exclude domain="sharedpref" path="SecureStore"/>',
      right: '<exclude domain="sharedpref" path="."/>',
    },
  ],
};
