/*
 * Tests when the chat history marks messages read and how it loads while another load is running.
 * The messaging service is replaced by a mock whose signals and answers the tests trigger by hand,
 * which fixes the order of events. Focus and the app's state are simulated as well.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { listeners } from '@/platform/im/listeners';
import type { ImHistoryPage, ImMessage } from '@/platform/im/types';
import { useChatHistory } from './useChatHistory';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock". They are read inside functions, so they have their values by the time
 * of a call.
 */
const mockIm = {
  changes: listeners<void>(),
  readies: listeners<void>(),
  answers: [] as ((page: ImHistoryPage) => void)[],
  read: jest.fn(async () => {}),
};
jest.mock('@/platform/im', () => ({
  im: {
    onConversations: (listener: () => void) => mockIm.changes.add(listener),
    onReady: (listener: () => void) => mockIm.readies.add(listener),
    onMessage: () => () => {},
    // A load stays open until a test calls the stored `resolve`.
    history: () => new Promise<ImHistoryPage>((resolve) => mockIm.answers.push(resolve)),
    markRead: () => mockIm.read(),
  },
}));
/** Whether the chat's screen is in front. */
let mockInFront = true;
// The flag is read during rendering, so changing it has no effect until the hook renders again.
jest.mock('@react-navigation/native', () => ({
  useFocusEffect(effect: () => () => void) {
    const { useEffect } = jest.requireActual<typeof import('react')>('react');
    const inFront = mockInFront;
    useEffect(() => (inFront ? effect() : undefined), [effect, inFront]);
  },
}));

beforeEach(() => {
  mockIm.read.mockClear();
  mockIm.answers = [];
});

test('only what the user can see is marked read', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { rerender } = await renderHook(() => useChatHistory('EP2'));
  // Counts the calls that one action causes, without those before it.
  const reads = async (happens: () => void) => {
    mockIm.read.mockClear();
    await act(async () => happens());
    return mockIm.read.mock.calls.length;
  };
  expect(await reads(mockIm.changes.tell)).toBe(1);

  Object.assign(AppState, { currentState: 'background' });
  expect(await reads(mockIm.changes.tell)).toBe(0);
  Object.assign(AppState, { currentState: 'active' });
  // Coming back to the foreground marks as read what arrived meanwhile. The handler is called
  // directly, after `currentState` has been set to match.
  expect(await reads(() => listen.mock.calls[0]?.[1]('active'))).toBe(1);

  mockInFront = false;
  await rerender({});
  expect(await reads(mockIm.changes.tell)).toBe(0);
  mockInFront = true;
  // Returning to the front is enough to mark messages read, without a new change.
  expect(await reads(() => rerender({}))).toBe(1);
});

test('what comes during a load is loaded after it', async () => {
  const { result } = await renderHook(() => useChatHistory('EP2'));
  const answer = (...ids: string[]) => {
    const messageOf = (msgID: string): ImMessage => ({
      msgID,
      sender: 'EP2',
      isSelf: false,
      time: Number(msgID),
      kind: 'text',
    });
    // If no load is open, this does nothing, and the check of the messages below would fail.
    return act(async () => mockIm.answers.pop()?.({ messages: ids.map(messageOf) }));
  };
  // The signal comes before any answer, so it has to lead to a second load, which brings message
  // 2.
  await act(async () => mockIm.readies.tell());
  await answer('1');
  await answer('2', '1');
  expect(result.current.messages?.map(({ msgID }) => msgID)).toEqual(['2', '1']);
  // No third load may be left open.
  expect(mockIm.answers).toEqual([]);
});
