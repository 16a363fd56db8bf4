import dayjs from 'dayjs';
import type { UnknownAction } from 'redux';
import { action } from './action';

/** A city chosen in a filter; it holds only on the day of `date` ("YYYY-MM-DD"). */
export interface TempCity {
  cityCode: string;
  date: string;
}

export const setTempCity = action<TempCity | null>('tempCity/setTempCity');

export const tempCityReducer = (state: TempCity | null = null, change: UnknownAction) =>
  setTempCity.match(change) ? change.payload : state;

/** The city that the user chose today, or else the user's own. */
export const cityOfToday = ({ tempCity, currentCity }: { tempCity: TempCity | null; currentCity: string }): string =>
  (tempCity?.date === dayjs().format('YYYY-MM-DD') && tempCity.cityCode) || currentCity;
