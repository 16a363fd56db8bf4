import type { UnknownAction } from 'redux';
import { action } from './action';

export const setCity = action<string>('currentCity/setInfo');

/** The user's city; Suzhou before anybody has signed in. */
export const currentCityReducer = (state = '320500', change: UnknownAction) =>
  setCity.match(change) ? change.payload : state;
