/*
 * Checks which toasts a `ToastHost` shows and for how long, driving it through `Toast` and a faked
 * clock. The tests render a host, let `Toast` speak inside `act`, move the time on and compare the
 * texts in the order they are drawn. The timers have to be faked before a host is rendered, as its
 * fading runs on them.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Toast } from '@/api/toast';
import { ToastHost } from './ToastHost';

beforeEach(() => jest.useFakeTimers());

const show = (...said: Parameters<typeof Toast.show>) => act(() => Toast.show(...said));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('a toast takes the place only of one at its own position', async () => {
  render(<ToastHost />);
  show('操作成功');
  show('共9条数据', { position: 120, duration: 3000 });
  act(() => Toast.failedLoad('50000:繁忙'));
  expect(texts()).toEqual(['操作成功', '共9条数据', '50000:繁忙']);
  show('保存失败');
  // The old toast without a position is filtered out and the new one appended, so it comes last.
  expect(texts()).toEqual(['共9条数据', '50000:繁忙', '保存失败']);
  // A toast of default length lives 150 + 2000 + 200 = 2350 ms, the one with 3000 lives 3350.
  await pass(2600);
  expect(texts()).toEqual(['共9条数据']);
  await pass(1000);
  expect(texts()).toEqual([]);
});

test('what a modal said while it closed is read below it, for the rest of its time', async () => {
  const pages = (isOpen: boolean) => (
    <>
      <ToastHost key="page" />
      {isOpen && <ToastHost key="modal" />}
    </>
  );
  render(pages(true));
  show('已分享', { position: 120 });
  await pass(1500);
  // Both happen in one step: the closing host says its toast again while it unmounts, with the
  // time that is left.
  act(() => {
    Toast.show('操作成功');
    screen.rerender(pages(false));
  });
  expect(texts()).toEqual(['已分享', '操作成功']);
  await pass(1200);
  expect(texts()).toEqual(['操作成功']);
});

test('what is said while the app is away is there when it comes back', async () => {
  Object.assign(AppState, { currentState: 'background' });
  const listening = jest.spyOn(AppState, 'addEventListener');
  render(<ToastHost />);
  show('上传失败');
  await pass(60_000);
  expect(texts()).toEqual(['上传失败']);
  Object.assign(AppState, { currentState: 'active' });
  // Plays the system's part by calling the recorded listeners. The fading starts only now, so the
  // minute away doesn't count.
  act(() => {
    for (const [, tell] of listening.mock.calls) tell('active');
  });
  await pass(1500);
  expect(texts()).toEqual(['上传失败']);
  await pass(1500);
  expect(texts()).toEqual([]);
});

test('what is said in passing goes when the user goes on, and what stands in the way of a question when that opens', () => {
  render(<ToastHost />);
  show('共9条数据', { position: 120, duration: 3000, passing: true });
  show('50000:繁忙', { position: 170 });
  show('操作成功');
  act(() => Toast.passOn());
  expect(texts()).toEqual(['50000:繁忙', '操作成功']);
  act(() => Toast.makeRoom());
  expect(texts()).toEqual(['50000:繁忙']);
});
