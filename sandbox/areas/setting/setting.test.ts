/*
 * Runs the operations of the settings area as users of different companies would call them, and
 * checks what later reads give back. Most tests read, change and read again, since the rules at
 * stake show only in the second answer. The firm is made once for the whole file, so changes by
 * one test can be met by the next.
 */
import { kvTypes } from '@/api/record/setting/kvDict';
import { phoneTaskStates } from '@/api/record/setting/phoneTask';
import { commonSeo } from '@/api/record/setting/seo';
import { testFirm } from '../../testFirm';
import { suzhou } from '../organization/companies';

const { own, neighbour, platform } = testFirm();

/**
 * Large enough for one page, and sorted by rank, since the order of storage doesn't follow it.
 */
const manual = { size: 999, orders: [{ asc: true, column: '`rank`' }] };

test('a site keeps what isn’t sent, has a twin for phones, and takes over pages of its company', async () => {
  const [site] = (await own('applicationList', { application: 'pc', companyId: suzhou, fuzzySearch: 'www' })).records;
  const id = site?.id ?? '';
  // A function, so that each call asks anew after the updates.
  const detail = () => own('applicationDetail', { id, mobileFlag: true });
  const { alias1, mobileComApplicationBean } = await detail();
  await own('applicationUpdate', { id, urlRule: 'city' });
  // The twin is a website of its own and is changed by its own id, not through the main one.
  await own('applicationUpdate', { id: mobileComApplicationBean?.id ?? '', logo: 'm.webp' });
  // aboutContext is left out here, so the text with 八家门店 that the site had before must survive.
  await own('syncCompanyFooterInfo', { id, syncType: 'contactContext|eventsContext' });
  expect(await detail()).toMatchObject({
    alias1,
    urlRule: 'city',
    aboutContext: expect.stringContaining('八家门店'),
    eventsContext: expect.stringContaining('湖东'),
    mobileComApplicationBean: { logo: 'm.webp' },
  });
  // A site of another company is refused as if it didn't exist.
  await expect(neighbour('applicationDetail', { id })).rejects.toThrow('不存在');
});

test('a lent domain is offered once', async () => {
  // Lists the platform's domains that the company doesn't hold yet.
  const free = async () =>
    (
      await platform('applicationList', {
        application: 'pc',
        companyId: 'SZ_000',
        isDomainExists: true,
        excludeCompanyId: suzhou,
      })
    ).records.map(({ domain }) => domain);
  // The company already has suzhou.tesmora.example on loan, which leaves wuxi.tesmora.example.
  const [domain = ''] = await free();
  const lent = { application: 'pc', companyId: suzhou, domain, shareDomain: 1 } as const;
  await platform('distributeDomain', { batchList: [{ ...lent, baiduAccount: '[{"account":"平台推广","limit":3}]' }] });
  expect(await free()).not.toContain(domain);
});

test('categories tell whether others stand below them', async () => {
  // There are 32 top categories of articles, so the second page of 30 holds two, and the last has
  // nothing below it.
  const top = await platform('fetchKvList', { kvType: kvTypes.article, current: 2, size: 30 });
  expect(top.total).toBeGreaterThan(30);
  const [last] = top.records.slice(-1);
  expect(last?.isChildren).toBe(false);
  await platform('addKv', { name: '新分类', kvType: kvTypes.article, pid: last?.id });
  const [child] = await platform('fetchKvChildren', { pid: last?.id ?? '' });
  expect(child).toMatchObject({ name: '新分类', isChildren: false });
  // Asked again because isChildren is worked out per request; the earlier answer keeps its false.
  const again = await platform('fetchKvList', { kvType: kvTypes.article, current: 2, size: 30 });
  expect(again.records.at(-1)?.isChildren).toBe(true);
});

test('questions are copied once to a place, and stay in the order given', async () => {
  const library = async () => (await own('quickQuestionList', { type: 0, excludeType: 4, size: 99 })).records;
  const [first, second] = await library();
  if (!first || !second) throw new Error('no questions');
  // One after the other, since each copy takes the next rank: the first question gets 1, the
  // second 2. Place 4 starts without copies, as 4 % 4 is 0.
  for (const { id, content } of [first, second]) await own('addQuickQuestion', { content, parentId: id, type: 4 });
  expect((await library()).map(({ id }) => id)).not.toContain(first.id);
  const placed = async () => (await own('quickQuestionList', { type: 4, ...manual })).records;
  // Reversed and numbered from 1, so the second question must come first afterwards.
  const list = (await placed()).toReversed().map(({ id }, i) => ({ id, rank: i + 1 }));
  await own('sortQuickQuestion', { list });
  expect((await placed()).map(({ content }) => content)).toEqual([second.content, first.content]);
});

test('texts for search engines: shared ones until a site has its own', async () => {
  const page = { application: 'mobile', companyId: suzhou, domain: 'm.example', type: 'cityIndex' } as const;
  // business is sent along but isn't among the fields compared, so the entry added without it is
  // still found.
  const detail = () => own('seoDetail', { ...page, business: 1 });
  expect((await detail()).domain).toBe(commonSeo);
  await own('addSeo', { ...page, content: '{"title":"苏州"}' });
  const { id = '', domain } = await detail();
  expect(domain).toBe(page.domain);
  await own('editSeo', { id, ...page, content: '{"title":"园区"}' });
  expect((await detail()).content).toContain('园区');
});

test('a failed check of numbers runs again, and then tells them by kind', async () => {
  // The fake clock also moves Date.now, by which a task's end is judged.
  jest.useFakeTimers();
  const tasks = async () => (await platform('phoneTruthList', {})).records;
  const failed = (await tasks()).find(({ taskStatus }) => taskStatus === phoneTaskStates.failed);
  const taskNo = failed?.taskNo ?? '';
  expect(await platform('copyPhoneTruth', { taskNo, status: 1 })).toEqual([]);
  await platform('startPhoneTruth', { taskNo });
  jest.advanceTimersByTime(60_000);
  // This read marks the task as succeeded; copying the numbers below depends on it.
  const done = (await tasks()).find((one) => one.taskNo === taskNo);
  const counts: { status: number; count: number }[] = JSON.parse(done?.statusInfo ?? '[]');
  // Each number has exactly one kind, so the counts must add up to all 48.
  expect(counts.reduce((sum, { count }) => sum + count, 0)).toBe(done?.total);
  // Takes the first count to be that of status 1; the -1 makes the check fail if there are no
  // counts.
  expect(await platform('copyPhoneTruth', { taskNo, status: 1 })).toHaveLength(counts[0]?.count ?? -1);
  jest.useRealTimers();
});
