import type { UnknownAction } from 'redux';
import { action } from './action';

export const setPhone = action<string | null>('currentPhone/setPhone');

/** No screen reads it; it is part of the saved state. */
export const currentPhoneReducer = (state: string | null = null, change: UnknownAction) =>
  setPhone.match(change) ? change.payload : state;
