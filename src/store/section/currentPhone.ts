import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Kept for the sake of saved records. */
const currentPhone = createSlice({
  name: 'currentPhone',
  initialState: null as string | null,
  reducers: {
    setPhone: (_, { payload }: PayloadAction<string | null>) => payload,
  },
});

export const { setPhone } = currentPhone.actions;
export const currentPhoneReducer = currentPhone.reducer;
