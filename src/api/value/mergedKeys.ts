import { mergedList } from './mergedList';
import { partsOf } from './partsOf';

/** `mergedList` of keys that are joined by "|". */
export const mergedKeys = (now?: string, opened?: string, edited?: string): string =>
  mergedList(partsOf(now), partsOf(opened), partsOf(edited)).join('|');
