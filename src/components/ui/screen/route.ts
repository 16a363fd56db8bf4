import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import {
  type ComponentType,
  createContext,
  createElement,
  type FunctionComponent,
  type ReactNode,
  use,
  useLayoutEffect,
  useState,
} from 'react';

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

/** What is drawn in place of a component that is still loading. */
export const Loading = createContext<ReactNode>(null);

const failedLoads = new Set<() => void>();

/**
 * Lets components that couldn't be loaded be loaded again. Called once the user has been told of the failure: any
 * earlier, rendering and loading would go on for ever.
 */
export function forgetFailedLoads() {
  for (const forget of failedLoads) forget();
  failedLoads.clear();
}

interface Load<Props> {
  Screen?: ComponentType<Props>;
  failure?: { error: unknown };
}

/**
 * A component that is loaded when it is first drawn, inside a `LoadBoundary`. Not by Suspense, which keeps back for
 * 300 ms what follows a fallback: each screen's first opening would wait for that.
 */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>): FunctionComponent<Props> {
  let loading: Promise<Load<Props>> | undefined;
  let loaded: Load<Props> = {};
  const begin = () => {
    loading ??= load().then(
      (Screen) => {
        loaded = { Screen };
        return loaded;
      },
      (error) => {
        failedLoads.add(() => {
          loading = undefined;
        });
        return { failure: { error } };
      },
    );
    return loading;
  };
  // biome-ignore lint/correctness/noComponentHookFactories: made once, where the screen is named
  return function Lazy(props: Props) {
    const [{ Screen, failure }, setLoad] = useState(loaded);
    const placeholder = use(Loading);
    useLayoutEffect(() => {
      if (!Screen) void begin().then(setLoad);
    }, [Screen]);
    if (failure) throw failure.error;
    return Screen ? createElement(Screen, props) : placeholder;
  };
}

/** The entry of a screen that is loaded when it is first opened, from a file that exports it by the route's name. */
export function screen<Name extends RouteName>(
  path: Name,
  title: string,
  load: () => Promise<{ [Key in NoInfer<Name>]: ComponentType<ScreenProps<Key>> }>,
  menuId?: string,
): RouteEntry<Name> {
  return { path, title, component: lazyScreen(() => load().then((file) => file[path])), menuId };
}
