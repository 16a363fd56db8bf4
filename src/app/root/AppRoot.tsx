import * as SplashScreen from 'expo-splash-screen';
import { Suspense, use } from 'react';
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

/** What is there once for the whole app; nothing is drawn before the saved state is back. */
export function AppRoot() {
  return (
    <Provider store={store}>
      <Suspense fallback={null}>
        <Restored />
      </Suspense>
      <ConfirmHost />
      <ToastHost />
      <TapShield />
    </Provider>
  );
}

function Restored() {
  use(persistor.ready);
  return <RootNavigator />;
}
