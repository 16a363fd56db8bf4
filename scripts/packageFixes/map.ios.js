/** @import { PackageFixes } from '../fixPackages' */

const ios = 'node_modules/expo-gaode-map/ios';

/** @type {PackageFixes} */
module.exports = {
  ios: [
    // The build would stop: the library has neither this property nor its type since 2.12, and the app sets no language
    // (expo-gaode-map #48).
    {
      file: `${ios}/modules/LocationManager.swift`,
      wrong: `    private func setReGeocodeLanguage(_ rawValue: AMapRegionLanguageType.RawValue) {
        if let language = AMapRegionLanguageType(rawValue: rawValue) {
            ensureLocationManager()?.reGeocodeLanguage = language
        }
    }`,
      right: '    private func setReGeocodeLanguage(_ rawValue: Int) {}',
    },
    // Any later release of these libraries could stop the build likewise.
    {
      file: `${ios}/ExpoGaodeMap.podspec`,
      wrong: 's.dependency "AMapLocation"',
      right: `s.dependency "AMapLocation", '2.12.0'
  s.dependency "AMapFoundation", '1.9.0'`,
    },
    // A position whose address can't be looked up would be thrown away.
    {
      file: `${ios}/ExpoGaodeMapModule.swift`,
      wrong: 'if let error = error {',
      right: 'if let error = error, location == nil {',
    },
    // A marker that React Native has moved among its siblings would never come back.
    {
      file: `${ios}/overlays/MarkerView.swift`,
      wrong: 'if lastSetMapView === map {',
      right: 'if lastSetMapView === map, annotation != nil {',
    },
    // A marker would show only once all of its pictures have loaded, which some never do.
    {
      file: `${ios}/overlays/MarkerView.swift`,
      wrong: `        if containsPendingImageContent(in: firstSubview) {
            return nil
        }`,
      right: '        // Its pictures may come later.',
    },
    // Drawing a marker takes 30 ms. Also drawn before their size is known, a hundred would block the app for seconds.
    {
      file: `${ios}/overlays/MarkerView.swift`,
      wrong: 'guard size.width > 0, size.height > 0 else {',
      right: 'guard contentWidth > 0, contentHeight > 0 else {',
    },
    // To let pictures load, a marker would stay invisible for half a second whenever its look changes.
    {
      file: `${ios}/overlays/MarkerView.swift`,
      wrong: 'asyncAfter(deadline: .now() + 0.5) { [weak self, weak annotationView]',
      right: 'asyncAfter(deadline: .now() + 0.02) { [weak self, weak annotationView]',
    },
    // The package knows `zIndex` only on Android.
    {
      file: `${ios}/overlays/MarkerView.swift`,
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
      file: `${ios}/overlays/MarkerViewModule.swift`,
      wrong: '            Prop("title")',
      right: `            Prop("zIndex") { (view: MarkerView, zIndex: Double) in
                view.level = Int(zIndex)
            }

            Prop("title")`,
    },
  ],
};
