import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { device } from '@/platform/device';
import type { Signals } from '../signals';

/** Screen metrics, the backend chosen at run time, and the signals that wait to be heard. */
interface SystemInfo extends Signals {
  barHeight: number;
  /** By how much the window falls short of the laid-out root. */
  vHeight?: number;
  screenHeight?: number;
  baseUrl?: string;
}

const systemInfo = createSlice({
  name: 'systemInfo',
  initialState: (): SystemInfo => ({ barHeight: device.barHeight() }),
  reducers: {
    update: (state, { payload }: PayloadAction<Partial<SystemInfo>>) => ({ ...state, ...payload }),
  },
});

export const { update } = systemInfo.actions;
export const systemInfoReducer = systemInfo.reducer;
