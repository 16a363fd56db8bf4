/*
 * Plays a working day of punches with a fake camera, a movable location and a clock that the test
 * sets, and then the making of an attendance group. The browser's clock and the sandbox's date are
 * separate and have to be moved together. Failures are ordered just before the step they should
 * hit, and the recorded calls show at the end which punches were sent, from where and how often.
 */
import type { Page } from '@playwright/test';
import { punchKinds } from '@/api/record/attendance/attendance';
import { attendance } from '../sandbox/areas/attendance/punches';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, labelled, shown, tap, test, type } from './walk';

/** Gives the browser a camera, which it lacks under test. */
const withCamera = (page: Page) =>
  page.addInitScript(() => {
    // Replaced by an init script, so it also holds after the reload in the middle of the day. It
    // has to be set up before the app is first opened.
    navigator.mediaDevices.getUserMedia = async () => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 1600, height: 1200 });
      const pen = canvas.getContext('2d');
      // A canvas stream gives a new frame only when something is painted, so the picture is
      // painted over and over.
      setInterval(() => pen?.fillRect(0, 0, 1600, 1200), 50);
      return canvas.captureStream();
    };
  });

/** Puts the phone somewhere else, or switches its location off. */
const moveTo = (page: Page, coords?: { latitude: number; longitude: number }) =>
  page.evaluate((coords) => {
    // This changes only the page that is open now; a reload brings the browser's own function
    // back. Without coordinates the error callback is called, if there is one.
    navigator.geolocation.getCurrentPosition = (found, lost) =>
      coords ? found({ coords } as GeolocationPosition) : lost?.({} as GeolocationPositionError);
  }, coords);

async function close(page: Page, result: string) {
  await expect(shown(page, result)).toBeVisible();
  await labelled(page, '关闭').click();
  // The same message can be expected again later, as 下班打卡成功 is. If the old one were still there,
  // the next check would pass too early.
  await expect(shown(page, result)).toBeHidden();
}

test('a day of punches, some of which fail, ends with the day', async ({ page, sandbox }) => {
  let date = '2025-03-03';
  // The function reads the variable at each call, so setting `date` later also moves the sandbox
  // to the next day.
  attendance(sandbox.firm).today = () => date;
  await withCamera(page);
  await page.clock.install({ time: `${date}T08:50:30+08:00` });
  const checked = page.waitForResponse('**/getPersonnelAttendanceGroupInfo');
  await enter(page);
  // The clock may jump only once the group's data has arrived, since the reminder depends on it.
  await (await checked).finished();
  await page.clock.fastForward('05:00');
  // It is now 08:55:30. With work starting at 09:00 that leaves four and a half minutes, shown as
  // 4. Twelve minutes later it is 09:07:30, shown as 7 minutes late.
  await expect(shown(page, '分钟就要上班了')).toContainText('还有\u00A04\u00A0分钟');
  await tap(page, '稍后提醒');
  await expect(shown(page, '别忘记打卡哦~')).toBeHidden();

  await page.clock.fastForward('12:00');
  await page.reload();
  await expect(shown(page, '已经迟到')).toContainText('7\u00A0分钟了！');
  // The phone's location is switched on only when the screen is open.
  await moveTo(page);
  await page.route('**/position', (route) => route.abort());
  // Neither the phone nor the request for a position gives a place now. The wait is set up before
  // the tap, so that the failure can't be missed.
  const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/position'));
  await tap(page, '立即打卡');
  await failed;
  await moveTo(page, { latitude: 31.2989, longitude: 120.5853 });
  await page.clock.fastForward('00:15');
  await tap(page, '上班');
  await tap(page, '拍照');
  await close(page, '上班打卡成功');
  await expect(control(page, '迟到')).toBeVisible();

  await page.clock.fastForward('03:00:00');
  await tap(page, '开始午休');
  await tap(page, '结束午休');
  await expect(control(page, '下班')).toBeVisible();
  // The jumps lead from shortly after 09:07 past 12:07 to about 18:37, so the clock-out falls in
  // the evening.
  await page.clock.fastForward('06:30:00');

  // The user clocks out at another place.
  await moveTo(page, { latitude: 31.3, longitude: 120.6 });
  sandbox.order('kqPunch', { status: 500 });
  await tap(page, '下班');
  await tap(page, '拍照');
  await expect(shown(page, '打卡失败')).toBeVisible();
  await tap(page, '再次打卡');
  await tap(page, '拍照');
  await close(page, '下班打卡成功');
  const { workStart, lunchStart, lunchEnd, workEnd } = punchKinds;
  const kinds = () => callsOf(sandbox, 'kqPunch').map(({ workType }) => workType);
  // The refused clock-out was sent as well, which is why `workEnd` stands there twice.
  expect(kinds()).toEqual([workStart, lunchStart, lunchEnd, workEnd, workEnd]);
  const places = callsOf(sandbox, 'kqPunch').map(({ address }) => JSON.parse(String(address)).longitude);
  // Each longitude is compared with that of the first punch. The three before the move are equal
  // to it; both tries to clock out carry the new place.
  expect(places.map((longitude) => longitude === places[0])).toEqual([true, true, true, false, false]);

  // Only the answer is lost: the punch is there, and isn't made twice.
  sandbox.order('kqPunchUpdate', { lost: true });
  await tap(page, '更新打卡');
  await tap(page, '拍照');
  await close(page, '下班打卡成功');

  // The photo is still on its way when the user opens the screen once more.
  await page.clock.fastForward('10:00');
  // Ten minutes later the time shown is still in the hour from 18:00, but an update will change
  // its minutes. That makes this text a mark of the old punch.
  const before = await shown(page, /^18:.*已打卡$/).textContent();
  sandbox.order('getUploadSign', { delay: 1500 });
  await tap(page, '更新打卡');
  await tap(page, '拍照');
  await expect(shown(page, '正在处理中..')).toBeVisible();
  await openScreen(page, 'Privacy');
  await openScreen(page, 'Attendance');
  // While the photo is delayed the reopened screen still shows the old time. It has to give way to
  // the new one without another tap.
  await expect(control(page, before ?? '')).toBeVisible();
  await expect(control(page, before ?? '')).toBeHidden();

  date = '2025-03-04';
  // From about 18:47 fourteen hours lead to 08:47 of the next day. The date is changed first, so
  // that the sandbox already agrees when the screen notices.
  await page.clock.fastForward('14:00:00');
  await expect(control(page, '上班')).toBeVisible();
  // The clock-out was updated twice: once with its answer lost, once with a slow photo. A repeated
  // try after the lost answer would make it 3.
  expect([kinds().length, callsOf(sandbox, 'kqPunchUpdate').length]).toEqual([5, 2]);
});

test('a group takes no member of another one unasked, and can be switched off', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'AttendanceSetting');
  await labelled(page, '新增考勤组').click();
  await type(page, '请输入', '湖东晚班');
  await labelled(page, '添加考勤人员').click();
  await tap(page, '吴佳琪');
  await tap(page, '许志强');
  sandbox.order('kqEpList', { delay: 1500 });
  await tap(page, '确定');
  await expect(shown(page, '共2人')).toBeVisible();
  await tap(page, '保存');
  await expect(shown(page, '共有1人重复')).toBeVisible();
  // The group isn't sent until the user has decided about the member who is already in another
  // one. Of the two chosen people one then remains.
  expect(callsOf(sandbox, 'kqAdd')).toEqual([]);
  await tap(page, '去除重复人员');

  await tap(page, '湖东晚班');
  await expect(shown(page, '共1人')).toBeVisible();
  await expect(labelled(page, '编辑考勤组')).toBeVisible();
  await labelled(page, '启用湖东晚班').click();
  await expect(shown(page, '是否要关闭该考勤组【湖东晚班】？')).toBeVisible();
  await tap(page, '关闭');
  await expect(labelled(page, '编辑考勤组')).toBeHidden();
  expect(callsOf(sandbox, 'kqEpList')).toHaveLength(1);
});
