/*
 * Presses text inside a `RowStrip` and counts the calls of the `Touch` around it: one if that is
 * enabled, none if disabled, although the strip itself takes the tap.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { RowStrip } from './RowStrip';

test.each([
  [false, 1],
  [true, 0],
])('a tap on what scrolls in a row is one on the row (disabled: %s)', (disabled, times) => {
  const open = jest.fn();
  render(
    <Touch disabled={disabled} onPress={open}>
      <RowStrip owner="1">
        <Txt>标签</Txt>
      </RowStrip>
    </Touch>,
  );
  fireEvent.press(screen.getByText('标签'));
  expect(open).toHaveBeenCalledTimes(times);
});
