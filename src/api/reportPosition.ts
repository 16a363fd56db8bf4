import type { PositionInfo } from '@/platform/location/types';
import { request } from './request';

const reported = [
  'latitude',
  'longitude',
  'province',
  'city',
  'district',
  'street',
  'streetNumber',
  'poiName',
  'description',
  'address',
];

/** Tells the platform where the signed-in employee is; a lost report is made good by the next. */
export function reportPosition(position: Partial<PositionInfo>) {
  request({
    fetchName: 'postLocation',
    headers: { position: encodeURIComponent(JSON.stringify(position, reported)) },
    fail: () => {},
  });
}
