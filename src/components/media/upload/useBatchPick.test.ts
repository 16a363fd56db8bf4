/*
 * Checks that `useBatchPick` drops files which arrive after their dialog has closed, while a pick
 * begun after reopening still gets its own.
 */
import { act, renderHook } from '@testing-library/react-native';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';
import { useBatchPick } from './useBatchPick';

jest.mock('@/platform/files', () => ({ files: { pickMedia: jest.fn(), remove: jest.fn() } }));

test('a video is given up if the dialog closes before the phone has prepared it', async () => {
  const video: PickedFile = { name: 'a.mp4', uri: 'file:///a.mp4', type: 'video/mp4' };
  // Keeps the resolver of each pick, so both stay pending until the test answers them.
  const prepared: ((picked: PickedFile[]) => void)[] = [];
  jest.mocked(files.pickMedia).mockImplementation(() => new Promise((resolve) => prepared.push(resolve)));
  const { result, rerender } = renderHook(useBatchPick, { initialProps: true });
  // The promise is wrapped in an object because an async function that returned it directly would
  // wait for it, and `act` would never end.
  const pick = () => act(async () => ({ picked: result.current.pick({ kind: 'video' }) }));

  const first = await pick();
  // Both rerenders change `isOpen`, so the cleanup runs twice: the first pick began at count 0,
  // the second begins at 2, and only the second still matches.
  rerender(false);
  rerender(true);
  expect(result.current.picking).toBe(false);
  const second = await pick();
  await act(async () => {
    for (const tell of prepared) tell([video]);
  });
  expect(await first.picked).toBeUndefined();
  expect(files.remove).toHaveBeenCalledTimes(1);
  expect(await second.picked).toEqual([video]);
});
