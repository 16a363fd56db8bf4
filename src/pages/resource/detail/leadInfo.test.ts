import type { CornucopiaItem } from '@/api/record/resource/lead';
import { conversionsOf, leadInfo } from './leadInfo';

const names = { KY1: { name: '沈女士' } };
const infoOf = (item: Partial<CornucopiaItem>, viewer = {}, made?: string) =>
  leadInfo({ id: 'E1', type: 4, ...item }, '4-0', names, viewer, made);

test('the record of a lead holds before the pool, but for what it has become', () => {
  const detail = { id: 7, phone: '138', relevanceId: 'KY9', companyId: 'SZ_000', extend: '{"phoneInfo":{"bra' };
  expect(
    infoOf({ phone: '139', houseName: '湖滨苑', relevanceId: 'KY1|KY2', detail }, { isPlatform: true }),
  ).toMatchObject({
    id: '7|4-0',
    phone: '138',
    houseName: '湖滨苑',
    companyName: '平台',
    extendObj: {},
    relations: [
      { number: 'KY1', info: { name: '沈女士' } },
      { number: 'KY2', info: {} },
    ],
  });
  expect(infoOf({ detail }).relations).toEqual([]);
  expect(infoOf({ poolNo: 'P1' })).toMatchObject({ id: 'P1|4-0', companyName: undefined });
});

test('a single agent sees of a shared lead what became of it by own doing', () => {
  const shared = { shareFlag: 1, changeTotalNum: 3, changeRemainingNum: 1, relevanceId: 'KY2' };
  expect(infoOf(shared, { isSolo: true })).toMatchObject({ transferCount: 2, relations: [] });
  const own = infoOf({ ...shared, personalRelevanceId: ['KY1', 'KY3'] }, { isSolo: true });
  expect(own.relations.map(({ number }) => number)).toEqual(['KY1']);
  expect(infoOf(shared).relations).toHaveLength(1);
});

test.each<[type: string, item: Partial<CornucopiaItem>, offered: string[], alone: string[]]>([
  ['website', {}, ['customer', 'house'], ['customer']],
  ['sale', {}, ['house'], []],
  ['buy', {}, ['customer'], ['customer']],
  ['sale', { detail: { secondHouseNo: 'SH1' } }, [], []],
  ['resource', { detail: { trueFlag: '0' } }, [], []],
  ['resource', { detail: { trueFlag: '1' } }, ['customer', 'house'], ['customer']],
  ['call', { detail: { houseNo: 'SH1' } }, [], []],
  ['called', { detail: { houseNo: 'SH1' } }, ['customer', 'house'], ['customer']],
  ['called', { shareFlag: 1, changeRemainingNum: 0 }, ['customer', 'house'], []],
])('a lead of the kind %s with %j can become %j', (type, item, offered, alone) => {
  expect(conversionsOf(infoOf(item), type)).toEqual(offered);
  expect(conversionsOf(infoOf(item, { isSolo: true }), type, true)).toEqual(alone);
  expect(conversionsOf(infoOf(item, {}, 'KY1'), type)).toEqual([]);
});
