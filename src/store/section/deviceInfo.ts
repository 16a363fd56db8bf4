import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DeviceInfo } from '@/platform/device/types';

const deviceInfo = createSlice({
  name: 'deviceInfo',
  initialState: {} as Partial<DeviceInfo>,
  reducers: {
    setDeviceInfo: (_, { payload }: PayloadAction<Partial<DeviceInfo> | undefined>) => ({ ...payload }),
  },
});

export const { setDeviceInfo } = deviceInfo.actions;
export const deviceInfoReducer = deviceInfo.reducer;
