/*
 * Fills the given bytes in place from the browser's cryptographic random source.
 */
import type { Random } from './types';

export const random: Random = { fill: (bytes) => crypto.getRandomValues(bytes as Uint8Array<ArrayBuffer>) };
