/** @import { PackageFixes } from '../nativeFixes' */

/** @type {PackageFixes} */
module.exports = {
  ios: [
    // The camera and every picker would open beneath the popup that opens them, which would take their touches.
    {
      file: 'node_modules/react-native-screens/ios/UIWindow+RNScreens.mm',
      wrong: 'if (![subview isKindOfClass:[RNSFullWindowOverlayContainer class]]) {',
      right: 'if (subview == self.rootViewController.viewIfLoaded) {',
    },
  ],
};
