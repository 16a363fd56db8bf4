/*
 * Checks which label, state and price a house shows, and which page a tap on it opens, for each
 * kind of house.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { LeadHouse } from '@/api/record/resource/lead';
import { HouseBrief } from './HouseBrief';

/**
 * Jest moves `jest.mock` above the other code and lets its factory use outside variables only if
 * their names start with `mock`.
 */
const mockPush = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // `mockPush` is read when the hook runs, not when the module is mocked, so it is already set by
  // then.
  useNavigation: () => ({ push: mockPush }),
}));

/**
 * Every case has all three prices, so the text found proves which one was chosen.
 */
const prices = { averagePrice: 20_000, salePriceSum: 210, rentPriceSum: 4500 };

// The first case has a listing and a community number, and the listing must win. Its type is the
// string '2', the second case's the number 3, as both forms must work.
test.each<[house: LeadHouse, texts: string[], opened: unknown[]]>([
  [
    { secondHouseNo: 'SH1', residentialQuarterNo: 'RD1', transactionType: '2' },
    ['租房', '出租', '4500元/月'],
    ['SecondHouseDetail', { id: 'SH1' }],
  ],
  [{ secondHouseNo: 'SH1', transactionType: 3 }, ['二手房', '租售', '210万元'], ['SecondHouseDetail', { id: 'SH1' }]],
  [
    { newHouseNo: 'BNH1', residentialQuarterNo: 'RD1' },
    ['新房', '在售', '20000元/㎡'],
    ['NewHouseDetail', { id: 'BNH1' }],
  ],
  [{ residentialQuarterNo: 'RD1' }, ['小区', '在售', '20000元/㎡'], ['CommunityDetail', { id: 'RD1' }]],
])('the house %j reads %j', (house, texts, opened) => {
  render(<HouseBrief house={{ ...prices, ...house, name: '湖滨苑' }} />);
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  fireEvent.press(screen.getByText('湖滨苑'));
  // The mock is shared by all cases and not cleared here, so only its last call is compared.
  expect(mockPush).toHaveBeenLastCalledWith(...opened);
});
