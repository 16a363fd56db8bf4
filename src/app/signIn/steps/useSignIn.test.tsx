/*
 * Drives `useSignIn` through a small form, with the request and the final sign-in step mocked, so
 * that the tests answer each try by hand. One test goes through the choice among several
 * companies, the other keeps two tries open at once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RequestOptions } from '@/api/request';
import { request } from '@/api/request';
import { handleLoginSuccess } from './handleLoginSuccess';
import { useSignIn } from './useSignIn';

jest.mock('@/api/request', () => ({ request: jest.fn(), onExpired: jest.fn() }));
jest.mock('./handleLoginSuccess', () => ({ handleLoginSuccess: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

/**
 * The options of the requests sent so far, oldest first; clearing the mocks empties the list
 * before each test.
 */
const sent = () => jest.mocked(request).mock.calls.map(([options]) => options as unknown as RequestOptions<'login'>);
/**
 * Answers the newest request as a success, with the names beside the data, and then reports its
 * end.
 */
const answer = (data: object, names = {}) =>
  act(() => {
    const options = sent().at(-1);
    options?.success?.(data as never, names);
    options?.final?.(true);
  });

function Form() {
  const { signIn, signingIn, companyPicker } = useSignIn();
  const bind = () => signIn({ type: 3, code: 'wx', companyId: 'SZ_100', username: '1', password: 'p' });
  return (
    <>
      <Text onPress={bind}>{signingIn ? '登录中' : '登录'}</Text>
      {companyPicker}
    </>
  );
}

test('a company is chosen among several, or the choice given up and the sign-in sent again', () => {
  const several = { companyIds: ['A', 'B', 'C'] };
  const names = { A: { name: '苏州公司' }, B: { name: '无锡公司' } };
  render(<Form />);
  fireEvent.press(screen.getByText('登录'));
  // Pressed while the first try is still unanswered, this must not send another.
  fireEvent.press(screen.getByText('登录中'));
  expect(sent()).toHaveLength(1);

  answer(several, names);
  // C has no entry among the names, so it is listed as unknown.
  expect(screen.getByText('未知')).toBeTruthy();
  fireEvent.press(screen.getByText('取消'));
  expect(screen.queryByText('苏州公司')).toBeNull();
  fireEvent.press(screen.getByText('登录'));
  answer(several, names);
  fireEvent.press(screen.getByText('无锡公司'));
  fireEvent.press(screen.getByText('确认登录'));
  // The chosen company wins over the typed one, or the choice would open for ever.
  expect(sent().map(({ params }) => params)).toMatchObject([
    { companyId: 'SZ_100' },
    { companyId: 'SZ_100' },
    { companyId: 'B', code: 'wx', username: '1', type: 3 },
  ]);

  expect(handleLoginSuccess).not.toHaveBeenCalled();
  const user = { token: 'abc', userInfo: {} };
  answer(user);
  expect(handleLoginSuccess).toHaveBeenCalledWith(user, {});
});

test('who goes back from a slow try and signs in otherwise isn’t signed in by the first', () => {
  render(<Form />);
  fireEvent.press(screen.getByText('登录'));
  screen.unmount();
  render(<Form />);
  fireEvent.press(screen.getByText('登录'));
  const [first, second] = sent();
  const answers = ['wrong', 'right'].map((token) => ({ token, userInfo: {} }) as never);
  // The second try has raised the counter shared by all screens, so the first one's own number no
  // longer matches and its answer is dropped.
  act(() => first?.success?.(answers[0] as never, {}));
  expect(handleLoginSuccess).not.toHaveBeenCalled();
  act(() => second?.success?.(answers[1] as never, {}));
  expect(handleLoginSuccess).toHaveBeenCalledWith(answers[1], {});
});
