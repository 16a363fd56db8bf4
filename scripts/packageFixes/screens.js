/** @import { PackageFixes } from '../fixPackages' */

/** @type {PackageFixes} */
module.exports = {
  ios: [
    // The camera and every picker would open beneath the popup that opens them, which would take their touches.
    {
      file: 'node_modules/react-native-screens/ios/UIWindow+RNScreens.mm',
      wrong: 'if (![subview isKindOfClass:[RNSFullWindowOverlayContainer class]]) {',
      right: 'if (subview == self.rootViewController.viewIfLoaded) {',
    },
    // The system would ask the uppermost screen for the colour of its status bar. The root answers as `StatusBar` says.
    {
      file: 'node_modules/react-native-screens/ios/UIViewController+RNScreens.mm',
      wrong: 'return childVC ?: [self reactNativeScreensChildViewControllerForStatusBarStyle];',
      right: 'return nil;',
    },
  ],
};
