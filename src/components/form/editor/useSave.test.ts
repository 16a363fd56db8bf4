import { act, renderHook } from '@testing-library/react-native';
import type { RequestOptions } from '@/api/request';
import { login, logout } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { editorOf, useSave } from './useSave';

const mockCalls: RequestOptions<'customerEdit'>[] = [];
jest.mock('@/api/request', () => ({
  onExpired: () => {},
  request: (call: RequestOptions<'customerEdit'>) => mockCalls.push(call),
}));
let mockInFront = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockInFront,
}));

const goBack = jest.fn();
const open = (id: string) => renderHook(() => useSave<string>({ name: 'Editor', params: { id } }));
const save = ({ result }: ReturnType<typeof open>, value: string) =>
  act(() =>
    result.current.save(value, {
      fetchName: 'customerEdit',
      params: { myCustomerNo: 'KY1' },
      success: () => result.current.leave(goBack),
    }),
  );
const answer = (ok: boolean) =>
  act(() => {
    const call = mockCalls.shift();
    if (ok) call?.success?.([] as never, {});
    call?.final?.(ok);
  });

const signIn = (employeeId: string) => {
  const userInfo = { employeeId, name: '林晓雯', departmentId: 'DP1', companyId: 'AC1' };
  act(() => void store.dispatch(login({ token: 't', userInfo })));
};
const signOut = () => act(() => void store.dispatch(logout()));

beforeEach(() => {
  signIn('EP1');
  mockCalls.length = 0;
  mockInFront = true;
  goBack.mockClear();
});

test('a saved editor closes once it is in front, and stays busy until then', () => {
  const editor = open('1');
  save(editor, 'typed');
  save(editor, 'typed');
  expect(mockCalls).toHaveLength(1);
  mockInFront = false;
  answer(true);
  expect(goBack).not.toHaveBeenCalled();
  expect(editor.result.current.saving).toBe(true);
  mockInFront = true;
  editor.rerender(undefined);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('what failed after the editor was left is there the next time, and only there', () => {
  const seen = open('1');
  save(seen, 'seen');
  answer(false);
  expect(seen.result.current.saving).toBe(false);
  seen.unmount();

  const left = open('1');
  expect(left.result.current.unsaved).toBeUndefined();
  save(left, 'typed');
  left.unmount();
  // Nobody knows yet whether it is saved.
  const meanwhile = open('1');
  expect(meanwhile.result.current.unsaved).toBeUndefined();
  answer(false);
  meanwhile.unmount();
  expect(open('2').result.current.unsaved).toBeUndefined();
  const again = open('1');
  expect(again.result.current.unsaved).toBe('typed');
  again.unmount();
  expect(open('1').result.current.unsaved).toBeUndefined();
});

test('an editor that was left closes nothing else', () => {
  const editor = open('1');
  save(editor, 'typed');
  editor.unmount();
  answer(true);
  expect(goBack).not.toHaveBeenCalled();
  expect(open('1').result.current.unsaved).toBeUndefined();
});

test('what is typed waits for its author, however often the sign-in ends, until it is saved or given up', () => {
  const left = open('1');
  left.result.current.keep('given up');
  left.unmount();
  // An upload ends.
  left.result.current.keep('given up, with a picture');
  const editor = open('2');
  editor.result.current.keep('typed');
  signOut();
  editor.unmount();

  signIn('EP2');
  const other = open('2');
  expect(other.result.current.unsaved).toBeUndefined();
  other.unmount();
  signIn('EP1');
  expect(open('1').result.current.unsaved).toBeUndefined();
  for (let times = 0; times < 2; times++) {
    const again = open('2');
    expect(again.result.current.unsaved).toBe('typed');
    signOut();
    again.unmount();
    signIn('EP1');
  }

  const last = open('2');
  save(last, 'typed more');
  answer(true);
  // Drawn once more before it closes, an editor keeps what it holds.
  last.result.current.keep('typed more');
  signOut();
  last.unmount();
  signIn('EP1');
  expect(open('2').result.current.unsaved).toBeUndefined();
});

test('of a record that is edited only the changes wait, until they are taken back', () => {
  const opened = { name: '林晓雯', tags: ['老客'], remarks: '' };
  const editor = () => renderHook(() => useSave<Partial<typeof opened>>({ name: 'Record', opened }));
  const first = editor();
  first.result.current.keep({ ...opened, tags: ['老客'], remarks: '周末看房' });
  signOut();
  first.unmount();
  signIn('EP1');
  const second = editor();
  expect(second.result.current.unsaved).toEqual({ remarks: '周末看房' });
  second.result.current.keep({ ...opened });
  signOut();
  second.unmount();
  signIn('EP1');
  expect(editor().result.current.unsaved).toBeUndefined();
});

test('what an editor starts with lies open on the phone without its passwords', () => {
  const name = editorOf('EP1', 'Editor', [{ account: '栖岸', password: 'geheim', accessToken: 'geheim' }]);
  expect(name).toContain('栖岸');
  expect(name).not.toContain('geheim');
});
