/** @import { PackageFixes } from '../fixPackages' */

/** @type {PackageFixes} */
module.exports = {
  javascript: [
    // After an over-the-air update the pages lie beside its files. The first local file may be one of the build, where some
    // starts would look for them in vain (expo #50465).
    {
      file: 'node_modules/expo/build/dom/base.js',
      wrong: "!asset.startsWith('file:///android_res/') && !asset.startsWith('file:///android_asset/')",
      right: "asset.includes('/.expo-internal/')",
    },
  ],
  ios: [
    // The app makes room for the keyboard. The web view would do so again, and scroll the text out of sight.
    {
      file: 'node_modules/@expo/dom-webview/ios/DomWebView.swift',
      wrong: '    webView.uiDelegate = self',
      right: `    for name in [
      UIResponder.keyboardWillShowNotification,
      UIResponder.keyboardWillHideNotification,
      UIResponder.keyboardWillChangeFrameNotification
    ] {
      NotificationCenter.default.removeObserver(webView, name: name, object: nil)
    }
    webView.uiDelegate = self`,
    },
  ],
};
