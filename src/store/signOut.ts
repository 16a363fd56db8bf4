import { request } from '@/api/request';
import { logout } from './section/loginInfo';
import { store } from './store';

/** Tells the backend and then signs out here, whatever it answers. */
export function signOut() {
  request({ fetchName: 'logout', fail: () => {} });
  setTimeout(() => store.dispatch(logout()), 200);
}
