/*
 * Checks that changes add up, also inside `visit`, and outlive their editor once kept. KY2 finds
 * nothing, the first KY1 gets them, and the second finds none, as opening the first has used them
 * up.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useFollowChanges } from './useFollowChanges';

const open = (task: string) => renderHook(() => useFollowChanges(task));

test('what failed to be saved after its editor was left comes back once, for the same task only', () => {
  const { result, unmount } = open('KY1');
  act(() => result.current.change({ text: '周六看房', visit: { traffic: '地铁' } }));
  act(() => result.current.change({ visit: { payment: '120' } }));
  unmount();
  result.current.keepForNextTime();
  expect([open('KY2'), open('KY1'), open('KY1')].map((editor) => editor.result.current.changes)).toEqual([
    {},
    { text: '周六看房', visit: { traffic: '地铁', payment: '120' } },
    {},
  ]);
});
