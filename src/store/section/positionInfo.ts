/*
 * Keeps the last position, null before the first write; each write replaces it whole and makes a
 * new object.
 */
import type { UnknownAction } from 'redux';
import type { PositionInfo } from '@/platform/location/types';
import { action } from './action';

export const setInfo = action<Partial<PositionInfo> | undefined>('positionInfo/setInfo');

export const positionInfoReducer = (state: Partial<PositionInfo> | null = null, change: UnknownAction) =>
  setInfo.match(change) ? { ...change.payload } : state;
