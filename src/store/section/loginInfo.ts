import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { LoginInfo, UserInfo } from '@/api/record/app/signIn';

const loginInfo = createSlice({
  name: 'loginInfo',
  initialState: null as LoginInfo | null,
  reducers: {
    login: (_, { payload }: PayloadAction<LoginInfo>) => ({ ...payload }),
    /** What the user has changed of themselves since. */
    updateUser: (info, { payload }: PayloadAction<Partial<UserInfo>>) =>
      info && { ...info, userInfo: { ...info.userInfo, ...payload } },
    logout: () => null,
  },
});

export const { login, updateUser, logout } = loginInfo.actions;
export const loginInfoReducer = loginInfo.reducer;
