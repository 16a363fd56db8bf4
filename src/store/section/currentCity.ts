import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The user's city; Suzhou before anybody has signed in. */
const currentCity = createSlice({
  name: 'currentCity',
  initialState: '320500',
  reducers: {
    setInfo: (_, { payload }: PayloadAction<string>) => payload,
  },
});

export const { setInfo } = currentCity.actions;
export const currentCityReducer = currentCity.reducer;
