/*
 * Drives the hook with fake timers and pushes the address of the render that saves into `saved`,
 * so the list shows both when a save ran and with which props.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useWhenKnown } from './useWhenKnown';

test('a save waits for what it depends on, but not for ever', () => {
  jest.useFakeTimers();
  const saved: string[] = [];
  const { result, rerender } = renderHook(
    ({ isKnown, address }: { isKnown: boolean; address: string }) =>
      useWhenKnown(isKnown, () => void saved.push(address)),
    { initialProps: { isKnown: false, address: '平江路1号' } },
  );
  const save = () => act(() => result.current.start());
  save();
  expect([result.current.waiting, ...saved]).toEqual([true]);
  rerender({ isKnown: true, address: '干将路2号' });
  act(() => void jest.advanceTimersByTime(0));
  expect([result.current.waiting, ...saved]).toEqual([false, '干将路2号']);

  // A minute without a pending start saves nothing. After a start the save runs at 5000 ms
  // although `isKnown` is still false.
  rerender({ isKnown: false, address: '东北街178号' });
  act(() => void jest.advanceTimersByTime(60_000));
  expect(saved).toHaveLength(1);
  save();
  act(() => void jest.advanceTimersByTime(5000));
  expect([result.current.waiting, ...saved]).toEqual([false, '干将路2号', '东北街178号']);
  jest.useRealTimers();
});
