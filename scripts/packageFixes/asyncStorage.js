/** @import { PackageFixes } from '../fixPackages' */

const file =
  'node_modules/@react-native-async-storage/async-storage/android/src/main/java/com/reactnativecommunity/asyncstorage/ReactDatabaseSupplier.java';

/** @type {PackageFixes} */
module.exports = {
  android: [
    // If the database didn't open, all that is stored would be deleted 30 ms later. It gets three seconds to open.
    { file, wrong: 'SLEEP_TIME_MS = 30;', right: 'SLEEP_TIME_MS = 300;' },
    {
      file,
      wrong: `tries < 2; tries++) {
      try {
        if (tries > 0) {`,
      right: `tries < 11; tries++) {
      try {
        if (tries == 10) {`,
    },
    // A database that can't be opened at all would end React Native. Without it only reading and writing fail.
    {
      file,
      wrong: `if (mDb == null) {
      throw lastSQLiteException;`,
      right: `if (mDb == null || !mDb.isOpen()) {
      return false;`,
    },
  ],
};
