import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PositionInfo } from '@/platform/location/types';

const positionInfo = createSlice({
  name: 'positionInfo',
  initialState: null as Partial<PositionInfo> | null,
  reducers: {
    setInfo: (_, { payload }: PayloadAction<Partial<PositionInfo> | undefined>) => ({ ...payload }),
  },
});

export const { setInfo } = positionInfo.actions;
export const positionInfoReducer = positionInfo.reducer;
