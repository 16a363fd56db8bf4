import { setting } from '@/platform/settings';

/** The address of a page on the consumer site; one that belongs to no city goes without. */
export const consumerPage = (city: unknown, ...parts: string[]) =>
  [setting('CONSUMER_SITE'), ...(city ? [city] : []), ...parts].join('/');
