import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy, Suspense } from 'react';
import { Text } from 'react-native';

const Stack = createNativeStackNavigator();
const Part = lazy(() => import('./Part'));

const OneScreen = () => <Text accessibilityRole="button">你好</Text>;

/**
 * An app of one screen in the same navigator: no app of this kind starts sooner. The address's hash names a part of the
 * app to show instead.
 */
export const AppRoot = () => (
  <Suspense>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Bench" component={location.hash ? Part : OneScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  </Suspense>
);
