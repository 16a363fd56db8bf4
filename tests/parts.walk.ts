/*
 * Tries out form fields, dialogs, sorting by hand and the page of a house on a bench that is
 * served from disk in place of the app. Each test signs in to the app first and then moves to one
 * bench screen, while calls to the backend still reach the sandbox. The results are read from the
 * screen, partly from labelled elements in which the bench shows what was saved or how the rows
 * stand. Gestures use real mouse positions, so those tests depend on the layout.
 */
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import type { Page } from '@playwright/test';
import { enter } from './steps';
import { control, expect, labelled, loseUploads, shown, tap, test, type } from './walk';

/** Signs in, and goes on in the bench: there stand parts that no screen of the app shows yet, or not all at once. */
async function openBench(page: Page, screen: string) {
  await enter(page);
  // Paths such as /api/... pass by this route and go on to the sandbox; it has to stand before the
  // bench is opened.
  await page.route(
    ({ pathname }) => !/^\/(api|oss|map|partners|settings)\b/.test(pathname),
    (route) => {
      const { pathname } = new URL(route.request().url());
      // A path without an extension, such as /bench, gets index.html; /assets/a.js would be read
      // from dist/bench/assets/a.js.
      const path = join('dist/bench', extname(pathname) ? pathname : 'index.html');
      // The screen that is being left may still ask for what is its own.
      return existsSync(path) ? route.fulfill({ path }) : route.abort();
    },
  );
  await page.goto(`/bench#${screen}`);
}

test('every type of field: what is missing, what fails, and what is kept', async ({ page }) => {
  const pick = async (button: string, name: string) => {
    // The wait begins before the click, or the chooser could open unnoticed.
    const asked = page.waitForEvent('filechooser');
    await labelled(page, button).click();
    await (await asked).setFiles({ name, mimeType: 'image/jpeg', buffer: await readFile('sandbox/media/room.jpg') });
  };
  /** Taps through a picker and confirms the choice. */
  const choose = async (field: string, ...options: string[]) => {
    // Without options this confirms whatever the picker stands on when it opens.
    for (const one of [field, ...options, '确定']) await tap(page, one);
    // The next picker has a 确定 of its own, so this one must be gone before anything else is
    // tapped.
    await expect(control(page, '确定')).toBeHidden();
  };
  await openBench(page, 'fields');
  await tap(page, '保存');
  // The empty form names everything that is missing in one message, joined by 、.
  const missing =
    '说明不得为空、电话不得为空、预算不得为空、邮箱不得为空、请选择装修、请选择外显、请选择日期、生日不得为空、' +
    '请选择时间、请选择部门、请上传证件、头像不得为空、标志不得为空、请选择城市、请选择位置、评价不得为空、' +
    '楼盘不得为空、请选择户型、请选择梯户';
  await expect(control(page, missing)).toBeVisible();

  await labelled(page, '说明').fill('近地铁');
  await labelled(page, '电话').fill('13912345678');
  await tap(page, '100-120万');
  await tap(page, '新增');
  await type(page, '请输入邮箱', 'a@b.cn');
  await tap(page, '确定');
  await choose('装修', '精装');
  await tap(page, '小号');
  await tap(page, '日期');
  await shown(page, '今天').click();
  await tap(page, '确定');
  for (const field of ['生日', '时间', '梯户']) await choose(field);
  await choose('部门', '总部', '园区大区');
  await choose('城市', '苏州');
  await tap(page, '位置');
  await type(page, '请搜索', '博物馆');
  await tap(page, '苏州博物馆');
  await tap(page, '确定');
  await page.getByRole('switch').click();
  // The place of the click decides the rating: 80 pixels from the left edge give the 3.5 expected
  // below.
  await labelled(page, '评分').click({ position: { x: 80, y: 10 } });
  await tap(page, '添加');
  await page.getByRole('checkbox').filter({ visible: true }).first().click();
  await tap(page, '确定');
  await expect(control(page, '确定')).toBeHidden();
  await tap(page, '3-2-1');
  await pick('上传头像', 'face.jpg');
  await pick('上传标志', 'logo.jpg');
  await pick('正面', 'front.jpg');
  // Uploads show a percentage while they run. They must be over before one is made to fail, or the
  // failure could hit one of these.
  await expect(shown(page, '%')).toBeHidden();
  await loseUploads(page, 1);
  await pick('反面', 'back.jpg');
  await expect(shown(page, '上传失败')).toBeVisible();
  // A failed upload counts as missing, and as the other fields are filled, the message names just
  // this one.
  await tap(page, '保存');
  await expect(control(page, '请上传证件')).toBeVisible();
  await pick('反面', 'back.jpg');
  await expect(shown(page, '%')).toBeHidden();
  await tap(page, '保存');
  const saved = labelled(page, 'saved');
  await expect(saved).toContainText('back');
  // Several values change their form on the way: 100-120万 becomes ['100', '120'], 3-2-1 becomes
  // '3|2|1', and the minutes of the time end in 0 or 5, as in 09:35:00. Keys that aren't listed
  // here are ignored by the comparison.
  expect(JSON.parse(await saved.innerText())).toMatchObject({
    area: '近地铁',
    text: '13912345678',
    range: ['100', '120'],
    texts: 'a@b.cn',
    radio: 'phone',
    days: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    time: expect.stringMatching(/^\d\d:\d[05]:00$/),
    card: { front: expect.stringMatching(/front\.jpg$/), back: expect.stringMatching(/back\.jpg$/) },
    avatar: expect.stringMatching(/face\.jpg$/),
    logo: expect.stringMatching(/logo\.jpg$/),
    city: '320500',
    map: { address: expect.stringContaining('苏州博物馆') },
    switch: true,
    rate: 3.5,
    houses: [{ newHouseNo: expect.any(String) }],
    rooms: '3|2|1',
    lifts: '1|1',
  });
});

test('a dialog keeps its taps to itself, until it has gone', async ({ page }) => {
  await openBench(page, 'layers');
  await tap(page, '编辑');
  await tap(page, '说明文字');
  await tap(page, '删除客户');
  // The second click arrives while the dialog is closing and must not reach what lies beneath.
  await control(page, '删除').dblclick();
  await expect(control(page, '说明文字')).toBeHidden();
  await tap(page, '编辑');
  await labelled(page, '关闭').dblclick();
  await expect(control(page, '说明文字')).toBeHidden();
  // The button counts its taps: still 0 after the double clicks, and 1 after a tap of its own,
  // which shows that it does react.
  await expect(control(page, '打开0次')).toBeVisible();
  await tap(page, '打开0次');
  await expect(control(page, '打开1次')).toBeVisible();
});

test('rows are put in order by hand', async ({ page }) => {
  await openBench(page, 'sorted');
  // A row that isn't there gives a box of zeros, so the polls below go on instead of throwing.
  const boxOf = async (text: string) => (await control(page, text).boundingBox()) ?? { x: 0, y: 0, height: 0 };
  const last = await boxOf('4 四室两厅');
  const first = await boxOf('1 两室一厅');
  // The point lies just inside the last row, and the mouse rests there until the row is picked up.
  await page.mouse.move(last.x + 20, last.y + 5);
  await page.mouse.down();
  // A row that was picked up is larger, and others give way to it.
  await expect.poll(async () => (await boxOf('4 四室两厅')).height).toBeGreaterThan(last.height);
  // The way is split into ten moves, so that the list sees the row pass the others, and ends 10
  // pixels above the first one.
  await page.mouse.move(first.x + 20, first.y - 10, { steps: 10 });
  // Letting go before the first row has given way could drop the fourth one short of the top.
  await expect.poll(async () => (await boxOf('1 两室一厅')).y).toBeGreaterThan(first.y);
  await page.mouse.up();
  await expect(labelled(page, 'order')).toHaveText('四室两厅 两室一厅 三室一厅 三室两厅');
  await expect(control(page, '打开')).toBeVisible();
  // The numbers follow the new order: the row that was 1 is now 2.
  await tap(page, '2 两室一厅');
  await expect(control(page, '打开两室一厅')).toBeVisible();
});

test('the page of a house leads to its sections, and marks the one in sight', async ({ page, sandbox }) => {
  const marked = page.getByRole('tab', { selected: true });
  // A missing heading gives NaN, which is less than nothing, so the polls below go on waiting.
  const heightOf = async (heading: string) => (await control(page, heading).boundingBox())?.y ?? Number.NaN;
  await openBench(page, 'house');
  await expect(control(page, '基础')).toBeVisible();
  await expect(shown(page, '此处内容暂时无法显示')).toBeVisible();
  const scroll = async (by: number) => {
    // The wheel turns whatever is under the mouse, so the mouse has to be over the page first.
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, by);
  };
  await scroll(400);
  // In the order of the tabs, which isn't that of the page.
  for (const [tab, heading] of [
    ['楼栋信息', '楼栋'],
    ['户型信息', '户型'],
    ['基础信息', '基础'],
  ] as const) {
    await tap(page, tab);
    await expect.poll(() => heightOf(heading)).toBeLessThan(130);
    await expect(marked).toHaveText(tab);
  }

  // The last sections can't be scrolled up to the tabs.
  await tap(page, 'SEO配置');
  await expect.poll(() => heightOf('配置')).toBeLessThan(700);
  await expect(marked).toHaveText('SEO配置');
  // How far up the mark changes depends on the layout, so this scrolls another 100 pixels with
  // each try until it does.
  await expect(async () => {
    await scroll(-100);
    expect(await marked.innerText()).toBe('户型信息');
  }).toPass();

  // When loading again fails, the message appears and the sections that were loaded before stay.
  sandbox.order('communityDetail', { code: 50000, message: '系统繁忙' });
  await labelled(page, '回到顶部').click();
  await tap(page, '重新加载');
  await expect(shown(page, '系统繁忙')).toBeVisible();
  await expect(control(page, '基础')).toBeVisible();
});
