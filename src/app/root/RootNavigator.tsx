import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { type ComponentProps, startTransition, useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { hearsTouches } from '@/components/ui/dialog/ToastHost';
import { notYet } from '@/components/ui/notYet';
import { useAppState } from '@/store/store';
import { holdLastTouch } from '@/store/taps';
import { PrivacyConsent } from '../legal/PrivacyConsent';
import { appRoutes } from './appRoutes';
import { navigationRef } from './navigationRef';
import { Overlays } from './Overlays';
import { homeRoutes, legalRoutes, loginRoutes } from './startRoutes';
import { useScreenMetrics } from './useScreenMetrics';
import { useStartUp } from './useStartUp';

const Stack = createNativeStackNavigator();
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };
const screenOptions = {
  headerShown: false,
  // From iOS 26 on, a swipe to the right anywhere on a screen would close it, also one that turns a page back.
  fullScreenGestureEnabled: false,
  // Otherwise iPhones open the keyboard again when the user comes back, for example to a list that was searched.
  keyboardHandlingEnabled: true,
};

/** The screens that the signed-in or signed-out user can reach, and what lies over all of them. */
export function RootNavigator() {
  const signedIn = useAppState(({ loginInfo }) => Boolean(loginInfo));
  const [isShown, setIsShown] = useState(false);
  const onLayout = useScreenMetrics();
  useStartUp();
  useEffect(() => {
    // The cache holds the pictures that the user has seen, identity cards among them.
    if (!signedIn) void Image.clearDiskCache();
  }, [signedIn]);

  const areaRoutes = isShown ? appRoutes : [];
  const onUnhandledAction = useUnhandledAction(isShown);

  return (
    <View {...hearsTouches} style={styles.root} onLayout={onLayout}>
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        documentTitle={{ enabled: false }}
        // The content of the first screen comes before the overlays and the screens that it leads to.
        onReady={() => startTransition(() => setIsShown(true))}
        onStateChange={holdLastTouch}
        onUnhandledAction={onUnhandledAction}
      >
        <StatusBar barStyle="dark-content" />
        <Stack.Navigator screenOptions={screenOptions}>
          {(signedIn ? [...homeRoutes, ...areaRoutes] : loginRoutes).map(({ path, title, screen }) => (
            <Stack.Screen key={path} name={path} options={{ title }} component={screen} />
          ))}
          {/* Signing in or out starts every stack anew, also one that ends in a legal text. */}
          {legalRoutes.map(({ path, title, screen }) => (
            <Stack.Screen key={path} name={path} options={{ title }} component={screen} navigationKey={`${signedIn}`} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <PrivacyConsent />
      {isShown && <Overlays />}
    </View>
  );
}

type HandleAction = NonNullable<ComponentProps<typeof NavigationContainer>['onUnhandledAction']>;

/** Actions that open a screen before all screens are registered are kept, and carried out once they are. */
function useUnhandledAction(allRegistered: boolean): HandleAction {
  const early = useRef<Parameters<HandleAction>[0][] | null>([]);
  useEffect(() => {
    if (!allRegistered) return;
    const waiting = early.current;
    early.current = null;
    for (const action of waiting ?? []) navigationRef.dispatch(action);
  }, [allRegistered]);

  return (action) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') return;
    if (early.current) early.current.push(action);
    else notYet();
  };
}

const styles = StyleSheet.create({ root: { flex: 1, overflow: 'hidden' } });
