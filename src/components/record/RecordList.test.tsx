/*
 * Renders the real `CommunityList` with the real store and replaces only axios and the measuring
 * of the list. `mockAnswer` plays the backend: it records the parameters of each request in
 * `mockSent` and answers from `mockRows`. The test edits those rows, sends a refresh signal
 * through `changed`, and then checks both what was requested and what is on screen. Its steps
 * build on each other, so their order matters.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { AxiosRequestConfig } from 'axios';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { emitRefresh } from '@/store/emitRefresh';
import { store } from '@/store/store';
import { CommunityList } from './community/CommunityList';

/**
 * The prefix `mock` is needed: Jest moves `jest.mock` above the other code and lets its factory
 * refer only to outside variables named like this.
 */
const mockSent: Record<string, unknown>[] = [];
const mockRows = [
  { id: '1', residentialQuarterNo: 'RD1', residentialQuartersName: '湖滨苑' },
  { id: '2', residentialQuarterNo: 'RD2', residentialQuartersName: '星海花园', alias: '星海小区' },
];
const mockAnswer = ({ url, data: params }: AxiosRequestConfig) => {
  mockSent.push(params);
  // Without a number in the request `undefined` matches each row, so both come back; with 'RD2'
  // only the second does.
  const found = mockRows.filter((row) => [undefined, row.residentialQuarterNo].includes(params.residentialQuarterNo));
  // Any other address gets a success whose data holds no rows.
  return { data: { success: true, data: url?.endsWith('pageEsList') && { data: found, totalNum: found.length } } };
};
jest.mock('axios', () => ({
  ...jest.requireActual('axios'),
  __esModule: true,
  default: { create: () => ({ request: async (config: AxiosRequestConfig) => mockAnswer(config) }) },
}));

// Nothing has a size in this environment.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  // At 900 high with items of 100, both rows fit into the window and are drawn.
  measureParentSize: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 400, height: 100 }),
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
});

/**
 * The asynchronous variant lets promises settle between timers, which the mocked request needs to
 * deliver its answer.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('a changed community is read anew in its place, any other change reloads the list', async () => {
  const navigation = { isFocused: () => true, addListener: jest.fn(), push: jest.fn() };
  const metrics = { frame: { x: 0, y: 0, width: 400, height: 900 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContext value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}>
          <CommunityList />
        </NavigationContext>
      </SafeAreaProvider>
    </Provider>,
  );
  await pass(500);
  expect(screen.getByText('星海花园')).toBeTruthy();
  expect(screen.getByText('星海小区')).toBeTruthy();

  const changed = async (value?: Parameters<typeof emitRefresh<'community'>>[1]) => {
    // Forgets earlier requests, so that each check sees only what this signal caused. The request
    // has to fall between 1900 and 2100 ms after it.
    mockSent.length = 0;
    act(() => emitRefresh('community', value));
    await pass(1900);
    // The search index isn't up to date before.
    expect(mockSent).toEqual([]);
    await pass(200);
  };

  // The new row has no `alias`, which shows whether the old row is replaced or merely merged with
  // the answer.
  mockRows[1] = { id: '2', residentialQuarterNo: 'RD2', residentialQuartersName: '星海新苑' };
  await changed({ residentialQuarterNo: 'RD2' });
  expect(mockSent).toEqual([{ residentialQuarterNo: 'RD2', pageSize: 1 }]);
  expect(screen.getByText('星海新苑')).toBeTruthy();
  // What was emptied is gone from the answer.
  expect(screen.queryByText('星海小区')).toBeNull();
  expect(screen.getByText('湖滨苑')).toBeTruthy();

  // Names no record, yet must not reload the list either.
  await changed({ detailOnly: true });
  expect(mockSent).toEqual([]);

  await changed();
  // A reload starts from the first page.
  expect(mockSent).toMatchObject([{ pageIndex: 1, sort: 'updateTime:desc|id:desc' }]);

  // The page is opened by `residentialQuarterNo`, not by the row's `id`, which is '1'.
  fireEvent.press(screen.getByText('湖滨苑'));
  expect(navigation.push).toHaveBeenCalledWith('CommunityDetail', { id: 'RD1' });
});
