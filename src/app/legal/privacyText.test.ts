/*
 * Checks that lists in the privacy text are numbered from 1 without a gap, both in full and with
 * the items left out for `pushToAndroid`.
 */
import { privacyText } from './privacyText';

const bodyAfter = (heading: string, pushToAndroid: boolean) => {
  const blocks = privacyText(pushToAndroid);
  const at = blocks.findLastIndex((block) => 'title' in block && block.title === heading);
  const body = blocks[at + 1];
  return body && 'text' in body ? body.text : '';
};
/**
 * The flag `m` lets `^` match at each line, so "1、a\n2、b" gives [1, 2].
 */
const numbersIn = (text: string) => [...text.matchAll(/^(\d+)、/gm)].map(([, number]) => Number(number));

test.each([
  ['二、我们会申请哪些设备权限', 7, 5, '通知'],
  ['五、您如何管理您的个人信息', 7, 6, '响应'],
  ['《与合作方共享个人信息清单》', 4, 3, '消息通知'],
])('%s: items are left out for the Android stores, and counted on without a gap', (heading, all, fewer, last) => {
  for (const [pushToAndroid, count] of [
    [false, all],
    [true, fewer],
  ] as const) {
    const text = bodyAfter(heading, pushToAndroid);
    expect(numbersIn(text)).toEqual(Array.from({ length: count }, (_, i) => i + 1));
    expect(text).toContain(`${count}、${last}`);
  }
});
