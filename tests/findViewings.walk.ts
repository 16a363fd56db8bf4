/*
 * Finds viewings by approval, house and company, then opens two further screens: the map of
 * several people's ways and the history of one viewing. The filters are judged largely by the
 * latest takeLookList request that the sandbox has recorded, the other screens by what they draw.
 * Names and numbers to look for are taken from the sandbox's own records, so they follow its data.
 */
import { viewings } from '../sandbox/areas/viewing/viewings';
import { day } from '../sandbox/durations';
import { timeText } from '../sandbox/timeText';
import { enter, openScreen } from './steps';
import { callsOf, expect, goBack, labelled, shown, tap, test, type } from './walk';

test('viewings are found by their approval and their house, also when one comes back', async ({ page, sandbox }) => {
  await enter(page);
  await tap(page, '带看单');
  await expect(shown(page, '已驳回')).toBeVisible();
  await tap(page, '审批');
  await expect(shown(page, '未提交')).toBeVisible();
  // The browser's way back has to close the filter and stay on the list; the next tap on 审批 relies
  // on that.
  await page.goBack();
  await expect(labelled(page, '关闭筛选')).toBeHidden();
  await tap(page, '审批');
  await tap(page, '审批中');
  await tap(page, '确定');
  await expect(shown(page, '已驳回')).toBeHidden();
  const [found] = viewings(sandbox.firm).filter(({ approvalStatus }) => approvalStatus === 'KV636873842031067136816');
  const house = found?.residentialQuartersName ?? '';
  await type(page, '请输入搜索内容', house);
  await expect.poll(() => callsOf(sandbox, 'takeLookList').at(-1)).toMatchObject({ fuzzy: house });
  await expect(shown(page, house)).toBeVisible();

  await goBack(page);
  await tap(page, '带看单');
  const { approvalStatus } = found ?? {};
  // The four requests are the first visit, the approval, the house and the return. A fifth would
  // mean that the list was loaded without its kept filters before it was loaded with them.
  await expect.poll(() => callsOf(sandbox, 'takeLookList').length).toBe(4);
  await expect.poll(() => callsOf(sandbox, 'takeLookList').at(-1)).toMatchObject({ fuzzy: house, approvalStatus });
});

test('the platform’s staff looks at the viewings of one company', async ({ page, sandbox }) => {
  await enter(page, { company: 'SZ_000', employee: 'admin' });
  await tap(page, '带看单');
  await tap(page, '平台');
  const company = sandbox.firm.companies.find(({ companyId }) => companyId === 'AC732685944074797056101');
  await tap(page, company?.name ?? '');
  await tap(page, '确定');
  await expect.poll(() => callsOf(sandbox, 'takeLookList').at(-1)).toMatchObject({ companyId: company?.companyId });
  await expect(shown(page, company?.name ?? '')).toBeVisible();
});

test('the ways of several people over a week, and what was done to their viewing', async ({ page, sandbox }) => {
  const { firm } = sandbox;
  await enter(page);
  const employeeIds = firm.employees.slice(0, 3).map(({ employeeId }) => employeeId);
  const params = { employeeIds, startTime: timeText(Date.now() - 7 * day), endTime: timeText() };
  await openScreen(page, 'TakeTrace', { params });
  // Leaflet draws each line as a path in this pane, so three employees make three paths.
  await expect(page.locator('.leaflet-overlay-pane path')).toHaveCount(3);
  // A pin and a dot for each stop that is marked.
  const markers = page.locator('.leaflet-marker-icon');
  await expect.poll(() => markers.count()).toBeGreaterThan(2);
  // The upper bound holds however many stops a week of three people has: the map may not draw a
  // marker for each without limit.
  expect(await markers.count()).toBeLessThanOrEqual(200);
  await labelled(page, '展开').click();
  const second = page.getByRole('button', { name: new RegExp(`${firm.employees[1]?.name}.+/`) }).first();
  await second.click();
  // A chosen stop can't be chosen again, so the disabled button tells that the click was taken up.
  await expect(second).toBeDisabled();
  await goBack(page);

  // The viewing must belong to the company of the first employee; others in the sandbox may be
  // another company's.
  const lookId = viewings(firm).find(({ companyId }) => companyId === firm.employees[0]?.companyId)?.lookId ?? '';
  await openScreen(page, 'TakeOperate', { lookId });
  await expect(shown(page, '发起了带看')).toBeVisible();
});
