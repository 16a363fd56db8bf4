import type { UnknownAction } from 'redux';
import { action } from './action';

export const setInfo = action<string>('currentCity/setInfo');

/** The user's city; Suzhou before anybody has signed in. */
export const currentCityReducer = (state = '320500', change: UnknownAction) =>
  setInfo.match(change) ? change.payload : state;
