/*
 * Types into a controlled `TxtInput` limited to four characters, as on an iPhone, and compares
 * what the box shows with what its owner holds, before and after blur.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TxtInput } from './TxtInput';

jest.mock('@/platform/device', () => ({ device: { system: 'ios' } }));

let held = '';

function Box({ opened }: { opened: string }) {
  const [value, setValue] = useState(opened);
  held = value;
  return <TxtInput placeholder="简称" maxLength={4} value={value} onChangeText={setValue} />;
}

// The emoji takes two UTF-16 units: cutting at four leaves half of it, which goes too. The longer
// text keeps five, since its limit starts at six.
test.each([
  ['the letters of a character', '', '苏州地产chan', '苏州地产'],
  ['an emoji', '', '苏州地🏠', '苏州地'],
  ['a longer text from before', '苏州地产公司', '苏州地产公', '苏州地产公'],
])('an iPhone shows %s until the box is left, and hands on what fits', (_what, opened, typed, fitting) => {
  render(<Box opened={opened} />);
  const box = screen.getByPlaceholderText('简称');
  fireEvent.changeText(box, typed);
  expect([box.props.value, held]).toEqual([typed, fitting]);
  fireEvent(box, 'blur');
  expect([box.props.value, held]).toEqual([fitting, fitting]);
});
