import type { NoticeBody } from '@/api/record/app/notice';
import { noticeRoute } from '@/components/record/noticeRoute';
import { noticeGroups } from './noticeGroups';
import { noticeText } from './noticeTexts';

test.each<[type: number, body: NoticeBody, text: string, desc?: string]>([
  [1, {}, '—', ''],
  [2, {}, '尾号【—】，意向地址【—】'],
  [4, {}, '您的Tesmora币余额已低于【】；推广已暂停。'],
  [
    7,
    { text1: '陈浩', text2: 10, text3: 20, type: '1' },
    '您公司的员工【陈浩】已触发高危通知：在【10分钟】内，查看号码次数【大于20次】',
  ],
  [
    7,
    { text1: '陈浩', text2: 10, text3: 20 },
    '您公司的员工【陈浩】已触发高危通知：在【10分钟】内，修改客户状态次数【大于20次】',
  ],
  [8, { text1: '1' }, '说明'],
])('a notice of type %s says', (type, body, text, desc = '说明') => {
  expect(noticeText(type, desc, body)).toBe(text);
});

test.each<[type: number, body: NoticeBody, path: string | undefined]>([
  [1, {}, undefined],
  [3, { myCustomerNo: 'KY1' }, 'CustomerDetail'],
  [9, {}, 'Marketing'],
  [11, { poolNo: 'P1' }, undefined],
  [13, { remindNo: 'R1' }, undefined],
])('a notice of type %s with %j opens %s', (type, body, path) => {
  expect(noticeRoute(type, body)?.path).toBe(path);
});

test('after "全部" the fullest groups of notices come first, the others in their order', () => {
  const groups = noticeGroups({ 2: 1, 3: 120, 12: 3, 333: null });
  expect(groups.slice(0, 5).map(({ label, count }) => `${label} ${count}`)).toEqual([
    '全部 0',
    '来电通知 121',
    '系统通知 3',
    '协同信息 0',
    '公司信息 0',
  ]);
});
