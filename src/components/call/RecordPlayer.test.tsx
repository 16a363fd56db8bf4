/*
 * Plays recordings on a mocked sound module. Each one opened is kept with its `tell`, through
 * which the tests report positions, pauses and failures as the phone would. The list isn't emptied
 * between tests, so the second test takes the newest entry.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { OpenRecording } from '@/platform/sound/types';
import { RecordPlayer } from './RecordPlayer';

type Opened = Record<'play' | 'pause' | 'restart' | 'close', jest.Mock> & { tell: Parameters<OpenRecording>[1] };
/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockOpened: Opened[] = [];
jest.mock('@/platform/sound', () => ({
  openRecording: (_: string, tell: Opened['tell']) => {
    const recording = { play: jest.fn(), pause: jest.fn(), restart: jest.fn(), close: jest.fn(), tell };
    mockOpened.push(recording);
    return recording;
  },
}));

const bars = () => screen.getAllByLabelText(/录音/);
const tap = (bar: number) => fireEvent.press(bars()[bar] as never);
/**
 * Reports the state of one opened recording: 20 seconds long and running, unless `change` says
 * otherwise.
 */
const at = (recording: number, position: number, change = {}) =>
  act(() => mockOpened[recording]?.tell({ duration: 20, position, paused: false, ended: false, ...change }));

test('only the bar that was tapped plays, also beside another of the same recording', () => {
  const list = (second: string) => (
    <>
      <RecordPlayer url="a" time={3661} />
      <RecordPlayer url={second} />
      <RecordPlayer />
    </>
  );
  const { rerender } = render(list('a'));
  // The third player has no url and draws nothing.
  expect(bars()).toHaveLength(2);
  expect(mockOpened).toHaveLength(0);
  // 3661 seconds are one hour, one minute and one second.
  screen.getByText('01:01:01');

  tap(0);
  at(0, 5);
  screen.getByText('00:00:15');
  tap(1);
  expect(mockOpened[0]?.close).toHaveBeenCalledTimes(1);
  screen.getByText('00:00:20');
  expect(screen.getAllByLabelText('暂停录音')).toHaveLength(1);

  // At its end a recording has to start over on the next tap, not play on from there.
  at(1, 20, { ended: true });
  screen.getByText('00:00:00');
  tap(1);
  expect(mockOpened[1]?.restart).toHaveBeenCalled();
  at(1, 3);
  // The first tap pauses and the second plays on, so `play` is counted once; opening and
  // restarting don't call it.
  tap(1);
  tap(1);
  expect(mockOpened[1]?.play).toHaveBeenCalledTimes(1);
  // The phone pauses it, for a call.
  at(1, 4, { paused: true });
  tap(1);
  expect(mockOpened[1]?.play).toHaveBeenCalledTimes(2);
  expect(mockOpened[1]?.restart).toHaveBeenCalledTimes(1);

  // A list hands the row another recording.
  rerender(list('b'));
  expect(mockOpened[1]?.close).toHaveBeenCalledTimes(1);
  expect(screen.queryByLabelText('暂停录音')).toBeNull();
  tap(0);
  // It was closed when the url changed, so starting another recording must not close it again.
  expect(mockOpened[1]?.close).toHaveBeenCalledTimes(1);
});

test('a recording that can’t be had stops, and a tap makes another try', () => {
  render(<RecordPlayer url="c" />);
  tap(0);
  const recording = mockOpened.at(-1);
  act(() => recording?.tell({ duration: 0, position: 0, paused: true, ended: false, failed: true }));
  expect(screen.queryByLabelText('暂停录音')).toBeNull();
  tap(0);
  // The new try uses the recording that is already open.
  expect(recording?.play).toHaveBeenCalledTimes(1);
  screen.getByLabelText('暂停录音');
});
