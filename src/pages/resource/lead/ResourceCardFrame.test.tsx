/*
 * Takes one card through two stages of a lead: first without a relation, where the button and the
 * tap both work, then related and disabled, where neither does. Navigation is mocked, so a page
 * counts as opened once `push` is called.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ResourceCardFrame } from './ResourceCardFrame';

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory use an outer variable
 * only if the name starts with "mock".
 */
const mockPush = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ push: mockPush }),
}));

const params = { type: 'sale', keyType: '6-0', relatedNo: 'SL1', poolNo: 'PL1' };

test('a card opens its lead and converts it, until it has become something', () => {
  const transfer = jest.fn();
  const callback = jest.fn();
  const card = (props: object) => (
    <ResourceCardFrame
      title="房东出售"
      name="沈女士"
      params={params}
      transfer={transfer}
      callback={callback}
      {...props}
    />
  );
  render(card({ transToHouse: true, relevanceId: [] }));
  fireEvent.press(screen.getByText('转房源'));
  // `transfer` must get the lead's keys without `type`, whereas the page gets both.
  const { type, ...lead } = params;
  expect(transfer.mock.calls).toEqual([[{ ...lead, toHouse: true }, callback, '房东出售']]);
  expect(mockPush).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('沈女士'));
  expect(mockPush.mock.calls).toEqual([['CornucopiaDetail', { title: '房东出售', ...params }]]);

  screen.rerender(card({ relevanceId: ['KY'], disabled: true }));
  expect(screen.queryByText('转客户')).toBeNull();
  fireEvent.press(screen.getByText('沈女士'));
  expect(mockPush).toHaveBeenCalledTimes(1);
});
