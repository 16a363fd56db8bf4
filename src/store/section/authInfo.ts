/*
 * Holds the user's rights by menu, empty at first; `setAuth` replaces them whole instead of
 * merging.
 */
import type { UnknownAction } from 'redux';
import type { DataScope } from '@/api/record/organization/dataScope';
import { action } from './action';

export const setAuth = action<DataScope>('authInfo/setAuth');

export const authInfoReducer = (state: DataScope = {}, change: UnknownAction) =>
  setAuth.match(change) ? change.payload : state;
