import { networkMonitor } from './networkMonitor';

/** The library and what it needs on phones. It is large: it is loaded for the first sign-in. */
export const loadLibrary = () =>
  Promise.all([
    import('@tencentcloud/chat'),
    import('tim-upload-plugin'),
    import('@react-native-community/netinfo').then(networkMonitor),
  ]);
