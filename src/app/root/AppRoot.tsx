import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { TapShield } from '@/components/ui/dialog/TapShield';
import { ToastHost } from '@/components/ui/dialog/ToastHost';
import { ConfirmHost } from '@/components/ui/dialog/useConfirm';
import { persistor } from '@/store/persistor';
import { store } from '@/store/store';
import { offerScreens } from './offerScreens';
import { RootNavigator } from './RootNavigator';

// The splash screen stays until the saved state is back and the first screen stands.
void SplashScreen.preventAutoHideAsync();
offerScreens();
/** Begun before the first drawing: a browser has the state back by then, and draws once. */
const restoring = persistor.ready;

/** What is there once for the whole app; nothing is drawn before the saved state is back. */
export function AppRoot() {
  const [restored, setRestored] = useState(() => persistor.isReady);
  useEffect(() => void restoring.then(() => setRestored(true)), []);
  return (
    <Provider store={store}>
      {restored && <RootNavigator />}
      <ConfirmHost />
      <ToastHost />
      <TapShield />
    </Provider>
  );
}
