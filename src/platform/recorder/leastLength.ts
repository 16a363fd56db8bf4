import { device } from '../device';
import type { LeastLength } from './types';

export const sampleRate = 44_100;
export const bitRate = 128_000;

/** AAC packs so many samples at a time, each pack with a head of so many bytes. */
const pack = { samples: 1024, head: 7 };
const bytesPerSecond = bitRate / 8 + (sampleRate / pack.samples) * pack.head;

/** Android halts the app's timers while the screen is off, so that what was told of a recording may be far too short. */
export const leastLength: LeastLength = ({ size = 0 }) =>
  device.system === 'android' ? Math.floor(size / bytesPerSecond) : 0;
