/*
 * Runs both hooks in one small page under a faked clock, to check that an open screen keeps
 * counting and learns of a new day.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Txt } from '../Txt';
import { useNewDay } from './useNewDay';
import { useTimeAgo } from './useTimeAgo';

const listen = jest.spyOn(AppState, 'addEventListener');
const followed = jest.fn();

function Page({ time }: { time?: string }) {
  useNewDay(followed);
  return <Txt>{useTimeAgo(time)}</Txt>;
}

afterEach(() => jest.useRealTimers());

test('what is open tells the time by the clock, and hears of the next day after a night in the background', () => {
  jest.useFakeTimers({ now: new Date('2026-03-31T22:00:00') });
  // The phone's clock is behind.
  render(<Page time="2026-03-31 22:01:30" />);
  expect(screen.getByText('几秒前')).toBeTruthy();
  // The clock now reads 22:05:00, three and a half minutes after 22:01:30, which rounds to 4.
  act(() => jest.advanceTimersByTime(5 * 60_000));
  expect(screen.getByText('4 分钟前')).toBeTruthy();
  expect(followed).not.toHaveBeenCalled();

  // Moving the clock fires no timer, so only the AppState listener can bring the news.
  jest.setSystemTime(new Date('2026-04-01T08:00:00'));
  act(() => listen.mock.calls.at(-1)?.[1]('active'));
  expect(screen.getByText('10 小时前')).toBeTruthy();
  expect(followed).toHaveBeenCalledTimes(1);
  screen.rerender(<Page />);
  expect(screen.getByText('—')).toBeTruthy();
});
