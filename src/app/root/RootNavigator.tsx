import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useDeferredValue, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { useAppState } from '@/store/store';
import { PrivacyConsent } from '../legal/PrivacyConsent';
import { appRoutes } from './appRoutes';
import { navigationRef } from './navigationRef';
import { Overlays } from './Overlays';
import { legalRoutes, loginRoutes } from './openRoutes';
import { useScreenMetrics } from './useScreenMetrics';
import { useStartUp } from './useStartUp';

const Stack = createNativeStackNavigator();
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

/** The screens that the signed-in or signed-out user can reach, and what lies over all of them. */
export function RootNavigator() {
  const signedIn = useAppState(({ loginInfo }) => Boolean(loginInfo));
  const [routeName, setRouteName] = useState('');
  // The first screen's content goes before what lies over it.
  const isShown = useDeferredValue(routeName !== '', false);
  const onLayout = useScreenMetrics();
  useStartUp();

  const recordRoute = () => setRouteName(navigationRef.getCurrentRoute()?.name ?? '');
  return (
    <View style={styles.root} onLayout={onLayout}>
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        documentTitle={{ enabled: false }}
        onReady={recordRoute}
        onStateChange={recordRoute}
        onUnhandledAction={({ type }) => {
          if (type !== 'GO_BACK' && type !== 'POP') notYet();
        }}
      >
        <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {(signedIn ? appRoutes : loginRoutes).map(({ path, title, screen }) => (
            <Stack.Screen key={path} name={path} options={{ title }} component={screen} />
          ))}
          {/* Signing in or out starts every stack anew, also one that ends in a legal text. */}
          {legalRoutes.map(({ path, title, screen }) => (
            <Stack.Screen key={path} name={path} options={{ title }} component={screen} navigationKey={`${signedIn}`} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <PrivacyConsent routeName={routeName} />
      {isShown && <Overlays />}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, overflow: 'hidden' } });
