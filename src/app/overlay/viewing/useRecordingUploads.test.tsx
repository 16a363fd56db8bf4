/*
 * Runs the upload hook against the real store, with network, files and upload replaced, and looks
 * at what is left in the queue. Every request fails with `mockRefusal`, so the cases differ in the
 * kind of refusal and in whether the recording already has an address.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { ApiResponse, RequestOptions } from '@/api/request';
import { type RecordUpload, updateInfo } from '@/store/section/commonInfo';
import { login } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { useRecordingUploads } from './useRecordingUploads';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outer variables only if
 * their names begin with `mock`.
 */
let mockRefusal: ApiResponse & { message: string };
const mockSent = jest.fn();
jest.mock('@/api/request', () => ({
  onExpired: () => {},
  request({ fail, final }: RequestOptions) {
    mockSent();
    fail?.(mockRefusal);
    final?.(false);
  },
}));
const mockKept = { name: 'a.aac', uri: 'file:///a.aac', type: 'audio/aac', size: 0 };
jest.mock('@/platform/files', () => ({ files: { removeKept: async () => {}, findKept: async () => mockKept } }));
jest.mock('@/api/uploadFile', () => ({
  uploadFile: ({ success }: { success(address: string): void }) => success('oss://a'),
}));
jest.mock('@/platform/sound', () => ({}));
jest.mock('@/platform/network', () => ({ onNetwork: () => () => {} }));

/**
 * Without an `ossUri` it is uploaded first; `recording` below has one and is handed in directly.
 */
const ended: RecordUpload = { id: '1', lookId: 'TL1', employeeId: 'EP1', duration: 9, file: 'a' };
const recording: RecordUpload = { ...ended, ossUri: 'oss://a' };
/**
 * Must be the employee of the recordings, since the hook passes over those of others.
 */
const signIn = () =>
  store.dispatch(login({ token: '', userInfo: { employeeId: 'EP1', name: '', departmentId: '', companyId: 'AC1' } }));
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

// A numeric code marks the recording as refused, no code as unanswered, and both stay queued. Only
// the answer that the viewing is gone removes it.
test.each([
  ['stays', { code: 50000, message: '50000:系统繁忙' }, [recording]],
  ['stays', { message: '网络异常，请稍后重试' }, [recording]],
  ['is dropped', { code: 40040, message: '40040:带看单不存在' }, []],
])('a recording %s after %j', async (_, refusal, left) => {
  jest.spyOn(console, 'log').mockImplementation();
  mockRefusal = refusal;
  signIn();
  store.dispatch(updateInfo({ RecordUploadList: [recording] }));
  const { unmount } = renderHook(useRecordingUploads, { wrapper });
  await act(async () => {});
  expect(store.getState().commonInfo.RecordUploadList).toEqual(left);
  // The store is shared by the tests, so a hook left mounted would work on the next one's queue.
  unmount();
});

test('a recording without an answer is sent again though the network stays as it is', async () => {
  jest.useFakeTimers();
  mockRefusal = { message: '网络异常，请稍后重试' };
  signIn();
  store.dispatch(updateInfo({ RecordUploadList: [recording] }));
  const { unmount } = renderHook(useRecordingUploads, { wrapper });
  await act(async () => {});
  // Forgets the try made at mounting, so that only the one after a minute is counted.
  mockSent.mockClear();
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(mockSent).toHaveBeenCalledTimes(1);
  unmount();
  jest.useRealTimers();
});

// The longer of the noted length and the one worked out from the file's size wins: 0 noted gives
// 2400, while 9 outlasts a file of 1000 bytes.
test.each([
  ['lasts as long as its file, where nothing was noted of it', 0, 39_123_600, 2400],
  ['keeps what was noted of it', 9, 1000, 9],
])('a recording %s', async (_, duration, size, sent) => {
  jest.spyOn(console, 'log').mockImplementation();
  mockRefusal = { message: '网络异常，请稍后重试' };
  mockKept.size = size;
  signIn();
  store.dispatch(updateInfo({ RecordUploadList: [{ ...ended, duration }] }));
  const { unmount } = renderHook(useRecordingUploads, { wrapper });
  await act(() => new Promise(setImmediate));
  expect(store.getState().commonInfo.RecordUploadList).toEqual([{ ...recording, duration: sent }]);
  unmount();
});
