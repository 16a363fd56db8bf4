/*
 * Keeps the device's details; each write replaces them whole, so omitted fields are lost and
 * undefined leaves an empty object.
 */
import type { UnknownAction } from 'redux';
import type { DeviceInfo } from '@/platform/device/types';
import { action } from './action';

export const setDeviceInfo = action<Partial<DeviceInfo> | undefined>('deviceInfo/setDeviceInfo');

export const deviceInfoReducer = (state: Partial<DeviceInfo> = {}, change: UnknownAction) =>
  setDeviceInfo.match(change) ? { ...change.payload } : state;
