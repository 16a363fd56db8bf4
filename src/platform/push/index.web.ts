import type { Push } from './types';

/** A browser tab gets no notifications. */
export const push: Push = {
  register: () => () => {},
  launchedBy: async () => undefined,
  badge: async () => 0,
  setBadge: async () => {},
  clear: async () => {},
  reportForeground: () => {},
};
