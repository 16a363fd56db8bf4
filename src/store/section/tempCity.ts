import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A city chosen in a filter; it holds for its day ("YYYY-MM-DD"). */
export interface TempCity {
  cityCode: string;
  date: string;
}

const tempCity = createSlice({
  name: 'tempCity',
  initialState: null as TempCity | null,
  reducers: {
    setTempCity: (_, { payload }: PayloadAction<TempCity | null>) => payload,
  },
});

export const { setTempCity } = tempCity.actions;
export const tempCityReducer = tempCity.reducer;
