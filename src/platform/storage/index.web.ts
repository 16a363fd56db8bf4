import { siteData, tabData } from '@/platform/siteData.web';
import type { Storage } from './types';

const over = (browser: typeof siteData, prefix = ''): Storage => ({
  get: async (key) => browser.getItem(prefix + key),
  set: async (key, value) => browser.setItem(prefix + key, value),
  remove: async (key) => browser.removeItem(prefix + key),
});

export const storage = over(siteData);

/** A browser has no key store: secrets live as long as the tab. */
export const secrets = over(tabData, 'secret/');
