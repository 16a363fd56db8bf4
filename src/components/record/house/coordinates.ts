import type { Amount } from '@/api/record/amount';
import type { MapPoint } from '@/platform/map/types';

// Records keep positions in the coordinates of Gaode's maps; users also know Baidu's. Both write "120.62:31.32".

interface Coordinates {
  /** Longitude. */
  x: number;
  /** Latitude. */
  y: number;
}

interface Position {
  longitude?: Amount | null;
  latitude?: Amount | null;
}

const k = (Math.PI * 3000) / 180;
const rounded = (x: number, y: number): Coordinates => ({ x: Number(x.toFixed(8)), y: Number(y.toFixed(8)) });

function baiduToGaode(longitude: Amount, latitude: Amount): Coordinates {
  const x = Number(longitude) - 0.0065;
  const y = Number(latitude) - 0.006;
  const z = Math.hypot(x, y) - 0.00002 * Math.sin(y * k);
  const angle = Math.atan2(y, x) - 0.000003 * Math.cos(x * k);
  return rounded(z * Math.cos(angle), z * Math.sin(angle));
}

function gaodeToBaidu(longitude: Amount, latitude: Amount): Coordinates {
  const x = Number(longitude);
  const y = Number(latitude);
  const z = Math.hypot(x, y) + 0.00002 * Math.sin(y * k);
  const angle = Math.atan2(y, x) + 0.000003 * Math.cos(x * k);
  return rounded(z * Math.cos(angle) + 0.0065, z * Math.sin(angle) + 0.006);
}

/** Empty for a house that nobody has found on the map yet. */
export const gaodeText = ({ longitude, latitude }: Position = {}) =>
  Number(longitude) && Number(latitude) ? `${Number(longitude)}:${Number(latitude)}` : '';

export function baiduText({ longitude, latitude }: Position = {}) {
  if (!Number(longitude) || !Number(latitude)) return '';
  const { x, y } = gaodeToBaidu(Number(longitude), Number(latitude));
  return `${x}:${y}`;
}

/** Nothing as long as the text names no place on earth. */
export function readGaode(text = ''): MapPoint | undefined {
  // Chinese keyboards write the wide colon.
  const [longitude, latitude, rest] = text.split(/[:：]/).map((part) => (part.trim() ? Number(part) : Number.NaN));
  if (!longitude || !latitude || rest !== undefined) return;
  return Math.abs(longitude) <= 180 && Math.abs(latitude) <= 90 ? { longitude, latitude } : undefined;
}

export function readBaidu(text?: string): MapPoint | undefined {
  const typed = readGaode(text);
  if (!typed) return;
  const { x, y } = baiduToGaode(typed.longitude, typed.latitude);
  return { longitude: x, latitude: y };
}
