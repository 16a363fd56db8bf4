import type { UnknownAction } from 'redux';
import { action } from './action';

/** A city chosen in a filter; it holds for its day ("YYYY-MM-DD"). */
export interface TempCity {
  cityCode: string;
  date: string;
}

export const setTempCity = action<TempCity | null>('tempCity/setTempCity');

export const tempCityReducer = (state: TempCity | null = null, change: UnknownAction) =>
  setTempCity.match(change) ? change.payload : state;
