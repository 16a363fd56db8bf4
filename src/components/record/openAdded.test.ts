/*
 * Checks both ways out of an editor against a mocked navigation.
 */
import { openAdded } from './openAdded';

it('opens what was added, and goes back where the answer does not name it', () => {
  const navigation = { replace: jest.fn(), goBack: jest.fn() };
  // What an answer without data is read as.
  openAdded(navigation, 'SecondHouseDetail', []);
  // Both cases share one mock, so this must be checked before the second call uses `replace`.
  expect(navigation.replace).not.toHaveBeenCalled();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  openAdded(navigation, 'SecondHouseDetail', 'SH12');
  expect(navigation.replace).toHaveBeenCalledWith('SecondHouseDetail', { id: 'SH12' });
});
