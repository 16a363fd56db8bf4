/*
 * Checks both outcomes of openAddedHouse with a mocked navigation.
 */
import { openAddedHouse } from './openHouseByNo';

test('who has added a house whose number the answer lacks is led back, not to a page of nothing', () => {
  const navigation = { replace: jest.fn(), goBack: jest.fn() };
  // As null arrives.
  openAddedHouse(navigation, []);
  // Counted before the second call, so the step back belongs to the empty answer.
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  openAddedHouse(navigation, 'SH12');
  expect(navigation.replace.mock.calls).toEqual([['SecondHouseDetail', { id: 'SH12' }]]);
});
