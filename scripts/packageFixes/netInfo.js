/** @import { PackageFixes } from '../fixPackages' */

/** @type {PackageFixes} */
module.exports = {
  android: [
    // It would read the name of the Wi-Fi and the address of its router, which the app doesn't need and stores object to.
    {
      file: 'node_modules/@react-native-community/netinfo/android/src/main/java/com/reactnativecommunity/netinfo/ConnectivityReceiver.java',
      wrong: `if (NetInfoUtils.isAccessWifiStatePermissionGranted(getReactContext()) && mWifiManager != null) {
                    WifiInfo`,
      right: `if (false) {
                    WifiInfo`,
    },
  ],
};
