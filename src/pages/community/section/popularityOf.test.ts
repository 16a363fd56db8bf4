/*
 * Checks the text and the codes that popularityOf returns for each type of rank and for none.
 */
import { popularityOf } from './popularityOf';

/**
 * It has no areaCodeName, which is why the area case below expects 未知 as the name.
 */
const community = {
  cityCode: '320500',
  areaCode: '320571',
  businessCode: '32057101',
  cityCodeName: '苏州市',
  businessCodeName: '湖东',
};

test.each([
  ['business', '湖东人气榜单第3名', '320500|320571|32057101'],
  ['area', '未知人气榜单第3名', '320500|320571'],
  ['city', '苏州市人气榜单第3名', '320500'],
] as const)('on the list of a %s', (maxType, text, codes) =>
  expect(popularityOf(community, { maxRanKing: 3, maxType })).toEqual({ text, codes }),
);

test('on no list', () => expect(popularityOf(community, {})).toEqual({ text: '苏州市人气榜单', codes: '320500' }));
