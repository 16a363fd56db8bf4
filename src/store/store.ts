/*
 * Creates the store and keeps `session` in step with it, so that code outside React sees the
 * current user. Every action passes through `follow`, which lets the reducers run first and then
 * compares the states before and after.
 */
import { useSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore, type Middleware, type UnknownAction } from 'redux';
import { reportPosition } from '@/api/reportPosition';
import { onExpired } from '@/api/request';
import { session } from '@/api/session';
import { action } from './section/action';
import { logout } from './section/loginInfo';
import { setInfo as setPosition } from './section/positionInfo';
import { type State, sections } from './section/sections';

/** Puts saved sections in the place of the initial ones. */
export const restored = action<Partial<State>>('restored');

/**
 * Saved sections replace current ones whole, not field by field; sections missing from the payload
 * stay.
 */
const reducer: typeof sections = (state, change) =>
  sections(state && restored.match(change) ? { ...state, ...change.payload } : state, change);

/** Updates `session`, from which plain functions read the signed-in user, before any screen renders. */
function keepSession({ loginInfo, systemInfo, authInfo }: State) {
  session.baseUrl = systemInfo.baseUrl ?? '';
  // Token "abc" becomes "Bearer abc"; signed out it is empty, which `follow` tests below.
  session.token = loginInfo ? `Bearer ${loginInfo.token}` : '';
  session.auth = loginInfo ? authInfo : {};
  session.selfDept = loginInfo?.userInfo.departmentId ?? '';
  session.selfEmpId = loginInfo?.userInfo.employeeId ?? '';
  session.deptMap = loginInfo?.deptMap ?? {};
  session.deptTree = loginInfo?.deptTree ?? [];
}

const follow: Middleware<object, State> = (api) => (next) => (change) => {
  const before = api.getState();
  const result = next(change);
  const state = api.getState();
  // Comparing references suffices, since the reducers return the same object when nothing matches.
  if (
    state.loginInfo !== before.loginInfo ||
    state.authInfo !== before.authInfo ||
    state.systemInfo.baseUrl !== before.systemInfo.baseUrl
  )
    keepSession(state);
  // Checked after `keepSession`, so the token already fits the new state; signed out, nothing is
  // reported.
  if (setPosition.match(change as UnknownAction) && state.positionInfo && session.token)
    reportPosition(state.positionInfo);
  return result;
};

export const store = createStore(reducer, applyMiddleware(follow));

// An expired sign-in takes the same path as `logout`, which also empties `session`.
onExpired(() => store.dispatch(logout()));

export const useAppState = useSelector.withTypes<State>();
