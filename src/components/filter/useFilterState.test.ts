/*
 * Checks which filter a list opens with by calling `filterState` directly, with no component
 * around it. The clock stands still on 10 March 2026, and each case lays its own slices of state
 * over those of the real store. A case names just the options and results that matter to it.
 */
import type { SavedFilter } from '@/store/section/filterInfo';
import type { State } from '@/store/section/sections';
import { store } from '@/store/store';
import { type FilterStart, filterState } from './useFilterState';

// Months count from 0, so 2 is March. Noon is local time, as is the date that `dayjs()` formats.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 12) }));
afterAll(() => jest.useRealTimers());

/**
 * The area is there to be dropped: `codes` of "310100|310104" must come out as the city alone,
 * "320500" in the first case.
 */
const saved: SavedFilter = {
  date: '2026-03-10',
  formatValue: { status: 'open', cityCode: '310100', areaCode: '310104' },
  originValue: { status: [1], codes: '310100|310104', tags: [2] },
  initValue: { status: [1], codes: '310100|310104' },
  initOtherValue: { tags: [2] },
};
const init = { formatValue: { status: 'new' }, originValue: { status: [0] }, initValue: { status: [0] } };
/**
 * Replaces `formatValue` as a whole, but keeps the other two parts of `init`.
 */
const inWuxi = { ...init, formatValue: { status: 'new', cityCode: '320200' } };

test.each<[string, Partial<State>, FilterStart<object, object>, object]>([
  [
    'what was chosen today, in the user’s city',
    { filterInfo: { EP1_rooms: saved } },
    { init },
    {
      formatValue: { status: 'open', cityCode: '320500' },
      originValue: { status: [1], codes: '320500', tags: [2] },
      initValue: { status: [1], codes: '320500' },
      initOtherValue: { tags: [2] },
    },
  ],
  [
    'nothing of yesterday’s',
    {
      filterInfo: { EP1_rooms: { ...saved, date: '2026-03-09' } },
      tempCity: { cityCode: '310100', date: '2026-03-09' },
    },
    { init },
    { formatValue: { status: 'new', cityCode: '320500' }, initValue: { status: [0], codes: '320500' } },
  ],
  [
    'the city chosen today in any list',
    { tempCity: { cityCode: '310100', date: '2026-03-10' } },
    {},
    { formatValue: { cityCode: '310100' }, initValue: { codes: '310100' }, initOtherValue: null },
  ],
  [
    'imposed conditions and their city',
    { filterInfo: { EP1_rooms: saved }, tempCity: { cityCode: '310100', date: '2026-03-10' } },
    { init: inWuxi, impose: true },
    { formatValue: { status: 'new', cityCode: '320200' }, initValue: { status: [0], codes: '320200' } },
  ],
  [
    'what was chosen today where nothing is there to impose',
    { filterInfo: { EP1_rooms: saved } },
    { impose: true },
    { formatValue: { status: 'open', cityCode: '320500' } },
  ],
  [
    'no city at all',
    { filterInfo: { EP1_rooms: saved } },
    { hiddenCity: true },
    { formatValue: { status: 'open' }, originValue: { status: [1], tags: [2] }, initValue: { status: [1] } },
  ],
])('starts with %s', (_, state, options, expected) => {
  // The id and the type "rooms" make up the key `EP1_rooms`, under which the cases save their
  // filter.
  const loginInfo = { token: '', userInfo: { employeeId: 'EP1', name: '', departmentId: '', companyId: '' } };
  const start = filterState({ ...store.getState(), loginInfo, ...state }, 'rooms', options);
  // Parts that `expected` leaves out are compared with themselves and pass. A part it names must
  // match in full, so a leftover `areaCode` fails.
  expect(start).toEqual({ ...start, ...expected });
});
