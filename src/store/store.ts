import { configureStore, createAction, type Middleware } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import { reportPosition } from '@/api/reportPosition';
import { onExpired } from '@/api/request';
import { session } from '@/api/session';
import { logout } from './section/loginInfo';
import { setInfo as setPosition } from './section/positionInfo';
import { type State, sections } from './section/sections';

/** Puts saved sections in the place of the initial ones. */
export const restored = createAction<Partial<State>>('restored');

const reducer: typeof sections = (state, action) =>
  sections(state && restored.match(action) ? { ...state, ...action.payload } : state, action);

/** Plain functions read the signed-in user from `session`; it follows the store before any screen does. */
function keepSession({ loginInfo, systemInfo, authInfo }: State) {
  session.baseUrl = systemInfo.baseUrl ?? '';
  session.token = loginInfo ? `Bearer ${loginInfo.token}` : '';
  session.auth = loginInfo ? authInfo : {};
  session.selfDept = loginInfo?.userInfo.departmentId ?? '';
  session.selfEmpId = loginInfo?.userInfo.employeeId ?? '';
  session.deptMap = loginInfo?.deptMap ?? {};
  session.deptTree = loginInfo?.deptTree ?? [];
}

const follow: Middleware<object, State> = (api) => (next) => (action) => {
  const before = api.getState();
  const result = next(action);
  const state = api.getState();
  if (
    state.loginInfo !== before.loginInfo ||
    state.authInfo !== before.authInfo ||
    state.systemInfo.baseUrl !== before.systemInfo.baseUrl
  )
    keepSession(state);
  if (setPosition.match(action) && state.positionInfo && session.token) reportPosition(state.positionInfo);
  return result;
};

export const store = configureStore({
  reducer,
  // The development checks walk the whole state at every action; sections are replaced, never changed.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(follow),
});

onExpired(() => store.dispatch(logout()));

export const useAppState = useSelector.withTypes<State>();
