import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type Values = Record<string, unknown>;

/** What a filter bar had chosen, kept for its day. */
export interface SavedFilter {
  /** "YYYY-MM-DD" */
  date: string;
  formatValue: Values;
  originValue: Values;
  initValue: Values;
  initOtherValue: Values | null;
}

/** Key: employee id, underscore, kind of list. */
type FilterInfo = Record<string, SavedFilter | undefined>;

const filterInfo = createSlice({
  name: 'filterInfo',
  initialState: {} as FilterInfo,
  reducers: {
    setInfo: (state, { payload }: PayloadAction<FilterInfo>) => ({ ...state, ...payload }),
  },
});

export const { setInfo } = filterInfo.actions;
export const filterInfoReducer = filterInfo.reducer;
