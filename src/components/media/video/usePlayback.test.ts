/*
 * Runs the playback hook without a real video: the tests call the handlers in `view` as the player
 * would and read the resulting state. Where seeking matters, an object with a mocked `seek` is put
 * into the ref, because the hook skips the call while the ref is empty. State changes go through
 * `act`, so that the next line reads the newest render.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { AppState } from 'react-native';
import { KeptContext } from '@/components/ui/dialog/useKeptState';
import { usePlayback } from './usePlayback';

// The hook finds a stall with a timer of 1500 ms, which the tests run by advancing the clock.
jest.useFakeTimers();

test('after the end it starts again, unless somebody went elsewhere', () => {
  const { result } = renderHook(() => usePlayback('a'));
  const seek = jest.fn();
  (result.current.view.ref as { current: object }).current = { seek };
  const end = () => act(() => result.current.view.onEnd());
  const toggle = () => act(() => result.current.toggle());

  end();
  expect(result.current.paused).toBe(true);
  toggle();
  expect(seek).toHaveBeenLastCalledWith(0);
  end();
  // Seeking clears both the end and the stop. The first toggle after it therefore pauses and the
  // second resumes without a seek to 0, so 7 stays the last call.
  act(() => result.current.seek(7));
  expect(result.current.paused).toBe(false);
  toggle();
  toggle();
  expect(seek).toHaveBeenLastCalledWith(7);
});

test('a video that doesn’t move is loading, one that is paused isn’t', () => {
  const { result } = renderHook(() => usePlayback('a'));
  // With no progress the timer notes 0 as the stalled position, which equals the current one.
  act(() => jest.advanceTimersByTime(1500));
  expect(result.current.stalled).toBe(true);
  act(() => result.current.view.onProgress(1));
  expect(result.current.stalled).toBe(false);
  // Now it stalls at 1 as well, so it is the pause alone that makes `stalled` false.
  act(() => jest.advanceTimersByTime(1500));
  act(() => result.current.toggle());
  expect(result.current.stalled).toBe(false);
});

test('each version goes on where it is told to, and what was held plays again', () => {
  const { result, rerender } = renderHook(
    ({ held }: { held: boolean }) => usePlayback('a', { startPaused: true, held, startAt: () => 30 }),
    { initialProps: { held: false } },
  );
  const seek = jest.fn();
  (result.current.view.ref as { current: object }).current = { seek };
  act(() => result.current.view.onLoad({ duration: 60, width: 2, height: 1 }));
  expect(seek).toHaveBeenLastCalledWith(30);
  expect(result.current).toMatchObject({ paused: true, position: 30 });
  // Clears the stop that `startPaused` had set. Holding doesn't touch that flag, so the video
  // plays again once it is released.
  act(() => result.current.toggle());
  rerender({ held: true });
  expect(result.current.paused).toBe(true);
  rerender({ held: false });
  expect(result.current.paused).toBe(false);
});

test('what broke off is opened again where it was, wherever it had started', () => {
  const { result } = renderHook(() => usePlayback('a', { startAt: () => 30 }));
  const seek = jest.fn();
  (result.current.view.ref as { current: object }).current = { seek };
  const load = () => act(() => result.current.view.onLoad({ duration: 60, width: 2, height: 1 }));
  load();
  // The load has used up the remembered start, so this progress counts and the position becomes
  // 42.
  act(() => result.current.view.onProgress(42));
  // The second round fails before anything has loaded. The position must still be 42 then, as the
  // toggle remembers it once more.
  for (const _ of ['with its connection', 'still without one']) {
    const before = result.current.view.key;
    act(() => result.current.view.onFail());
    act(() => result.current.toggle());
    expect(result.current.view.key).not.toBe(before);
    // A reopened video reports 0 before it loads; the hook drops this while a place to return to
    // is waiting.
    act(() => result.current.view.onProgress(0));
    expect(result.current.position).toBe(42);
  }
  // This load goes to the remembered 42 and clears it, so the next one falls back to `startAt` and
  // its 30.
  load();
  expect(seek).toHaveBeenLastCalledWith(42);
  load();
  expect(seek).toHaveBeenLastCalledWith(30);
});

test('phones pause a video: it goes on when the app is back, and shows that it waits for the user after a call', () => {
  // The spy keeps the registered listeners, so that `turn` can call them with a state of its
  // choice.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = renderHook(() => usePlayback('a'));
  const turn = (state: 'active' | 'background') =>
    act(() => {
      for (const [, hear] of listen.mock.calls) hear(state);
    });
  turn('background');
  expect(result.current.paused).toBe(true);
  turn('active');
  expect(result.current.paused).toBe(false);
  // A pause from the player itself sets the lasting stop, not the one that ends when the app is
  // active. Being paused, the video starts no stall timer.
  act(() => result.current.view.onPause());
  act(() => jest.advanceTimersByTime(1500));
  expect(result.current).toMatchObject({ paused: true, stalled: false });
});

test('in a popup that another screen has covered, it goes on where it was, paused if it was', () => {
  const navigation = { isFocused: () => false } as never;
  // Both renders share this map, so what the first hook stored outlives its unmounting.
  const kept = new Map();
  const open = () =>
    renderHook(() => usePlayback('a'), {
      wrapper: ({ children }: { children: ReactNode }) =>
        createElement(NavigationContext, { value: navigation }, createElement(KeptContext, { value: kept }, children)),
    });
  const { result, unmount } = open();
  act(() => result.current.view.onProgress(12));
  act(() => result.current.toggle());
  unmount();

  const { result: later } = open();
  const seek = jest.fn();
  (later.current.view.ref as { current: object }).current = { seek };
  // The second hook begins with position 12 and takes it as the place to return to, so the load
  // seeks there.
  act(() => later.current.view.onLoad({ duration: 60, width: 2, height: 1 }));
  expect(seek).toHaveBeenLastCalledWith(12);
  expect(later.current.paused).toBe(true);
});
