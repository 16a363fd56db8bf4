import { act, renderHook } from '@testing-library/react-native';
import type { RequestOptions } from '@/api/request';
import { logout } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { useSave } from './useSave';

const mockCalls: RequestOptions<'customerEdit'>[] = [];
jest.mock('@/api/request', () => ({
  onExpired: () => {},
  request: (call: RequestOptions<'customerEdit'>) => mockCalls.push(call),
}));
jest.mock('@/store/useAppInfo', () => ({ useAppInfo: () => 'EP1' }));
let mockInFront = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockInFront }));

const goBack = jest.fn();
const open = (id: string) => renderHook(() => useSave<string>({ name: 'Editor', params: { id } }));
const save = ({ result }: ReturnType<typeof open>, value: string) =>
  act(() => result.current.save(value, { fetchName: 'customerEdit', success: () => result.current.leave(goBack) }));
const answer = (ok: boolean) =>
  act(() => {
    const call = mockCalls.shift();
    if (ok) call?.success?.([] as never, {});
    call?.final?.(ok);
  });

beforeEach(() => {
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

test('what failed after the editor was left is there the next time, once and only there', () => {
  const seen = open('1');
  save(seen, 'seen');
  answer(false);
  expect(seen.result.current.saving).toBe(false);
  seen.unmount();

  const left = open('1');
  expect(left.result.current.unsaved).toBeUndefined();
  save(left, 'typed');
  left.unmount();
  answer(false);
  expect(open('2').result.current.unsaved).toBeUndefined();
  expect(open('1').result.current.unsaved).toBe('typed');
  expect(open('1').result.current.unsaved).toBeUndefined();
});

test('an editor that was left closes nothing else', () => {
  const editor = open('1');
  save(editor, 'typed');
  editor.unmount();
  answer(true);
  expect(goBack).not.toHaveBeenCalled();
});

test('what is being typed when the sign-in ends is there the next time; what was given up isn’t', () => {
  const left = open('1');
  left.result.current.keep('given up');
  left.unmount();
  const editor = open('2');
  editor.result.current.keep('typed');
  act(() => void store.dispatch(logout()));
  editor.unmount();
  expect(open('1').result.current.unsaved).toBeUndefined();
  expect(open('2').result.current.unsaved).toBe('typed');
});
