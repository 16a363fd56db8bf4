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

// Apart from `appRoutes`, so that the app can start without loading the route tables of the areas.

/** Signed out: the first route is the one that opens. */
export const loginRoutes = registered(signInTable);

/** Signed in: what opens. */
export const homeRoutes = registered([
  {
    path: 'Home',
    title: '主页',
    // In the start bundle, but its module runs only when it is first rendered.
    component: (props) => createElement(Home, props),
  },
]);

/** For everybody. */
export const legalRoutes = registered(legalTable);
