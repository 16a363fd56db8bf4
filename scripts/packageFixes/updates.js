/** @import { PackageFixes } from '../fixPackages' */

const kotlin = 'node_modules/expo-updates/android/src/main/java/expo/modules/updates';

/** @type {PackageFixes} */
module.exports = {
  android: [
    // After an uncaught error React Native ends itself. If nobody threw the error on, an empty page would stay until the
    // app is swiped away (expo #41543); so the app closes, and opens again with what it has stored.
    {
      file: `${kotlin}/DisabledUpdatesController.kt`,
      wrong: 'override fun onReactInstanceException(exception: java.lang.Exception) {}',
      right: `override fun onReactInstanceException(exception: java.lang.Exception) {
    throw exception
  }`,
    },
    {
      file: `${kotlin}/errorrecovery/ErrorRecovery.kt`,
      wrong: `      handleException(exception)
    }`,
      right: `      handleException(exception)
    } else {
      throw exception
    }`,
    },
  ],
};
