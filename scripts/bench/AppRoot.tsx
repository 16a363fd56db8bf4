import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, lazy, Suspense, use } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { colors } from '@/components/ui/theme';
import { persistor } from '@/store/persistor';
import { store } from '@/store/store';

const Stack = createNativeStackNavigator();

const Empty = () => <View accessibilityLabel="empty" style={{ flex: 1, backgroundColor: colors.bg }} />;

/** By the address's hash. */
const screens: Record<string, ComponentType | undefined> = {
  '#list': lazy(() => import('./LongList')),
  '#fields': lazy(() => import('./EveryField')),
  '#house': lazy(() => import('./House')),
  '#leads': lazy(() => import('./Leads')),
  '#layers': lazy(() => import('./Layers')),
  '#sorted': lazy(() => import('./Sorted')),
};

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
        <Stack.Screen name="Bench" component={screens[location.hash] ?? Empty} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
