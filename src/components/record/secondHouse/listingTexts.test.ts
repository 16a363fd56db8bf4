/*
 * Checks the texts made from a listing, with the clock held still so that the years of ownership
 * don't depend on the day of the run.
 */
import { allRoomsText, factsOf, tagsOf } from './listingTexts';

// Months count from 0, so this is 15 March 2025: a purchase on 2023-03-15 is exactly two years
// old, one on 2023-04-15 a month short.
beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 2, 15, 10) }));
afterAll(() => jest.useRealTimers());

test.each([
  [{ buyTime: '2023-04-15 00:00:00' }, ['未满2年']],
  [{ buyTime: '2023-03-15 00:00:00' }, ['已满2年']],
  [{ buyTime: '2020-03-15 00:00:00', decorateTypeName: '精装' }, ['精装', '已满5年']],
  [{ buyTime: '2020-03-15 00:00:00', buyTimeKvName: '满两年' }, ['满两年']],
  [{}, []],
])('tags of %j', (info, tags) => expect(tagsOf(info)).toEqual(tags));

test.each([
  [{ floorDescribe: '中楼层', floorTotal: 18, houseArea: 98, roomlayout: '3-2-1' }, '中楼层(共18层) | 98㎡ | 3室2厅'],
  [{ floorTotal: 18, decorateTypeName: '精装' }, '共18层 | 精装'],
  [{ floorDescribe: '中楼层' }, '中楼层'],
  [{}, '—'],
])('facts of %j', (info, line) => expect(factsOf(info)).toBe(line));

test.each([
  ['3-2-1', '3室2厅1卫'],
  [undefined, undefined],
])('all rooms of %s', (roomlayout, text) => expect(allRoomsText({ roomlayout })).toBe(text));
