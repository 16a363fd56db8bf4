import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { logout } from './loginInfo';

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

/** What was searched for may be a customer's name or number. */
const withoutSearch = ({ fuzzySearch: _, ...values }: Values): Values => values;

const signedOut = (saved: SavedFilter): SavedFilter => ({
  date: saved.date,
  formatValue: withoutSearch(saved.formatValue),
  originValue: withoutSearch(saved.originValue),
  initValue: withoutSearch(saved.initValue),
  initOtherValue: saved.initOtherValue,
});

const filterInfo = createSlice({
  name: 'filterInfo',
  initialState: {} as FilterInfo,
  reducers: {
    setInfo: (state, { payload }: PayloadAction<FilterInfo>) => ({ ...state, ...payload }),
  },
  extraReducers: (builder) =>
    builder.addCase(logout, (state) =>
      Object.fromEntries(Object.entries(state).map(([list, saved]) => [list, saved && signedOut(saved)])),
    ),
});

export const { setInfo } = filterInfo.actions;
export const filterInfoReducer = filterInfo.reducer;
