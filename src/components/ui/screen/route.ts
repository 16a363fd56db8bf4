import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type ComponentType, createElement, use } from 'react';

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
export type RouteEntry = {
  [Name in RouteName]: {
    path: Name;
    title: string;
    component: ComponentType<ScreenProps<Name>>;
    /** Without this menu right the route shows the no-permission page. */
    menuId?: string;
  };
}[RouteName];

const failedLoads = new Set<() => void>();

/** For who has told the user of a failure: the next drawing loads anew. Before that it would go on for ever. */
export function forgetFailedLoads() {
  for (const forget of failedLoads) forget();
  failedLoads.clear();
}

/** A component that is loaded when it is first drawn. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  let loading: Promise<ComponentType<Props>> | undefined;
  const loaded = () => {
    loading ??= load().catch((error) => {
      failedLoads.add(() => {
        loading = undefined;
      });
      throw error;
    });
    return loading;
  };
  // biome-ignore lint/correctness/noComponentHookFactories: made once, where the screen is named
  return function Lazy(props: Props) {
    return createElement(use(loaded()), props);
  };
}
