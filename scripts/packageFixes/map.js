/** @import { PackageFixes } from '../nativeFixes' */

const map = 'node_modules/expo-gaode-map/android/src/main/java/expo/modules/gaodemap';

/** @type {PackageFixes} */
module.exports = {
  android: [
    // The phone's position may be followed only while the app runs, which ends it with the sign-in.
    {
      file: `${map}/services/LocationForegroundService.kt`,
      wrong: 'return START_STICKY',
      right: 'return START_NOT_STICKY',
    },
    // Android 8 and later tell of changed colours and loaded pictures in another way than the one it listens to.
    {
      file: `${map}/overlays/MarkerView.kt`,
      wrong: `    @Suppress("DEPRECATION", "OVERRIDE_DEPRECATION")
    override fun invalidateChildInParent(`,
      right: `    override fun onDescendantInvalidated(child: View, target: View) {
        super.onDescendantInvalidated(child, target)
        if (!isRemoving && isNotEmpty() && marker != null) {
            markCustomMarkerContentDirty()
        }
    }

    @Suppress("DEPRECATION", "OVERRIDE_DEPRECATION")
    override fun invalidateChildInParent(`,
    },
  ],
};
