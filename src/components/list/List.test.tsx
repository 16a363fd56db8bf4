import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { AxiosRequestConfig } from 'axios';
import { type ComponentType, createRef, type ReactNode } from 'react';
import { ScrollView, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { CustomerRecord } from '@/api/record/customer/customer';
import { Toast } from '@/api/toast';
import { playedScreen } from '@/testing/playedScreen';
import { List, type ListHandle } from './List';

interface Call {
  params: Record<string, unknown>;
  answer(body: object): void;
}

const mockCalls: Call[] = [];
const mockSend = ({ data: params, signal }: AxiosRequestConfig) =>
  new Promise((resolve, reject) => {
    const { CanceledError } = jest.requireActual('axios');
    signal?.addEventListener?.('abort', () => reject(new CanceledError()));
    mockCalls.push({ params, answer: (data) => resolve({ data }) });
  });
jest.mock('axios', () => ({
  ...jest.requireActual('axios'),
  __esModule: true,
  default: { create: () => ({ request: (config: AxiosRequestConfig) => mockSend(config) }) },
}));

// Nothing has a size in this environment.
let mockHeaderHeight = 0;
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureFirstChildLayout: () => ({ x: 0, y: mockHeaderHeight, width: 400, height: 900 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 400, height: 100 }),
}));

const toast = jest.spyOn(Toast, 'show');
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  mockCalls.length = 0;
  toast.mockClear();
});

/** A page of numbered customers. */
const page = (from: number, to: number, total: number) => ({
  success: true,
  data: {
    total,
    records: Array.from({ length: to - from + 1 }, (_, i) => ({ id: `${from + i}`, myCustomerNo: `KY${from + i}` })),
  },
});

/** Answers the newest call, or an earlier one. */
const answer = (body: object, index = -1) =>
  act(async () => {
    mockCalls.at(index)?.answer(body);
    await jest.advanceTimersByTimeAsync(200);
  });
const lastParams = () => mockCalls.at(-1)?.params;

function open(
  props: Partial<Parameters<typeof List<'customerList'>>[0]> = {},
  wrapper?: ComponentType<{ children: ReactNode }>,
) {
  const ref = createRef<ListHandle<CustomerRecord>>();
  const draw = (changed: typeof props = {}) => (
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 400, height: 900 },
        insets: { top: 0, left: 0, right: 0, bottom: 0 },
      }}
    >
      <List
        ref={ref}
        fetchName="customerList"
        idKey="myCustomerNo"
        renderItem={(row, _, isLast, isSelected) => (
          <Text>{`${row.myCustomerNo}${row.levelId ?? ''}${isLast ? ' last' : ''}${isSelected ? ' chosen' : ''}`}</Text>
        )}
        {...props}
        {...changed}
      />
    </SafeAreaProvider>
  );
  const { rerender } = render(draw(), { wrapper });
  const keys = () => ref.current?.getAll().map((row) => Number(row.myCustomerNo.slice(2)));
  return { list: ref, keys, change: (changed: typeof props) => rerender(draw(changed)) };
}

const scrollTo = (y: number) =>
  act(async () =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 400, height: 9000 },
        layoutMeasurement: { width: 400, height: 900 },
      },
    }),
  );

test('the total of a list is not told over another screen, which would seem to have it', async () => {
  let isInFront = true;
  const navigation = { isFocused: () => isInFront, addListener: () => () => {} };
  render(<List fetchName="customerList" renderItem={() => null} />, {
    wrapper: ({ children }) => <NavigationContext value={navigation as never}>{children}</NavigationContext>,
  });
  isInFront = false;
  await answer(page(1, 15, 40));
  expect(toast).not.toHaveBeenCalled();
});

test('loads page after page, drops what the page before held, and stops at the end', async () => {
  const counted = jest.fn();
  const { keys, list } = open({ handleTotalNum: counted });
  expect(lastParams()).toEqual({
    pageIndex: 1,
    current: 1,
    size: 15,
    pageSize: 15,
    orders: [{ asc: false, column: '`update_time`' }],
  });
  await answer(page(1, 15, 40));
  expect(screen.getByText('KY1')).toBeTruthy();
  expect(toast.mock.calls).toEqual([['共40条数据', expect.anything()]]);

  await scrollTo(600);
  await scrollTo(601);
  expect(mockCalls).toHaveLength(2);
  expect(lastParams()).toMatchObject({ current: 2, pageIndex: 2 });
  await answer(page(15, 29, 40));
  expect(keys()).toEqual(Array.from({ length: 29 }, (_, i) => i + 1));

  act(() => list.current?.remove({ myCustomerNo: 'KY3' }));
  await scrollTo(2000);
  await answer(page(30, 39, 40));
  expect(keys()).toHaveLength(38);
  expect(keys()).not.toContain(3);
  await scrollTo(3000);
  await answer(page(1, 0, 40));
  await scrollTo(3001);
  expect(mockCalls).toHaveLength(4);
  expect(counted.mock.calls).toEqual([[40]]);
  expect(toast).toHaveBeenCalledTimes(1);
});

test('rows may get only here what tells them apart', async () => {
  const { list } = open({ idKey: 'levelId', formatRes: (row) => Object.assign(row, { levelId: row.id }) });
  await answer(page(1, 15, 30));
  await scrollTo(600);
  await answer(page(15, 29, 30));
  expect(list.current?.getAll()).toHaveLength(29);
});

test('a new query starts again, and the answer to the old one never shows', async () => {
  const { keys, change } = open({ params: { levelId: 'A' } });
  change({ params: { levelId: 'B' } });
  await answer(page(21, 22, 2));
  await answer(page(1, 5, 5), 0);
  expect(lastParams()).toMatchObject({ levelId: 'B', current: 1 });
  expect(keys()).toEqual([21, 22]);

  change({ params: { levelId: 'B' } });
  await answer(page(21, 23, 3));
  expect(keys()).toEqual([21, 22, 23]);
});

test('a failed page shows why and is asked for again', async () => {
  const { keys } = open();
  await answer(page(1, 15, 20));
  await scrollTo(600);
  await answer({ success: false, code: 7, message: '太忙' });
  expect(toast).toHaveBeenLastCalledWith('7:太忙', expect.anything());
  expect(screen.getByText('7:太忙')).toBeTruthy();
  fireEvent.press(screen.getByText('刷新'));
  expect(lastParams()).toMatchObject({ current: 2 });
  await answer(page(16, 20, 20));
  expect(keys()).toHaveLength(20);
  expect(screen.queryByText('7:太忙')).toBeNull();
});

test('what has changed is loaded again without leaving the place', async () => {
  const { keys, list } = open();
  await answer(page(1, 15, 50));
  await scrollTo(600);
  await answer(page(16, 30, 50));
  act(() => list.current?.reload());
  expect(lastParams()).toMatchObject({ current: 1, size: 30 });
  await answer(page(0, 29, 51));
  expect(keys()).toEqual(Array.from({ length: 30 }, (_, i) => i));
  expect(toast).toHaveBeenCalledTimes(1);

  // A reload fails while a further page is loading.
  await scrollTo(2000);
  act(() => list.current?.reload());
  await answer({ success: false, code: 7, message: '太忙' });
  expect(keys()).toHaveLength(30);
  await scrollTo(2001);
  expect(lastParams()).toMatchObject({ current: 3, size: 15 });
});

test('new rows show at the top of a list whose header has grown since', async () => {
  const isHeld = () => Boolean(screen.UNSAFE_getByType(ScrollView).props.maintainVisibleContentPosition);
  mockHeaderHeight = 60;
  const { list, change } = open();
  await answer(page(1, 15, 40));
  mockHeaderHeight = 100;
  await act(async () => change({}));
  act(() => list.current?.reload());
  expect(isHeld()).toBe(false);
  await scrollTo(150);
  act(() => list.current?.reload());
  expect(isHeld()).toBe(true);
  mockHeaderHeight = 0;
});

test('a view stays with its row when a reload brings others above it', async () => {
  const { list } = open({ idKey: 'levelId' });
  const rows = (...records: string[]) => ({
    success: true,
    data: { total: 40, records: records.map((name) => ({ myCustomerNo: name, levelId: name.slice(0, 2) })) },
  });
  // Two of them have the same key.
  await answer(rows('K1', 'K2a', 'K2b', 'K3', 'K4'));
  expect(screen.getAllByText(/^K/)).toHaveLength(5);
  await scrollTo(150);
  const touched = screen.getByText(/^K3/);
  act(() => list.current?.reload());
  await answer(rows('K0', 'K1', 'K2a', 'K2b', 'K3', 'K4'));
  expect(touched.props.children).toMatch(/^K3/);
});

test('a page that was cut off by a reload in vain, behind another screen, comes once the list is in front', async () => {
  const { navigation, show } = playedScreen();
  const { keys, list } = open({}, ({ children }) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  ));
  await answer(page(1, 15, 50));
  await scrollTo(600);
  act(() => show(false));
  act(() => list.current?.reload());
  await answer({ success: false, code: 7, message: '太忙' });
  expect(mockCalls).toHaveLength(3);
  act(() => show(true));
  expect(mockCalls).toHaveLength(4);
  expect(lastParams()).toMatchObject({ current: 2, size: 15 });
  await answer(page(16, 30, 50));
  expect(keys()).toHaveLength(30);
});

test('a failed pull leaves the rows, but not under another query', async () => {
  const { keys, list, change } = open();
  await answer(page(1, 15, 50));
  await scrollTo(600);
  await answer(page(16, 30, 50));
  act(() => screen.UNSAFE_getByType(ScrollView).props.refreshControl.props.onRefresh());
  expect(lastParams()).toMatchObject({ current: 1, size: 15 });
  await answer({ success: false, code: 7, message: '太忙' });
  expect(keys()).toHaveLength(30);
  await scrollTo(2000);
  expect(lastParams()).toMatchObject({ current: 3 });
  await answer(page(30, 44, 50));
  expect(keys()).toHaveLength(44);

  await scrollTo(4000);
  change({ params: { levelId: 'B' } });
  act(() => list.current?.reload());
  await answer({ success: false, code: 7, message: '太忙' });
  expect(lastParams()).toMatchObject({ levelId: 'B', current: 1, size: 15 });
  expect(screen.getByText('7:太忙')).toBeTruthy();
});

test('an empty list can be loaded again', async () => {
  const { keys } = open({ showTotal: false });
  await answer(page(1, 0, 0));
  fireEvent.press(screen.getByText('重新加载'));
  await answer(page(1, 1, 1));
  expect(keys()).toEqual([1]);
  expect(toast).not.toHaveBeenCalled();
});

test('several rows are chosen one by one or all at once', async () => {
  const onConfirm = jest.fn();
  const { change } = open({ selectMode: 'multiple', onConfirm });
  await answer(page(1, 3, 3));
  const confirmed = () => {
    fireEvent.press(screen.getByText('确定'));
    return onConfirm.mock.lastCall?.[0].map((row: CustomerRecord) => row.myCustomerNo);
  };
  expect(confirmed()).toBeUndefined();
  fireEvent.press(screen.getByText('KY3 last'));
  fireEvent.press(screen.getByText('KY1'));
  expect(confirmed()).toEqual(['KY3', 'KY1']);
  fireEvent.press(screen.getByText('全选（3）'));
  fireEvent.press(screen.getByText('KY2 chosen'));
  expect(confirmed()).toEqual(['KY1', 'KY3']);

  change({ selectMode: 'single' });
  expect(screen.queryByText('全选（3）')).toBeNull();
  fireEvent.press(screen.getByText('KY1'));
  fireEvent.press(screen.getByText('KY2'));
  expect(confirmed()).toEqual(['KY2']);

  // Once another search has hidden the chosen row, it can't be confirmed unseen.
  onConfirm.mockClear();
  change({ selectMode: 'single', params: { fuzzySearch: '周' } });
  await answer(page(7, 8, 2));
  expect(confirmed()).toBeUndefined();
});

test('a changed row is drawn anew in its place', async () => {
  const { list } = open({ formatRes: (row) => Object.assign(row, { levelId: '·' }) });
  await answer(page(1, 3, 3));
  act(() => list.current?.update({ myCustomerNo: 'KY2', levelId: '!' }));
  act(() => list.current?.update({ myCustomerNo: 'KY9', levelId: '!' }));
  expect(screen.getAllByText(/^KY/).map((row) => row.props.children)).toEqual(['KY1·', 'KY2!', 'KY3· last']);
});

test('a row that lacks what it is drawn from costs only its own place, until it is whole', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { list } = open({
    formatRes: (row) => Object.assign(row, { levelId: (row.statusId as string).trim() }),
    renderItem: (row) => <Text>{(row.contactsBase as string).toUpperCase()}</Text>,
  });
  const records = [
    { myCustomerNo: 'KY1', statusId: '1', contactsBase: 'a' },
    null,
    { myCustomerNo: 'KY2', statusId: null, contactsBase: null },
    { myCustomerNo: 'KY3', statusId: '3', contactsBase: 'c' },
  ];
  await answer({ success: true, data: { total: 4, records } });
  const texts = () => screen.getAllByText(/^[A-Z此]/).map((row) => row.props.children);
  expect(texts()).toEqual(['A', '此处内容暂时无法显示', 'C']);
  act(() => list.current?.update({ myCustomerNo: 'KY2', contactsBase: 'b' }));
  expect(texts()).toEqual(['A', 'B', 'C']);
});
