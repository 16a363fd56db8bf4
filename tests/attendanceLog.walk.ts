import dayjs from 'dayjs';
import { enter, openScreen, startAtNoon } from './steps';
import { callsOf, expect, labelled, shown, tap, test } from './walk';

test('a long day of punches comes page after page, and no figures outlive their period', async ({ page, sandbox }) => {
  // On the day before the sandbox opened the user made 25 punches, one of them with a broken address.
  const yesterday = await startAtNoon(page, sandbox.firm, 1);
  await enter(page);
  await openScreen(page, 'AttendanceLog');
  const photos = page.getByLabel('查看打卡照片');
  await expect(photos).toHaveCount(10);
  sandbox.order('kqListForPerson', { status: 500 });
  await shown(page, '努力加载中').scrollIntoViewIfNeeded();
  await tap(page, '刷新');
  // The next page may load by itself, while the end of the list is still in view.
  await expect(async () => {
    await photos.last().scrollIntoViewIfNeeded();
    await expect(photos).toHaveCount(25, { timeout: 1000 });
  }).toPass();
  await expect(shown(page, '已经到底啦~')).toBeVisible();
  const pages = callsOf(sandbox, 'kqListForPerson').map((asked) => 'current' in asked && asked.current);
  expect([...new Set(pages)]).toEqual([1, 2, 3]);
  // Only the one that failed was asked for again.
  expect(pages).toHaveLength(4);

  const date = dayjs(yesterday);
  await tap(page, date.format('YY年M月'));
  await expect(page.getByText(date.format('M月'), { exact: true })).toBeInViewport();
  await tap(page, '取消');
  await tap(page, '按日');
  await tap(page, '按月');
  sandbox.order('personalAttendStatistics', { status: 500 });
  await tap(page, '确定');
  await expect(photos).toHaveCount(0);
  await tap(page, '刷新');
  await tap(page, '外勤(次)/时长');
  await expect(shown(page, '平均工时：')).toBeVisible();
  await labelled(page, '返回').click();

  await tap(page, '团队考勤');
  await tap(page, '打卡人数/应打卡人数(h)');
  await shown(page, '实际出勤/应出勤').click();
  await expect(shown(page, '拍照打卡')).toBeVisible();
  const [team] = callsOf(sandbox, 'kqListForGroup');
  expect(callsOf(sandbox, 'kqListForPerson').at(-1)).toMatchObject({
    startTime: team?.startTime,
    endTime: team?.endTime,
  });
});
