import type { UnknownAction } from 'redux';
import type { PositionInfo } from '@/platform/location/types';
import { action } from './action';

export const setPosition = action<Partial<PositionInfo> | undefined>('positionInfo/setInfo');

export const positionInfoReducer = (state: Partial<PositionInfo> | null = null, change: UnknownAction) =>
  setPosition.match(change) ? { ...change.payload } : state;
