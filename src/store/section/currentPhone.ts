import type { UnknownAction } from 'redux';
import { action } from './action';

export const setPhone = action<string | null>('currentPhone/setPhone');

/** Kept for the sake of saved records. */
export const currentPhoneReducer = (state: string | null = null, change: UnknownAction) =>
  setPhone.match(change) ? change.payload : state;
