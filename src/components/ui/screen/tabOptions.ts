import type { BottomTabNavigationOptions, BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ViewStyle } from 'react-native';

/** For tabs whose screens fill them. In a browser those not shown would lie below, within reach of its keyboard. */
export function tabOptions({ route, navigation }: BottomTabScreenProps<ParamListBase>): BottomTabNavigationOptions {
  const { routes, index } = navigation.getState();
  const visibility = routes[index]?.key === route.key ? 'visible' : 'hidden';
  return { headerShown: false, sceneStyle: { visibility } as ViewStyle };
}
