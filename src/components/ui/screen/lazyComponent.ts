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
  Component?: ComponentType<Props>;
  failure?: { error: unknown };
}

/**
 * A component that is loaded when it is first drawn, inside a `LoadBoundary`. Not by Suspense, which keeps back for
 * 300 ms what follows a fallback: each screen's first opening would wait for that.
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): FunctionComponent<Props> {
  let loading: Promise<Load<Props>> | undefined;
  let loaded: Load<Props> = {};
  const begin = () => {
    loading ??= load().then(
      (Component) => {
        loaded = { Component };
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
  // biome-ignore lint/correctness/noComponentHookFactories: made once, where the component is named
  return function Lazy(props: Props) {
    const [{ Component, failure }, setLoad] = useState(loaded);
    const placeholder = use(Loading);
    useLayoutEffect(() => {
      if (!Component) void begin().then(setLoad);
    }, [Component]);
    if (failure) throw failure.error;
    return Component ? createElement(Component, props) : placeholder;
  };
}
