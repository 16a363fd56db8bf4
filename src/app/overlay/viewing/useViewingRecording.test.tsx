/*
 * Checks when a viewing's recording may begin, with the app's return to the front triggered by
 * hand and the microphone's permission switched by a flag.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useViewingRecording } from './useViewingRecording';

const mockPhone = { comeBack: () => {}, allows: true };
jest.mock('@/platform/whenActive', () => ({
  // Keeps only the latest callback and never runs it by itself, as if the app were away.
  whenActive: (then: () => void) => {
    mockPhone.comeBack = then;
  },
}));
jest.mock('@/pages/viewing/mayRecord', () => ({ mayRecord: async () => mockPhone.allows }));
const mockRecord = jest.fn(async () => ({ stop: async () => {} }));
jest.mock('./recordingQueue', () => ({ recordViewing: () => mockRecord() }));

const comeBack = () => act(async () => mockPhone.comeBack());

test('a viewing that begins while the app is away is recorded on return, unless it has ended by then', async () => {
  // Unmounting clears the current attempt, so the late callback finds it is no longer wanted and
  // records nothing.
  renderHook(() => useViewingRecording('TL1')).unmount();
  await comeBack();
  const { unmount } = renderHook(() => useViewingRecording('TL2'));
  expect(mockRecord).not.toHaveBeenCalled();
  await comeBack();
  expect(mockRecord).toHaveBeenCalledTimes(1);
  unmount();
});

test('without the microphone it stays paused, and going on asks again', async () => {
  mockRecord.mockClear();
  mockPhone.allows = false;
  const { result, unmount } = renderHook(() => useViewingRecording('TL1'));
  await comeBack();
  expect(result.current.state).toBe('paused');
  mockPhone.allows = true;
  // The refusal left no attempt behind, so this begins a new one, which waits for the app again.
  act(() => result.current.resume());
  await comeBack();
  expect(mockRecord).toHaveBeenCalledTimes(1);
  unmount();
});
