import { Image } from 'expo-image';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { RootKeeper } from '@/components/form/editor/RootKeeper';
import { ConfirmHost } from '@/components/ui/dialog/ConfirmHost';
import { TapShield } from '@/components/ui/dialog/TapShield';
import { ToastHost } from '@/components/ui/dialog/ToastHost';
import { TextScaleProvider } from '@/components/ui/textScale';
import { persistor } from '@/store/persistor';
import { store } from '@/store/store';
import { offerScreens } from './offerScreens';
import { RootNavigator } from './RootNavigator';

// The splash screen stays until the saved state is restored and the first screen is rendered.
void SplashScreen.preventAutoHideAsync();
offerScreens();
// Centred, as by default, but not by a division by the picture's size, at which an empty one ends the app on iPhones.
Object.assign(Image, { defaultProps: { contentPosition: {} } });
/** Begun before the first render: in a browser the state is restored by then, which saves a second one. */
const restoring = persistor.ready;

/** Zeros where the system tells nothing yet: `SafeAreaProvider` renders nothing without metrics. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** The app with everything that exists only once. No screen is rendered before the saved state is restored. */
export function AppRoot() {
  const [restored, setRestored] = useState(() => persistor.isReady);
  useEffect(() => void restoring.then(() => setRestored(true)), []);
  return (
    <Provider store={store}>
      {/* For what lies over the screens, like dialogs: the navigator provides safe areas only to its own screens. */}
      <SafeAreaProvider initialMetrics={firstMetrics}>
        <TextScaleProvider>
          <RootKeeper>
            {restored && <RootNavigator />}
            <ConfirmHost />
            <ToastHost />
            <TapShield />
          </RootKeeper>
        </TextScaleProvider>
      </SafeAreaProvider>
    </Provider>
  );
}
