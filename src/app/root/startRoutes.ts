import { createElement } from 'react';
import { Home } from '../home/Home';
import { legalRoutes as legalTable } from '../legal/routes';
import { loginRoutes as signInTable } from '../signIn/routes';
import { registered } from './screenOf';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Home: undefined;
    }
  }
}

// In a table of their own, so that no start has to load those of the areas.

/** Signed out: the first route is the one that opens. */
export const loginRoutes = registered(signInTable);

/** Signed in: what opens. */
export const homeRoutes = registered([
  {
    path: 'Home',
    title: '主页',
    // Loaded with the first script, but run only when it is drawn.
    component: (props) => createElement(Home, props),
  },
]);

/** For everybody. */
export const legalRoutes = registered(legalTable);
