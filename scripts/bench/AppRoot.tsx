import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy, Suspense, use } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { colors } from '../../src/components/ui/theme';
import { persistor } from '../../src/store/persistor';
import { store } from '../../src/store/store';

const LongList = lazy(() => import('./LongList'));
const Stack = createNativeStackNavigator();

const Empty = () => <View accessibilityLabel="empty" style={{ flex: 1, backgroundColor: colors.bg }} />;

/** The app's root (store, navigator, theme) around one screen: what start-up costs before any of the app's own. */
export function AppRoot() {
  return (
    <Provider store={store}>
      <Suspense>
        <Restored />
      </Suspense>
    </Provider>
  );
}

function Restored() {
  use(persistor.ready);
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Bench" component={location.hash === '#list' ? LongList : Empty} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
