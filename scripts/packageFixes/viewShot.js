/** @import { PackageFixes } from '../fixPackages' */

/** @type {PackageFixes} */
module.exports = {
  android: [
    // A poster with photos could not be saved: Android keeps photos in hardware bitmaps, which only the screen reads.
    {
      file: 'node_modules/react-native-view-shot/android/src/main/java/fr/greweb/reactnativeviewshot/ViewShot.java',
      wrong: 'final Canvas c = new Canvas(allocatedBitmap);',
      right: `final Canvas c = new Canvas(allocatedBitmap) {
                            @Override
                            public void drawBitmap(Bitmap bitmap, android.graphics.Rect part, android.graphics.Rect place, Paint paint) {
                                boolean isOnScreen = Build.VERSION.SDK_INT >= Build.VERSION_CODES.O
                                    && bitmap.getConfig() == Bitmap.Config.HARDWARE;
                                super.drawBitmap(isOnScreen ? bitmap.copy(Bitmap.Config.ARGB_8888, false) : bitmap, part, place, paint);
                            }
                        };`,
    },
  ],
};
