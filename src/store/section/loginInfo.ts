import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { LoginInfo } from '@/api/record/app/signIn';

const loginInfo = createSlice({
  name: 'loginInfo',
  initialState: null as LoginInfo | null,
  reducers: {
    login: (_, { payload }: PayloadAction<LoginInfo>) => ({ ...payload }),
    logout: () => null,
  },
});

export const { login, logout } = loginInfo.actions;
export const loginInfoReducer = loginInfo.reducer;
