/*
 * Checks which taps get through to a `Touch`, and what a screen reader finds of nested ones.
 * Touches go through the handler of `hearsTouches` first, and fake timers move the waiting times
 * on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { freeSpot, holdSpot, tapNow } from '@/store/taps';
import { Overlay } from './dialog/Overlay';
import { hearsTouches } from './dialog/ToastHost';
import { Touch } from './Touch';

// `Touch` gives up being one accessible button only on iOS, which the last test relies on.
jest.mock('@/platform/device', () => ({ device: { system: 'ios' } }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => act(() => jest.runAllTimers()));

/** Whether a touch there gets through to what lies under it, as the root view of the app decides. */
function touch(pageX: number, pageY: number) {
  // A touch that is held back shows only in this call, made while the event is still on its way
  // down.
  const stopPropagation = jest.fn();
  hearsTouches.onStartShouldSetResponderCapture({
    nativeEvent: { pageX, pageY },
    stopPropagation,
  } as unknown as GestureResponderEvent);
  return stopPropagation.mock.calls.length === 0;
}

function tap(label: string, x: number, y: number) {
  // `fireEvent.press` doesn't ask the root's handler by itself, so a tap is sent only if the touch
  // gets through.
  if (touch(x, y)) fireEvent.press(screen.getByLabelText(label));
}

test('the spot of a tap takes no second one, before and after the answer to what it began', () => {
  const save = jest.fn();
  render(<Touch accessibilityLabel="保存" onPress={save} />);
  tap('保存', 100, 100);
  // Kept because the spot is held again later, when the tap's own hold has run out.
  const spot = tapNow();
  tap('保存', 110, 95);
  expect(save).toHaveBeenCalledTimes(1);
  // 30 points aside is another spot, while the second tap, 10 across and 5 up, was still on the
  // first.
  expect(touch(130, 100)).toBe(true);

  jest.advanceTimersByTime(400);
  expect(touch(100, 100)).toBe(true);
  holdSpot(spot);
  jest.advanceTimersByTime(399);
  expect(touch(100, 100)).toBe(false);
  freeSpot(spot);
  expect(touch(100, 100)).toBe(true);
});

test('a popup takes taps at once if one has asked for it, and none for a moment if it opens by itself', () => {
  for (const asked of ['press', 'longPress']) {
    render(<Touch accessibilityLabel="打开" onPress={() => {}} onLongPress={() => {}} />);
    touch(100, 100);
    // Either event makes `Touch` call `holdTap` before its handler, which marks the popup as asked
    // for.
    fireEvent(screen.getByLabelText('打开'), asked);
    const { unmount } = render(<Overlay visible>{null}</Overlay>);
    expect(touch(200, 300)).toBe(true);
    unmount();
    jest.advanceTimersByTime(400);
  }

  render(<Overlay visible>{null}</Overlay>);
  // No `Touch` was pressed before this popup, so it holds touches back at first.
  expect(touch(200, 400)).toBe(false);
  jest.advanceTimersByTime(400);
  expect(touch(200, 400)).toBe(true);
});

test('what repeats takes every tap, and holds nothing for what it begins', () => {
  // Holds the spot as a handler that waits for an answer would; yet all three taps on one place
  // arrive, since `repeats` skips `holdTap`.
  const add = jest.fn(() => holdSpot(tapNow()));
  render(<Touch repeats accessibilityLabel="增加" onPress={add} />);
  for (let i = 0; i < 3; i++) tap('增加', 200, 200);
  expect(add).toHaveBeenCalledTimes(3);
});

test('what the app does by itself has no tap', () => {
  render(<Touch accessibilityLabel="打开" onPress={() => {}} />);
  tap('打开', 300, 300);
  expect(tapNow()).toBeDefined();
  jest.advanceTimersByTime(1000);
  expect(tapNow()).toBeUndefined();
});

test('VoiceOver finds the buttons of a card, and reads any other as one', () => {
  render(
    <Touch testID="card">
      <Touch testID="button">
        <Overlay visible>
          <Touch testID="in a popup" />
        </Overlay>
        <Touch disabled />
      </Touch>
    </Touch>,
  );
  const isOne = (id: string) => screen.getByTestId(id).props.accessible;
  // The inner button joins the card, which then stops being one button. The popup's `Touch`
  // doesn't join the button around it, and a disabled one joins nothing, so that button stays
  // whole.
  expect(['card', 'button', 'in a popup'].map(isOne)).toEqual([false, true, true]);
});
