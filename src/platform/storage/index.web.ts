import type { Storage } from './types';

const over = (browser: globalThis.Storage, prefix = ''): Storage => ({
  get: async (key) => browser.getItem(prefix + key),
  set: async (key, value) => browser.setItem(prefix + key, value),
  remove: async (key) => browser.removeItem(prefix + key),
});

export const storage = over(localStorage);

/** A browser has no key store: secrets live as long as the tab. */
export const secrets = over(sessionStorage, 'secret/');
