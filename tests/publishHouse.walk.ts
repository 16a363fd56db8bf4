/*
 * Drives a browser through publishing a home's pictures as a Douyin album and as a WeChat poster,
 * and through tying a Douyin account to a new house. The small helpers pick pictures and open a
 * channel from the share menu, while `hold` stalls matching requests so that a half-finished state
 * stands still long enough to be checked. Such a hold has to be set up before the tap that sends
 * the request, and released after the checks that depend on it.
 */
import type { Page } from '@playwright/test';
import { suzhou } from '../sandbox/areas/organization/companies';
import { listings } from '../sandbox/areas/secondHouse/listings';
import { enter, openScreen } from './steps';
import { control, expect, goBack, labelled, shown, tap, test } from './walk';

const pictures = (page: Page) => page.getByLabel('选择图片').filter({ visible: true });

/**
 * Expects the tab of videos to be open, clicks the first `count` pictures in turn and reads the
 * total from the button, such as 发抖音(已选13张) for 13.
 */
async function choose(page: Page, count: number) {
  await expect(page.getByLabel('选择视频').first()).toBeVisible();
  await tap(page, '图片');
  for (let i = 0; i < count; i++) await pictures(page).nth(i).click();
  await expect(shown(page, `发抖音(已选${count}张)`)).toBeVisible();
}

async function share(page: Page, channel: string) {
  await labelled(page, '分享').click();
  await tap(page, '仅此套二手房');
  await tap(page, channel);
}

/** Holds back the requests to an address, beginning with the given one, until the returned function is called. */
async function hold(page: Page, address: string, from = 1) {
  // The promise runs its executor at once, so `letGo` is already the real `resolve` when it is
  // returned.
  let letGo = () => {};
  const free = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  let count = 0;
  // Counting comes before waiting: with `from` at 2 the first request passes and later ones wait
  // on one shared promise. Once that is resolved, further requests go straight through.
  await page.route(address, async (route) => {
    count += 1;
    if (count >= from) await free;
    // A request that was cancelled meanwhile can't be continued.
    await route.continue().catch(() => {});
  });
  return letGo;
}

test('pictures of a home to let are published in one post, and its poster once everything on it is there', async ({
  page,
  sandbox,
}) => {
  // More than 13 means at least 14 pictures, enough to choose 13 and so exceed the limit of 12.
  const home = listings(sandbox.firm).find(
    (one) => one.companyId === suzhou && one.transactionType === 2 && (one.photoNum ?? 0) > 13 && one.homePage,
  );
  // All pictures of the album are in sight.
  await page.setViewportSize({ width: 390, height: 3000 });
  await enter(page);
  await openScreen(page, 'SecondHouseDetail', { id: home?.secondHouseNo ?? '' });
  await share(page, '发抖音');

  await choose(page, 13);
  await tap(page, '发图集');
  await expect(shown(page, '最多选择12张图片，请检查')).toBeVisible();

  // The other kind of media begins with nothing chosen.
  await tap(page, '视频');
  await choose(page, 3);
  // The first request passes and the second is held, so the progress stands at 2/3.
  const letGo = await hold(page, '**/*no-tesmora-com', 2);
  await tap(page, '发图集');
  await expect(shown(page, '当前进度 2/3')).toBeVisible();
  // Closing has to work while a request is still held. The next attempt must then post exactly
  // three pictures, with none left over from the one broken off.
  await labelled(page, '关闭').click();
  await expect(shown(page, '当前进度')).toBeHidden();
  letGo();
  await tap(page, '发图集');
  const douyin = page.getByRole('dialog', { name: '抖音发布' });
  await expect(douyin).toContainText('isAlbum：true');
  expect((await douyin.innerText()).match(/blob:/g)).toHaveLength(3);
  await douyin.getByRole('button', { name: '发布' }).click();
  await expect(douyin).toBeHidden();

  await goBack(page);
  const letCodeGo = await hold(page, '**/getWechatQRCode');
  await share(page, '微信图文');
  await expect(shown(page, '租金')).toBeVisible();
  await expect(shown(page, `${home?.rentPriceSum}元/月`)).toBeVisible();
  await labelled(page, '更换客厅').click();
  await pictures(page).filter({ hasNotText: '封面' }).last().click();
  // The second tap must not reach the drawer of templates, which lies beneath.
  await control(page, '确认').dblclick();
  await expect(labelled(page, '更换客厅')).toBeHidden();
  await expect(page.getByRole('button', { name: '选择模板' })).toHaveAttribute('aria-expanded', 'false');
  const publish = labelled(page, '发布');
  // Checked while the code is still held back; after `letCodeGo` the button could be enabled
  // before anyone looks.
  await expect(publish).toBeDisabled();
  letCodeGo();
  await expect(publish).toBeEnabled();
  await publish.click();
  await expect(page.getByRole('dialog', { name: '微信：分享图片到朋友圈' })).toBeVisible({ timeout: 20_000 });
});

test('a Douyin account is tied to a new house and set free again', async ({ page, sandbox }) => {
  await enter(page);
  await tap(page, '抖音推广');
  await labelled(page, '建立关联').click();
  await page.getByPlaceholder('请输入', { exact: true }).fill('7788990011');
  await labelled(page, '选择新房').click();
  await page.getByRole('checkbox').filter({ visible: true }).first().click();
  await tap(page, '确定');
  // The refusal is used up by the first tap, so the same tap succeeds the second time with the
  // form still filled in.
  sandbox.order('addDyRelation', { code: 50000, message: '系统繁忙' });
  await tap(page, '确认关联');
  await expect(shown(page, '50000:系统繁忙')).toBeVisible();
  await tap(page, '确认关联');
  const added = shown(page, 'ID:7788990011');
  await expect(added).toBeVisible();

  // The ancestor axis counts outwards from the text, so `[1]` is the nearest element that also
  // contains a delete button, which is the one belonging to this account.
  await added.locator('xpath=ancestor::*[.//*[@aria-label="删除关联"]][1]').getByLabel('删除关联').click();
  await tap(page, '删除');
  await expect(added).toBeHidden();
});
