import type { BottomTabNavigationOptions, BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ViewStyle } from 'react-native';

/**
 * For tabs whose screens fill them. A browser would keep drawing those not shown below the one that is, within reach
 * of its keyboard; this way it only remembers how they are laid out.
 */
export function tabOptions({ route, navigation }: BottomTabScreenProps<ParamListBase>): BottomTabNavigationOptions {
  const { routes, index } = navigation.getState();
  const contentVisibility = routes[index]?.key === route.key ? 'visible' : 'hidden';
  return { headerShown: false, sceneStyle: { contentVisibility } as ViewStyle };
}
