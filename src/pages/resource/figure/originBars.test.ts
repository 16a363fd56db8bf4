/*
 * Runs originBars on small sets of counts and checks the axis, the order of the first four bars
 * and the height of the first one.
 */
import type { OriginCounts } from '@/api/record/resource/leadQuery';
import { originBars } from './originBars';

// A highest count of 50 keeps the axis at 50, while 51 moves it to 100. The tie at 50 puts douyin
// before baidu, although baidu comes first in the input.
test.each<[counts: OriginCounts, top: number, first: string[]]>([
  [{}, 100, ['pc', 'mobile', 'douyin', 'baidu']],
  [{ other: 37 }, 50, ['other', 'pc', 'mobile', 'douyin']],
  [{ baidu: 50, douyin: 50, wechat: 3 }, 50, ['douyin', 'baidu', 'wechat', 'pc']],
  [{ alipay: 51 }, 100, ['alipay', 'pc', 'mobile', 'douyin']],
])('%j is drawn up to %s', (counts, top, first) => {
  const { axis, bars } = originBars(counts);
  expect(axis).toEqual([5, 4, 3, 2, 1, 0].map((tick) => (top / 5) * tick));
  expect(bars.map(({ origin }) => origin).slice(0, 4)).toEqual(first);
  // For 37 of 50 this is 0.74; without counts it is 0.
  expect(bars[0]?.share).toBe((bars[0]?.count ?? 0) / top);
});
