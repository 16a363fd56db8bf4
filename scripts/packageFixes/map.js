/** @import { PackageFixes } from '../nativeFixes' */

const android = 'node_modules/expo-gaode-map/android/src/main/java/expo/modules/gaodemap';
const ios = 'node_modules/expo-gaode-map/ios/overlays';

/** @type {PackageFixes} */
module.exports = {
  android: [
    // The phone's position may be followed only while the app runs, which ends it with the sign-in.
    {
      file: `${android}/services/LocationForegroundService.kt`,
      wrong: 'return START_STICKY',
      right: 'return START_NOT_STICKY',
    },
    // Android ends an app that stops a service before it has begun, so such a service stops itself.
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
    // Half a second after React Native had moved a marker among its siblings, it was gone.
    {
      file: `${android}/ExpoGaodeMapView.kt`,
      wrong: 'child.removeMarker()',
      right: 'if (child.parent == null) child.removeMarker()',
    },
    // Android 8 and later tell of changed colours and loaded pictures in another way than the one it listens to.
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
    // It kept back a marker until all of its pictures had loaded, which some never do.
    {
      file: `${android}/overlays/MarkerBitmapRenderer.kt`,
      wrong: `        if (hasPendingAsyncImageContent(child)) {
            return null
        }`,
      right: '        // Its pictures may come later.',
    },
    // It measured only what has a colour of its own, and cut off a pin that stands below a sign or behind a photo.
    {
      file: `${android}/overlays/MarkerBitmapRenderer.kt`,
      wrong: `        val finalWidth = if (measuredWidth > 0) measuredWidth else contentWidth
        val finalHeight = if (measuredHeight > 0) measuredHeight else contentHeight`,
      right: `        val finalWidth = contentWidth
        val finalHeight = contentHeight`,
    },
    // A marker with a photo, which Android keeps where only the screen reads it, could not be drawn.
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
  ios: [
    // A marker that React Native had moved among its siblings never came back.
    {
      file: `${ios}/MarkerView.swift`,
      wrong: 'if lastSetMapView === map {',
      right: 'if lastSetMapView === map, annotation != nil {',
    },
    // It kept back a marker until all of its pictures had loaded, which some never do.
    {
      file: `${ios}/MarkerView.swift`,
      wrong: `        if containsPendingImageContent(in: firstSubview) {
            return nil
        }`,
      right: '        // Its pictures may come later.',
    },
    // Drawing takes 30 ms. It drew each marker also before its size was known, and a hundred held the app up for seconds.
    {
      file: `${ios}/MarkerView.swift`,
      wrong: 'guard size.width > 0, size.height > 0 else {',
      right: 'guard contentWidth > 0, contentHeight > 0 else {',
    },
    // To let pictures load, it showed nothing for half a second whenever a marker's look changed.
    {
      file: `${ios}/MarkerView.swift`,
      wrong: 'asyncAfter(deadline: .now() + 0.5) { [weak self, weak annotationView]',
      right: 'asyncAfter(deadline: .now() + 0.02) { [weak self, weak annotationView]',
    },
    // Only Android had an order of markers.
    {
      file: `${ios}/MarkerView.swift`,
      wrong: '    private var annotationView: MAAnnotationView?\n',
      right: `    private var annotationView: MAAnnotationView? {
        didSet { annotationView?.zIndex = level }
    }
    var level = 0 {
        didSet { annotationView?.zIndex = level }
    }
`,
    },
    {
      file: `${ios}/MarkerViewModule.swift`,
      wrong: '            Prop("title")',
      right: `            Prop("zIndex") { (view: MarkerView, zIndex: Double) in
                view.level = Int(zIndex)
            }

            Prop("title")`,
    },
  ],
};
