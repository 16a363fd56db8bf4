import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { lazyComponent } from './lazyComponent';

type Declared = ReactNavigation.RootParamList;
/** As the areas declare them; written out, since the navigator's types take no interface. */
type Routes = { [Name in keyof Declared]: Declared[Name] };
export type RouteName = keyof Routes;

export type Navigation = NativeStackNavigationProp<Routes>;

export interface ScreenProps<Name extends RouteName> {
  route: RouteProp<Routes, Name>;
  navigation: NativeStackNavigationProp<Routes, Name>;
  title: string;
}

/** One entry of an area's route table. */
export type RouteEntry<Routed extends RouteName = RouteName> = {
  [Name in Routed]: {
    path: Name;
    title: string;
    component: ComponentType<ScreenProps<Name>>;
    /** Without this menu right the route shows the no-permission page. */
    menuId?: string;
  };
}[Routed];

/** The entry of a screen that is loaded when it is first opened, from a file that exports it by the route's name. */
export function screen<Name extends RouteName>(
  path: Name,
  title: string,
  load: () => Promise<{ [Key in NoInfer<Name>]: ComponentType<ScreenProps<Key>> }>,
  menuId?: string,
): RouteEntry<Name> {
  return { path, title, component: lazyComponent(() => load().then((file) => file[path])), menuId };
}
