import { getRandomValues } from 'expo-crypto';
import type { Random } from './types';

export const random: Random = { fill: (bytes) => getRandomValues(bytes) };

// The phone's engine has no source of its own, and packages that look for one fall back to guessable numbers.
globalThis.crypto ??= { getRandomValues } as Crypto;
