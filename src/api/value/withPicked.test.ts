/*
 * Checks that a picked row whose key is already there is dropped in favour of the existing one.
 */
import { withPicked } from './withPicked';

test('what is there already stays as it is, and the rest follows as picked', () => {
  const [first, second, third] = [{ no: 'TC1', examFlag: 1 }, { no: 'TC2' }, { no: 'TV1' }];
  expect(withPicked([first, second], [third, { no: 'TC1' }], 'no')).toEqual([first, second, third]);
});
