import { legalRoutes as legalTable } from '../legal/routes';
import { loginRoutes as signInTable } from '../signIn/routes';
import { registered } from './screenOf';

// Apart from those of the app, which a signed-out user's start needn't go through.

/** Signed out: the first route is the one that opens. */
export const loginRoutes = registered(signInTable);

/** For everybody. */
export const legalRoutes = registered(legalTable);
