/*
 * Presses one of the stepper's two buttons, found by its label, and checks the last number that
 * `onChange` got.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NumberStepper } from './NumberStepper';

test.each([
  ['减少', { value: 1, minValue: 1 }, undefined],
  ['增加', { value: 999, maxValue: 999 }, undefined],
  ['减少', { minValue: 1, maxValue: 999 }, 1],
  ['增加', { value: 997, step: 5, maxValue: 999 }, 999],
  ['增加', { value: '10' as unknown as number }, 11],
  ['减少', { value: 0 }, -1],
  ['减少', { value: 0, minValue: -5, step: 10 }, -10],
])('%s from %j gives %j', (button, props, expected) => {
  const onChange = jest.fn();
  render(<NumberStepper {...props} onChange={onChange} />);
  fireEvent.press(screen.getByLabelText(button));
  // Without any call this is `undefined`, as expected where the value already stands at its bound.
  expect(onChange.mock.lastCall?.[0]).toBe(expected);
});
