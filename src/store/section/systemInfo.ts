import type { UnknownAction } from 'redux';
import type { Signals } from '../signals';
import { action } from './action';
import { logout } from './loginInfo';

/** Screen metrics, the backend chosen at run time, and the signals that wait to be heard. */
interface SystemInfo extends Signals {
  /** Height of the system's status bar, which lies over the app. */
  barHeight: number;
  /** By how much the window is shorter than the root view. */
  vHeight?: number;
  screenHeight?: number;
  baseUrl?: string;
}

export const update = action<Partial<SystemInfo>>('systemInfo/update');

export function systemInfoReducer(state: SystemInfo = { barHeight: 0 }, change: UnknownAction) {
  if (update.match(change)) return { ...state, ...change.payload };
  // A screen that one user has asked for, by tapping a notification, must not open for the next one.
  return logout.match(change) ? { ...state, navigation: false as const } : state;
}
