/** @import { PackageFixes } from '../fixPackages' */

const kotlin = 'node_modules/expo-modules-core/android/src/main/java/expo/modules/kotlin';
const registry = `${kotlin}/activityresult/AppContextActivityResultRegistry.kt`;

/** @type {PackageFixes} */
module.exports = {
  android: [
    // Android may end the app's own screen behind the camera, and build it anew for the answer. The photo would be lost.
    {
      file: registry,
      wrong: `    }
    keyToCallbacksAndContract.remove(key)`,
      right: `      keyToCallbacksAndContract.remove(key)
    }`,
    },
    // Where the screen has ended for good, no answer comes. The camera, sharing (8524) and the choice of files (4137)
    // would wait for one, and not open again.
    {
      file: registry,
      wrong: `        Lifecycle.Event.ON_DESTROY -> {`,
      right: `        Lifecycle.Event.ON_DESTROY -> {
          if (launchedKeys.contains(key) && (lifecycleOwner as? Activity)?.isFinishing == true) {
            keyToRequestCode[key]?.let { dispatchResult(it, Activity.RESULT_CANCELED, null) }
          }`,
    },
    {
      file: `${kotlin}/AppContext.kt`,
      wrong: '      activityResultsManager.onHostDestroy(it)',
      right: `      if (it.isFinishing) {
        for (requestCode in listOf(8524, 4137)) {
          onActivityResult(it, requestCode, Activity.RESULT_CANCELED, null)
        }
      }
      activityResultsManager.onHostDestroy(it)`,
    },
  ],
};
