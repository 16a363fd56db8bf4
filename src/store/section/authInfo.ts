import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DataScope } from '@/api/record/organization/dataScope';

const authInfo = createSlice({
  name: 'authInfo',
  initialState: {} as DataScope,
  reducers: {
    setAuth: (_, { payload }: PayloadAction<DataScope>) => payload,
  },
});

export const { setAuth } = authInfo.actions;
export const authInfoReducer = authInfo.reducer;
