/*
 * Checks which entries of the two menu rows each kind of user gets, and in which order. Each case
 * changes a few properties of the same agent and compares the labels of both rows as one text.
 */
import { menuConfig, platformCompanyId } from '@/api/appConfig';
import { entriesFor, iconEntries, pictureEntries, type QuickEntry } from './quickEntries';

/**
 * An employee with every right, whose company differs from the partner's, so footprints stay
 * hidden unless a case changes `cId`.
 */
const agent = { cId: 'AC1', partnerCompanyId: 'AC2', isApproval: false, isAllowed: () => true };

test.each([
  ['an agent', {}, '房源 客户 聚宝盆 带看单 报表 | Tesmora学堂 智慧AI 抖音推广'],
  [
    'the platform’s staff',
    { cId: platformCompanyId },
    '房源 客户 聚宝盆 带看单 报表 | Tesmora学堂 智慧AI 足迹 话术检查 抖音推广',
  ],
  ['staff of the partner', { cId: 'AC2' }, '房源 客户 聚宝盆 带看单 报表 | Tesmora学堂 智慧AI 足迹 抖音推广'],
  ['a single agent', { isSolo: true }, '房源 客户 聚宝盆 报表 | Tesmora学堂 智慧AI'],
  [
    'without the right to reports',
    { isAllowed: (menuId: string) => menuId !== menuConfig.report },
    '房源 客户 聚宝盆 带看单 | Tesmora学堂 智慧AI 抖音推广',
  ],
  ['without any right', { isAllowed: () => false }, '房源 客户 | Tesmora学堂 智慧AI'],
  ['a store’s reviewer sees only what opens', { isApproval: true }, '房源 客户 聚宝盆 带看单 报表 | 智慧AI 抖音推广'],
])('%s', (_case, viewer, labels) => {
  const rows = [pictureEntries, iconEntries].map((row) => entriesFor<QuickEntry>(row, { ...agent, ...viewer }));
  expect(rows.map((row) => row.map(({ label }) => label).join(' ')).join(' | ')).toBe(labels);
});
