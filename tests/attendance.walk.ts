import { attendance } from '../sandbox/areas/attendance/punches';
import { enter } from './steps';
import { control, expect, shown, tap, test } from './walk';

test('who hasn’t clocked in is reminded from five minutes before work on', async ({ page, sandbox }) => {
  attendance(sandbox.firm).today = () => '2025-03-03';
  await page.clock.install({ time: '2025-03-03T08:50:00+08:00' });
  const checked = page.waitForResponse('**/getPersonnelAttendanceGroupInfo');
  await enter(page);
  await (await checked).finished();
  await page.clock.fastForward('05:00');
  await expect(shown(page, '分钟就要上班了')).toContainText('还有\u00A04\u00A0分钟');
  await tap(page, '稍后提醒');
  await expect(shown(page, '别忘记打卡哦~')).toBeHidden();

  await page.clock.fastForward('12:00');
  await page.reload();
  await expect(shown(page, '已经迟到')).toContainText('7\u00A0分钟了！');
  await tap(page, '立即打卡');
  await expect(control(page, '开发中..')).toBeVisible();
  await expect(shown(page, '别忘记打卡哦~')).toBeHidden();
});
