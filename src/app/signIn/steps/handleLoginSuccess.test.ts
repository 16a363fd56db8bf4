/*
 * Checks what handleLoginSuccess leaves in the store and the session for different users, names
 * and incomplete answers. The store is the real one and is shared by all the tests, so each starts
 * signed out; requests, the reporter and the push module are mocked. Most cases go through a
 * helper that signs one basic user in with a few changed fields and returns the resulting state.
 */
import { soloCompanyId } from '@/api/appConfig';
import type { UserInfo } from '@/api/record/app/signIn';
import type { Names } from '@/api/record/names';
import type { RequestOptions } from '@/api/request';
import { request } from '@/api/request';
import { session } from '@/api/session';
import { man, women } from '@/api/value/toUri';
import { updateInfo } from '@/store/section/commonInfo';
import { setInfo as setCity } from '@/store/section/currentCity';
import { logout } from '@/store/section/loginInfo';
import { setTempCity } from '@/store/section/tempCity';
import { store } from '@/store/store';
import { handleLoginSuccess } from './handleLoginSuccess';

jest.mock('@/api/request', () => ({ request: jest.fn(), onExpired: jest.fn() }));
jest.mock('./startReporter', () => ({ startReporter: jest.fn() }));
/**
 * Jest moves its mock calls above the imports and lets a factory use outer variables only if their
 * names begin with mock. The arrow in the factory reads this one when clear is called, by which
 * time it is set. It returns a promise because the code under test chains a catch to it.
 */
const mockClear = jest.fn(async () => {});
jest.mock('@/platform/push', () => ({ push: { clear: () => mockClear() } }));

const calls = jest.mocked(request);
const user: UserInfo = { employeeId: 'EP1', name: '王雪', departmentId: 'DP1', companyId: 'AC1' };
const signIn = (extra: Partial<UserInfo> = {}, names: Names = {}) => {
  // handleLoginSuccess returns at once while somebody is signed in, so without this a second call
  // within one test would change nothing.
  store.dispatch(logout());
  handleLoginSuccess({ token: 'abc', userInfo: { ...user, ...extra } }, names);
  return store.getState();
};

beforeEach(() => {
  // A reset also removes the implementation that the phone test installs, which a mere clear would
  // keep.
  calls.mockReset();
  store.dispatch(logout());
});

test('the first signed-in screen finds the whole state of the new user', () => {
  const seen: unknown[] = [];
  // Leftovers of a former user, which have to be gone by the time the new one appears.
  store.dispatch(updateInfo({ unReadMsgCount: 7, AITaskId: 'old' }));
  store.dispatch(setTempCity({ cityCode: '1', date: '2025-01-01' }));
  const leave = store.subscribe(() => {
    const { loginInfo, authInfo, commonInfo, tempCity } = store.getState();
    // Records only the first state that has a signed-in user. Anything dispatched after the login
    // would be missing here, so this pins the login as the last of these steps.
    if (loginInfo && !seen.length) seen.push(authInfo, commonInfo.unReadMsgCount, commonInfo.AITaskId, tempCity);
  });
  handleLoginSuccess(
    {
      token: 'abc',
      userInfo: user,
      dataScope: { MU1: {} },
      deptTree: [{ departmentId: 'DP1', name: '总部', children: [{ departmentId: 'DP2', name: '门店' }] }],
    },
    {},
  );
  leave();
  expect(seen).toEqual([{ MU1: {} }, 0, '', null]);
  // A department maps to itself and those below it, so DP1 gives DP1 and DP2.
  expect(session).toMatchObject({ token: 'Bearer abc', selfEmpId: 'EP1', deptMap: { DP1: ['DP1', 'DP2'] } });
});

// The basic user has no unionId, so the single agent in the last row is asked to bind WeChat as
// well.
test.each([
  [{ unionId: 'wx' }, { showIntro: true, showBindWechat: false, isSolo: false }],
  [{ unionId: '' }, { showIntro: false, showBindWechat: true, isSolo: false }],
  [{ companyId: soloCompanyId }, { showIntro: false, showBindWechat: true, isSolo: true, phones: [] }],
])('%j greets with %j', (extra, flags) => {
  expect(signIn(extra).commonInfo).toMatchObject(flags);
});

test.each([
  [{ cityCode: '320500', mainCityCode: '320200' }, '320500'],
  [{ mainCityCode: '320200' }, '320200'],
  [{}, ''],
])('%j works in city "%s"', (extra, city) => {
  // A city from before, so that the empty result in the last row proves it was overwritten.
  store.dispatch(setCity('110000'));
  expect(signIn(extra).currentCity).toBe(city);
});

// A photo ends up twice, as a uri object and as the plain avatar text; without one, the gender
// picks the portrait. In the last row the user has no entry of their own, yet the referrer's name
// is still found.
test.each<[string, Names, Partial<UserInfo>]>([
  ['a photo', { EP1: { photo: 'https://p/1.jpg' } }, { photo: { uri: 'https://p/1.jpg' }, avatar: 'https://p/1.jpg' }],
  ['a woman without one', { EP1: { gender: '女' } }, { photo: women }],
  ['a man without one', { EP1: { gender: '男', companyName: '栖岸' } }, { photo: man, companyName: '栖岸' }],
  ['nothing known', {}, { name: '王雪' }],
  ['a referrer', { EP9: { name: '林晓雯' } }, { recommendName: '林晓雯' }],
])('the names complete the user: %s', (_, names, expected) => {
  expect(signIn({ referralEmployeeId: 'EP9' }, names).loginInfo?.userInfo).toMatchObject(expected);
});

test('the numbers to call from are loaded, but not for a single agent', () => {
  signIn({ companyId: soloCompanyId });
  expect(calls).not.toHaveBeenCalled();

  const phones = [{ belongAddress: '苏州', phoneNo: '138', displayType: 1 }];
  calls.mockImplementation((options) => {
    const { success, final } = options as unknown as RequestOptions<'selfPhone'>;
    // The answer carries an extra field, and the comparison below fails if it reaches the store.
    success?.(
      phones.map((entry) => ({ ...entry, more: 'than needed' })),
      {},
    );
    final?.(true);
  });
  expect(signIn().commonInfo.phones).toEqual(phones);

  // Only the final callback runs here, as after a failed request, and the list must end up empty.
  calls.mockImplementation(({ final }) => final?.(false));
  expect(signIn().commonInfo.phones).toEqual([]);
});

test('what came for the former user while nobody was signed in is gone, even when nothing takes its place', () => {
  store.dispatch(updateInfo({ phones: [{ belongAddress: '苏州', phoneNo: '138', displayType: 1 }] }));
  // Sign-ins in earlier tests called this mock too, and the reset before each test does not cover
  // it. The request mock answers nothing here, so the numbers can only go because the sign-in
  // itself drops them.
  mockClear.mockClear();
  handleLoginSuccess({ token: 'abc', userInfo: user }, {});
  expect(store.getState().commonInfo.phones).toEqual([]);
  expect(mockClear).toHaveBeenCalled();
});

test('an answer without user, rights or departments leaves no broken state', () => {
  // The cast lets an answer with nothing but a token past the type check.
  handleLoginSuccess({ token: 'abc' } as never, {});
  expect(store.getState()).toMatchObject({ authInfo: {}, loginInfo: { userInfo: {}, deptMap: {} } });
});

test('a late answer to an earlier try leaves alone who has signed in since', () => {
  signIn({ name: '陈浩' });
  // The user set by the line above makes this call return before it dispatches anything, so the
  // earlier name stays.
  handleLoginSuccess({ token: 'late', userInfo: user }, {});
  expect(store.getState().loginInfo?.userInfo.name).toBe('陈浩');
});
