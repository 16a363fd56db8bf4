/*
 * Works through the user's own page: the number for calls, the referral code, the search for new
 * code and, for platform staff, the import of leads. The update test changes one published package
 * in place between taps, so its steps build on each other. Events such as a file chooser, a reload
 * or a popup are awaited from before the tap that causes them, since they could otherwise pass
 * unnoticed.
 */
import { newestPackage } from '../sandbox/partners/update';
import { spreadsheet } from '../sandbox/spreadsheet';
import { enter } from './steps';
import { callsOf, expect, labelled, shown, tap, test } from './walk';

test('the number for calls is switched, and the referral code made once', async ({ page, sandbox }) => {
  await enter(page);
  await page.getByRole('tab', { name: '我的' }).click();
  await expect(shown(page, '*****')).toBeVisible();
  await labelled(page, '拨出号码').click();
  await expect(shown(page, '13962118820')).toBeHidden();
  await tap(page, '18662010002');
  await tap(page, '确认切换');
  await expect(shown(page, '操作成功')).toBeVisible();
  await expect(labelled(page, '拨出号码')).toContainText('18662010002');

  // The change is stored, and the page can't load it.
  sandbox.order('getMyInfo', { delay: 1 });
  sandbox.order('getMyInfo', { status: 500 });
  await labelled(page, '拨出号码').click();
  await tap(page, '13862100002');
  await tap(page, '确认切换');
  await expect.poll(() => callsOf(sandbox, 'getMyInfo').length).toBe(5);
  await labelled(page, '拨出号码').click();
  await tap(page, '确认切换');
  // No number is tapped this time, so the picker's own choice is sent: 18662010002, the last one
  // the page could show, not 13862100002, which was stored in between.
  await expect.poll(() => callsOf(sandbox, 'setCallPhone').at(-1)).toEqual({ phone: '18662010002' });
  await tap(page, '推荐码');
  await expect(shown(page, '生成成功')).toBeVisible();
  await expect(shown(page, /^T\d{5}$/)).toBeVisible();
});

test('the user is told how a search for new code ended', async ({ page, sandbox }) => {
  const published = newestPackage(sandbox.firm);
  await enter(page);
  await page.getByRole('tab', { name: '我的' }).click();
  published.fails = true;
  await tap(page, '检查版本');
  await expect(shown(page, /^更新检查失败：/)).toBeVisible();

  published.fails = false;
  // The changed content goes unnoticed by the check itself and is refused at the update.
  published.tampered = '// something else';
  await tap(page, '检查版本');
  await tap(page, '立即更新');
  await expect(shown(page, '更新失败：未知')).toBeVisible();

  published.tampered = '';
  await tap(page, '检查版本');
  const restarted = page.waitForEvent('load');
  await tap(page, '立即更新');
  await restarted;
  await page.getByRole('tab', { name: '我的' }).click();
  await tap(page, '检查版本');
  await expect(shown(page, '您的应用版本已是最新')).toBeVisible();

  // Once a full package is named, the check opens its address in a new window.
  published.fullPackage = `${sandbox.url}/partners/update/package`;
  const store = page.waitForEvent('popup');
  await tap(page, '检查版本');
  expect((await store).url()).toBe(published.fullPackage);
});

test('platform staff fill the lead pool from a spreadsheet and hear why one is refused', async ({ page, sandbox }) => {
  await enter(page, { company: 'SZ_000', employee: 'admin' });
  await page.getByRole('tab', { name: '我的' }).click();
  const upload = async (content: Buffer) => {
    const chooser = page.waitForEvent('filechooser');
    await tap(page, '上传资源');
    await (await chooser).setFiles({ name: '资源.xlsx', mimeType: '', buffer: content });
  };
  // The refusal is ordered, so the content needn't be a real spreadsheet.
  sandbox.order('importResources', { code: 40011, message: '表头不正确' });
  await upload(Buffer.from('x'));
  await expect(shown(page, /表头不正确/)).toBeVisible();
  // Three rows, the first of them the heading, give two leads.
  await upload(spreadsheet([['姓名'], ['施女士'], ['韩先生']]));
  await expect(shown(page, '成功导入2条资源')).toBeVisible();
});
