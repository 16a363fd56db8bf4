/*
 * Holds the sign-in, null while nobody is signed in; other sections match `logout` too, to drop
 * what belonged to the user.
 */
import type { UnknownAction } from 'redux';
import type { LoginInfo, UserInfo } from '@/api/record/app/signIn';
import { action } from './action';

export const login = action<LoginInfo>('loginInfo/login');
/** Changes what the store knows about the signed-in user. */
export const updateUser = action<Partial<UserInfo>>('loginInfo/updateUser');
export const logout = action('loginInfo/logout');

export function loginInfoReducer(info: LoginInfo | null = null, change: UnknownAction): LoginInfo | null {
  if (login.match(change)) return { ...change.payload };
  // While signed out this stays null, so a late update can't create half a sign-in.
  if (updateUser.match(change)) return info && { ...info, userInfo: { ...info.userInfo, ...change.payload } };
  return logout.match(change) ? null : info;
}
