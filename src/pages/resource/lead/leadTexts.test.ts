/*
 * Pins down the exact texts that cards show for a lead's house, commission, mark and calls,
 * including what is left out when fields are missing.
 */
import type { LeadHouse } from '@/api/record/resource/lead';
import { callTimes, commissionText, leadHouseLine, leadHouseRooms, markName } from './leadTexts';

// The third column defaults to the second, for houses where both functions agree. 89 and 120㎡ at
// 15,000 give 133.5 and 180万; equal ends, as with 100 and '100.0', collapse into one. A single
// `houseArea` yields no total price, and a district without its business area is dropped.
test.each<[house: Parameters<typeof leadHouseLine>[0], line: string, rooms?: string]>([
  [{ houseAreaMin: 89, houseAreaMax: 120, averagePrice: 15_000 }, '89-120㎡ | 133.5-180万'],
  [
    { houseAreaMin: 100, houseAreaMax: '100.0', averagePrice: 20_000, salePriceSum: 210 },
    '100㎡ | 200万 | 210万',
    '100㎡ | 200万',
  ],
  [{ houseAreaMin: 85.5, houseAreaMax: 85.5, averagePrice: '12345' }, '85.5㎡ | 105.55万'],
  [{ areaCodeName: '工业园区', houseArea: 89, roomlayout: '3-2-1' }, '89㎡', '89㎡ | 3室2厅'],
  [
    { areaCodeName: '工业园区', businessCodeName: '湖东', roomlayoutRoom: '2|3' },
    '工业园区-湖东',
    '工业园区-湖东 | 2/3室',
  ],
  [{}, '—'],
])('%j reads %s', (house, line, rooms = line) => {
  expect(leadHouseLine(house)).toBe(line);
  expect(leadHouseRooms(house)).toBe(rooms);
});

// A missing house falls back to the parameter's default and gives an empty text.
test.each<[house: LeadHouse | undefined, text: string]>([
  [{ commissionMin: 1, commissionMax: '2.5' }, '1-2.5万'],
  [{ commissionMin: 1 }, '1万'],
  [{ commissionMax: 3 }, '3万'],
  [undefined, ''],
])('the commission %j reads "%s"', (house, text) => expect(commissionText(house)).toBe(text));

// 0 and '' both mean that nobody was in touch, while 12 is a number without a mark.
test('marks have names', () =>
  expect(['1', 10, 0, '', 12].map(markName)).toEqual(['A级', '无效', '未联系', '未联系', '未知']));

// The end loses its date. Without an end the dashes stay, and a duration of 0 leaves just the
// start.
test.each([
  [
    { startTime: '2027-01-05 10:00:00', endTime: '2027-01-05 10:00:35', callTime: 35 },
    '2027-01-05 10:00:00--10:00:35 35秒',
  ],
  [{ startTime: '2027-01-05 10:00:00', callTime: '35' }, '2027-01-05 10:00:00-- 35秒'],
  [{ startTime: '2027-01-05 10:00:00', endTime: '2027-01-05 10:00:35', callTime: 0 }, '2027-01-05 10:00:00'],
  [{}, ''],
])('the call %j was at "%s"', (call, text) => expect(callTimes(call)).toBe(text));
