/*
 * Joins the section reducers into the one that the store runs. Each action reaches all of them, so
 * a single `logout` ends the sign-in and also clears traces in other sections. The keys below name
 * the sections in the state, and `restored` replaces sections by them.
 */
import { combineReducers } from 'redux';
import { authInfoReducer } from './authInfo';
import { commonInfoReducer } from './commonInfo';
import { currentCityReducer } from './currentCity';
import { currentPhoneReducer } from './currentPhone';
import { deviceInfoReducer } from './deviceInfo';
import { filterInfoReducer } from './filterInfo';
import { loginInfoReducer } from './loginInfo';
import { positionInfoReducer } from './positionInfo';
import { systemInfoReducer } from './systemInfo';
import { tempCityReducer } from './tempCity';

export const sections = combineReducers({
  loginInfo: loginInfoReducer,
  systemInfo: systemInfoReducer,
  deviceInfo: deviceInfoReducer,
  positionInfo: positionInfoReducer,
  filterInfo: filterInfoReducer,
  currentCity: currentCityReducer,
  authInfo: authInfoReducer,
  commonInfo: commonInfoReducer,
  currentPhone: currentPhoneReducer,
  tempCity: tempCityReducer,
});

export type State = ReturnType<typeof sections>;
