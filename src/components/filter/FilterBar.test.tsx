/*
 * Follows choices in the filter bar from the tap through `formatFilter` to `changeValue` and to
 * the record kept in `filterInfo`, which is keyed by employee and list type. The bar, the hooks
 * and the store are the real ones; only the network is silent. A small made-up definition brings a
 * starting value, filters kept in different parts of the record, and a kind of list with its own
 * filters. Before each test the clock is set, the records of both employees are emptied and EP1
 * signs in, so no choice carries over.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { LoginInfo } from '@/api/record/app/signIn';
import { type SavedFilter, setInfo } from '@/store/section/filterInfo';
import { login } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { useFilterValues } from './bar/useFilterValues';
import { among, one, several } from './definitionParts';
import { FilterBar } from './FilterBar';
import type { BarValues, FilterDefinition, OptionId } from './FilterDefinition';
import { joined } from './filterQuery';
import { useListFilter } from './useListFilter';

// Requests stay pending for good, so no answer can change the state in the middle of a test.
jest.mock('axios', () => ({
  ...jest.requireActual('axios'),
  __esModule: true,
  default: { create: () => ({ request: () => new Promise(() => {}) }) },
}));

interface RoomValues extends BarValues {
  fuzzySearch?: string;
  floor?: OptionId[];
  facing?: OptionId[];
  sold?: OptionId[];
  tags?: OptionId[];
}

/**
 * `floor` starts with 1, and `init.formatValue` is the query that belongs to it. `sold` is listed
 * in `useValueKeys` and `tags` is not, which decides in which part of the saved record each one
 * lands.
 */
const filters: FilterDefinition<'publicEmployeeList', RoomValues> = {
  filter: [
    { label: '楼层', key: 'floor', multiple: true, ...among([1, '低层'], [2, '高层']) },
    { label: '朝向', key: 'facing', ...among(['S', '朝南'], ['N', '朝北']) },
    {
      label: '更多',
      key: 'more',
      useValueKeys: ['sold'],
      children: [one('状态', 'sold', among([1, '已售'])), several('标签', 'tags', among(['new', '新上']))],
    },
  ],
  filterTypes: [
    { id: 'none', name: '全部' },
    { id: 'rent', name: '出租', filter: [{ label: '租期', key: 'tags', ...among(['year', '一年']) }] },
  ],
  translate: { floor1: '低层', floor2: '高层', new: '新上' },
  init: { formatValue: { jobLevel: '1' }, initValue: { floor: [1] }, originValue: { floor: [1] } },
  // Turns ids into query text, for example floor `[1]` into jobLevel `'1'`. That is worked out
  // before the `push`, so `spoiled` can turn up in a later query or record only if these arrays
  // are shared with the bar or the store. `sold` has no field here and shows only in what is
  // saved.
  formatFilter(values) {
    const jobLevel = joined(values.floor);
    // What a definition does to its values must not reach the bar or the store.
    values.floor?.push('spoiled');
    return {
      jobLevel,
      userStatus: joined(values.facing),
      deptId: joined(values.tags),
      fuzzySearch: values.fuzzySearch,
    };
  },
};

const changeValue = jest.fn();
function Rooms() {
  // The type becomes part of the store key, here `EP1_rooms`, which `saved` reads and `beforeEach`
  // empties.
  const { bar } = useListFilter(filters, { type: 'rooms', hiddenCity: true });
  return <FilterBar {...bar} changeValue={changeValue} searchKey="fuzzySearch" showValue hiddenTop />;
}

const metrics = { frame: { x: 0, y: 0, width: 400, height: 900 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
const open = () =>
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <Rooms />
      </SafeAreaProvider>
    </Provider>,
  );
/**
 * Takes the last match because the name of a chosen option also stands on the bar, ahead of the
 * open panel.
 */
const tap = (name: string) => fireEvent.press(screen.getAllByText(name).at(-1) ?? screen.getByText(name));
const saved = (employeeId = 'EP1') => store.getState().filterInfo[`${employeeId}_rooms`];
const signIn = (employeeId: string) => {
  const userInfo = { employeeId, name: '林晓雯', departmentId: 'DP1', companyId: 'AC1' };
  act(() => void store.dispatch(login({ token: 't', userInfo } satisfies LoginInfo)));
};

beforeEach(() => {
  // Months count from 0, so 2 is March, as the `date` of the saved record shows. Records hold for
  // one day only, hence the fixed clock.
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 12) });
  changeValue.mockClear();
  // The store lives as long as the whole file, so records of an earlier test would otherwise be
  // taken as today's choice.
  store.dispatch(setInfo({ EP1_rooms: undefined, EP2_rooms: undefined }));
  signIn('EP1');
});

test('hands over and keeps what is chosen, from the first change on', () => {
  open();
  expect(changeValue).not.toHaveBeenCalled();
  expect(saved()).toBeUndefined();

  tap('朝向');
  tap('朝北');
  // Until 确定 is pressed, the choice is only a draft in the panel.
  expect(changeValue).not.toHaveBeenCalled();
  tap('确定');
  // The query is whole, not just the change: the starting floor goes along although only the
  // direction was touched.
  expect(changeValue.mock.calls).toEqual([[{ jobLevel: '1', userStatus: 'N' }]]);
  expect(saved()).toEqual({
    date: '2026-03-10',
    originValue: { floor: [1], facing: ['N'] },
    initValue: { floor: [1], facing: ['N'] },
    initOtherValue: null,
    formatValue: { jobLevel: '1', userStatus: 'N' },
  });

  // The bar now shows 朝北 in place of 朝向, so this tap opens the panel again, and 不限 then takes the
  // choice back.
  tap('朝北');
  tap('不限');
  tap('确定');
  expect(changeValue).toHaveBeenLastCalledWith({ jobLevel: '1' });
  expect(screen.getByText('朝向')).toBeTruthy();
});

test('starts from what the same employee chose today, without handing it over again', () => {
  const { unmount } = open();
  tap('朝向');
  tap('朝南');
  tap('确定');
  unmount();
  // Forgets the call made by the first choice, so the check below sees only what the reopened bar
  // does by itself.
  changeValue.mockClear();

  const again = open();
  expect(screen.getByText('朝南')).toBeTruthy();
  expect(changeValue).not.toHaveBeenCalled();
  again.unmount();

  // Another employee has another key in the store, so the choice of EP1 isn't found.
  signIn('EP2');
  const other = open();
  expect(screen.queryByText('朝南')).toBeNull();
  other.unmount();

  signIn('EP1');
  // The record of EP1 is still in the store, but its `date` is now yesterday's and the bar starts
  // afresh.
  jest.setSystemTime(new Date(2026, 2, 11));
  open();
  expect(screen.queryByText('朝南')).toBeNull();
});

test('what counts from today is asked anew when the app is come back to on another day', () => {
  // The recorded calls hold the listeners for the app's state, which `comeBack` then calls by
  // hand.
  const listen = jest.spyOn(AppState, 'addEventListener');
  // Only floor 2 makes the query depend on the day: it sends the day of the month as
  // `fuzzySearch`, while floor 1 gives the same query on any day.
  const formatFilter = ({ floor }: RoomValues) => ({
    jobLevel: joined(floor),
    fuzzySearch: floor?.includes(2) ? String(new Date().getDate()) : undefined,
  });
  const { result } = renderHook(
    () => {
      // The definition and `base` are new objects on each render, yet `params` has to stay the
      // same object as long as the query is unchanged.
      const { params, bar } = useListFilter({ ...filters, formatFilter }, { hiddenCity: true, base: { sort: 'name' } });
      return { params, change: useFilterValues(bar).change };
    },
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  const comeBack = (day: number) =>
    act(() => {
      // The day changes between `background` and `active`, as it does when the app is left
      // overnight.
      for (const [, tell] of listen.mock.calls) tell('background');
      jest.setSystemTime(new Date(2026, 2, day));
      for (const [, tell] of listen.mock.calls) tell('active');
    });
  const first = result.current.params;
  comeBack(11);
  // `toBe` compares identity: an equal but new object would fail here, even though the query is
  // the same.
  expect(result.current.params).toBe(first);
  act(() => result.current.change({ floor: [2] }));
  comeBack(12);
  // Floor 2 was chosen on day 11; a query kept from that moment would still say `'11'`.
  expect(result.current.params).toEqual({ sort: 'name', jobLevel: '2', fuzzySearch: '12' });
});

// Each case is laid over a record that works, so a single spoiled part has to be enough to have
// the record refused.
test.each<[string, object]>([
  ['a filter that kept one id', { initValue: { facing: 'N' } }],
  ['a filter that has become a range of days', { initOtherValue: { tags: { from: 1 } } }],
  ['a value of the bar itself', { initValue: { date: '2026-03-01' } }],
  ['no record at all', { initValue: 7 }],
  ['lists in the place of records', { formatValue: ['jobLevel'] }],
])('what an older app has saved doesn’t break the list: %s', (_, saved) => {
  // Carries the day of the test's clock, so its age can't be why a record is refused.
  const usable = { date: '2026-03-10', formatValue: { userStatus: 'N' }, originValue: {}, initOtherValue: null };
  // A null and a plain text are allowed among the values; the first half of the test shows that
  // such a record is used.
  const initValue = { facing: ['N'], codes: null, fuzzySearch: '湖东' };
  store.dispatch(setInfo({ EP1_rooms: { ...usable, initValue } }));
  const { unmount } = open();
  expect(screen.getByText('朝北')).toBeTruthy();
  unmount();

  store.dispatch(setInfo({ EP1_rooms: { ...usable, initValue, ...saved } as SavedFilter }));
  open();
  expect(screen.queryByText('朝北')).toBeNull();
  // The starting value is back: 低层 stands once on the bar and once as a chip.
  expect(screen.getAllByText('低层')).toHaveLength(2);
});

test('further filters: those that count as the bar’s own are kept with them', () => {
  open();
  tap('更多');
  tap('已售');
  tap('新上');
  tap('确定');
  // `sold` lands beside the bar's own `floor` because of `useValueKeys`, while `tags` goes to
  // `initOtherValue`.
  expect(saved()).toMatchObject({ initValue: { floor: [1], sold: [1] }, initOtherValue: { tags: ['new'] } });

  // The panel opens with both choices, and clearing it removes both.
  tap('更多');
  tap('清空');
  tap('确定');
  // Clearing a panel removes only the filters in it; `floor` belongs to another one and stays.
  expect(saved()).toMatchObject({ initValue: { floor: [1] }, initOtherValue: null });
});

test('chips take back one choice or all, the text of the search box too', () => {
  open();
  tap('更多');
  tap('新上');
  tap('确定');
  fireEvent.changeText(screen.getByPlaceholderText('请输入搜索内容'), '湖东');
  // Still only the call for 新上: typed text is held back for 300 ms before it is handed over.
  expect(changeValue).toHaveBeenCalledTimes(1);
  act(() => void jest.advanceTimersByTime(300));
  expect(changeValue).toHaveBeenLastCalledWith({ jobLevel: '1', deptId: 'new', fuzzySearch: '湖东' });

  // The last chip is that of 新上, so `deptId` goes and the text stays.
  fireEvent.press(screen.getAllByLabelText('移除').at(-1) as never);
  expect(changeValue).toHaveBeenLastCalledWith({ jobLevel: '1', fuzzySearch: '湖东' });
  tap('清空');
  // Clearing all also drops the starting floor, so the query is empty and not the one the bar
  // began with.
  expect(changeValue).toHaveBeenLastCalledWith({});
  expect(screen.getByPlaceholderText('请输入搜索内容').props.value).toBe('');
  expect(screen.queryByText('清空')).toBeNull();
});

test('typing closes the open panel, and one that is opened before the text is told stays', () => {
  open();
  tap('朝向');
  fireEvent.changeText(screen.getByPlaceholderText('请输入搜索内容'), '湖东');
  expect(screen.queryByText('朝北')).toBeNull();
  tap('朝向');
  tap('朝北');
  // The text is handed over while the reopened panel holds a choice not yet confirmed; neither the
  // panel nor that choice may get lost.
  act(() => void jest.advanceTimersByTime(300));
  tap('确定');
  expect(changeValue).toHaveBeenLastCalledWith({ jobLevel: '1', userStatus: 'N', fuzzySearch: '湖东' });
});

test('a kind of list holds at once and brings its own filters', () => {
  open();
  tap('全部');
  tap('出租');
  // No 确定 was pressed: a kind of list is handed over as soon as it is tapped.
  expect(changeValue).toHaveBeenCalledTimes(1);
  expect(screen.getByText('租期')).toBeTruthy();
  expect(screen.queryByText('楼层')).toBeNull();
});

test('one panel at a time: a second tap closes it, another filter takes its place', () => {
  open();
  tap('朝向');
  expect(screen.getByText('朝北')).toBeTruthy();
  // Needs the first match, the one on the bar; `tap` would take the last, which is the chip.
  fireEvent.press(screen.getAllByText('低层')[0] as never);
  expect(screen.queryByText('朝北')).toBeNull();
  expect(screen.getByText('高层')).toBeTruthy();
  fireEvent.press(screen.getAllByText('低层')[0] as never);
  expect(screen.queryByText('高层')).toBeNull();
});
