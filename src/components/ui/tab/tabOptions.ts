import type { BottomTabNavigationOptions, BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ViewStyle } from 'react-native';

/**
 * For tabs whose screens fill them. A browser would keep drawing the hidden ones, and its Tab key would reach them;
 * `contentVisibility` prevents both and keeps their layout.
 */
export function tabOptions({ route, navigation }: BottomTabScreenProps<ParamListBase>): BottomTabNavigationOptions {
  const { routes, index } = navigation.getState();
  const contentVisibility = routes[index]?.key === route.key ? 'visible' : 'hidden';
  return { headerShown: false, sceneStyle: { contentVisibility } as ViewStyle };
}
