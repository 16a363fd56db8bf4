/** @import { PackageFixes } from '../fixPackages' */

const android = 'node_modules/expo-gaode-map/android/src/main/java/expo/modules/gaodemap';

/** @type {PackageFixes} */
module.exports = {
  android: [
    // Android must not restart the service that follows the phone's position, which only the running app can stop.
    {
      file: `${android}/services/LocationForegroundService.kt`,
      wrong: 'return START_STICKY',
      right: 'return START_NOT_STICKY',
    },
    // Android crashes an app that stops a service before it has begun, so the service stops itself.
    {
      file: `${android}/services/LocationForegroundService.kt`,
      wrong: `        fun start(context: Context) {
`,
      right: `        @Volatile private var isWanted = false
        @Volatile private var begun: LocationForegroundService? = null

        fun start(context: Context) {
            isWanted = true
`,
    },
    {
      file: `${android}/services/LocationForegroundService.kt`,
      wrong: `            val intent = Intent(context, LocationForegroundService::class.java)
            context.stopService(intent)`,
      right: `            isWanted = false
            begun?.stopSelf()`,
    },
    {
      file: `${android}/services/LocationForegroundService.kt`,
      wrong: 'startForeground(NOTIFICATION_ID, createNotification())',
      right: `startForeground(NOTIFICATION_ID, createNotification())
        begun = this
        if (!isWanted) stopSelf()`,
    },
    // A marker would vanish half a second after React Native has moved it among its siblings. Its parent can't tell: the
    // views of a screen that is closing keep theirs.
    {
      file: `${android}/ExpoGaodeMapView.kt`,
      wrong: 'child.removeMarker()',
      right: 'if (indexOfChild(child) < 0) child.removeMarker()',
    },
    // When it has loaded, the map goes to where it was to open: a place chosen before that would be undone.
    {
      file: `${android}/ExpoGaodeMapView.kt`,
      wrong: '        cameraManager.moveCamera(position, duration)',
      right: `        if (!isMapLoaded) initialCameraPosition = position
        cameraManager.moveCamera(position, duration)`,
    },
    {
      file: `${android}/ExpoGaodeMapView.kt`,
      wrong: '        cameraManager.setCenter(center, animated)',
      right: `        if (!isMapLoaded) initialCameraPosition = initialCameraPosition?.plus("target" to center)
        cameraManager.setCenter(center, animated)`,
    },
    // Since Android 8, another method than the one that it overrides is told of changed colours and loaded pictures.
    {
      file: `${android}/overlays/MarkerView.kt`,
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
    // A marker would show only once all of its pictures have loaded, which some never do.
    {
      file: `${android}/overlays/MarkerBitmapRenderer.kt`,
      wrong: `        if (hasPendingAsyncImageContent(child)) {
            return null
        }`,
      right: '        // Its pictures may come later.',
    },
    // Only views with a colour of their own would be measured, and a pin below a sign or behind a photo cut off.
    {
      file: `${android}/overlays/MarkerBitmapRenderer.kt`,
      wrong: `        val finalWidth = if (measuredWidth > 0) measuredWidth else contentWidth
        val finalHeight = if (measuredHeight > 0) measuredHeight else contentHeight`,
      right: `        val finalWidth = contentWidth
        val finalHeight = contentHeight`,
    },
    // A marker with a photo could not be drawn: Android keeps photos in hardware bitmaps, which only the screen reads.
    {
      file: `${android}/overlays/MarkerBitmapRenderer.kt`,
      wrong: 'val canvas = Canvas(bitmap)',
      right: `val canvas = object : Canvas(bitmap) {
                override fun drawBitmap(picture: Bitmap, part: Rect?, place: Rect, paint: android.graphics.Paint?) {
                    val isOnScreen = picture.config == Bitmap.Config.HARDWARE
                    val readable = if (isOnScreen) picture.copy(Bitmap.Config.ARGB_8888, false) else picture
                    super.drawBitmap(readable, part, place, paint)
                }
            }`,
    },
  ],
};
