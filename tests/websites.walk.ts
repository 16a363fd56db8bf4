/*
 * Walks through the administration of company websites: promotion accounts, shared fees, pictures,
 * the office address and the texts for search engines. Each walk signs in as an administrator of
 * the platform and opens a screen directly. Delays, refusals and lost answers are ordered in
 * advance, and the result is read from the screen or from the calls recorded, mainly to show that
 * a repeated save doesn't store something twice.
 */
import { platformCompanyId } from '@/api/appConfig';
import { suzhou } from '../sandbox/areas/organization/companies';
import { enter, openScreen } from './steps';
import { callsOf, expect, goBack, labelled, noAnswer, shown, tap, test } from './walk';

const platform = { company: 'SZ_000', employee: 'admin' };

test('accounts are added to a website one after the other, and fees are shared and no longer', async ({
  page,
  sandbox,
}) => {
  await enter(page, platform);
  await openScreen(page, 'WebSite', { companyId: platformCompanyId });
  await tap(page, 'wuxi.tesmora.example');
  // Waits until the dialog has closed, so that the next account starts from the site's screen. It
  // doesn't wait for the account to appear in the list.
  const add = async (name: string) => {
    await labelled(page, '新增搜狗推广账号').click();
    await labelled(page, '账号').fill(name);
    await labelled(page, '密码').fill('geheim');
    await labelled(page, 'TOKEN').fill('geheim');
    await tap(page, '确定');
    await expect(shown(page, '新增账号信息')).toBeHidden();
  };
  await expect(shown(page, '暂无推广账号~')).toBeVisible();
  // The second account is added before the site has reloaded with the first one.
  sandbox.order('applicationDetail', {});
  // Orders are used up in turn: the empty one lets the next read pass as usual, and the delay
  // falls on the read after it.
  sandbox.order('applicationDetail', { delay: 3000 });
  await add('无锡搜狗一号');
  await add('无锡搜狗二号');
  await expect(shown(page, '无锡搜狗一号')).toBeVisible();
  await expect(shown(page, '无锡搜狗二号')).toBeVisible();
  await expect(shown(page, 'geheim')).toBeHidden();

  // An account that was stored without an answer is corrected, not added again.
  sandbox.order('applicationUpdate', { lost: true });
  await labelled(page, '新增搜狗推广账号').click();
  for (const field of ['账号', '密码', 'TOKEN']) await labelled(page, field).fill('无锡搜狗三');
  await tap(page, '确定');
  await expect(shown(page, noAnswer)).toBeVisible();
  await labelled(page, '账号').fill('无锡搜狗三号');
  await tap(page, '确定');
  await expect(shown(page, '无锡搜狗三号')).toBeVisible();
  // Matches part of the text, so it counts all three accounts. A fourth would mean that the
  // corrected name was added beside the unfinished one.
  await expect(page.getByText('无锡搜狗', { exact: false }).filter({ visible: true })).toHaveCount(3);

  const share = labelled(page, '费用是否共享');
  await share.click();
  await tap(page, '打开');
  await labelled(page, '新增费用共享').click();
  // 101 lies just outside the range of 1 to 100 and has to be turned down in the form.
  await labelled(page, '2家公司（%）').fill('101');
  await tap(page, '确定');
  await expect(shown(page, '请输入合法的比例1~100之间')).toBeVisible();
  await labelled(page, '2家公司（%）').fill('60');
  sandbox.order('applicationUpdate', { code: 50001, message: '系统繁忙' });
  await tap(page, '确定');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await tap(page, '确定');
  await expect(shown(page, '60%')).toBeVisible();
  sandbox.order('applicationUpdate', { lost: true });
  sandbox.order('applicationDetail', {});
  // The save is stored without an answer, one read passes and the following one fails. Even so,
  // changing 30 to 35 has to correct the stored share.
  sandbox.order('applicationDetail', { code: 50001, message: '系统繁忙' });
  await labelled(page, '新增费用共享').click();
  await labelled(page, '3家公司（%）').fill('30');
  await tap(page, '确定');
  await expect(shown(page, noAnswer)).toBeVisible();
  await labelled(page, '3家公司（%）').fill('35');
  await tap(page, '确定');
  await expect(shown(page, '35%')).toBeVisible();
  // Shares are listed by number of companies, first 2, then 3. A row for 4 would show that the
  // repeated save had added another one.
  await expect(shown(page, '4家公司')).toBeHidden();
  await share.click();
  await tap(page, '关闭');
  await expect(shown(page, '60%')).toBeHidden();
  await goBack(page);
  await tap(page, 'wuxi.tesmora.example');
  // The locator is looked up afresh at each use, so after leaving and returning it finds the new
  // switch and shows the stored state.
  await expect(share).not.toBeChecked();
});

test('a picture stays with the site for which it was chosen', async ({ page, sandbox }) => {
  await enter(page, platform);
  await openScreen(page, 'WebSite', { companyId: suzhou });
  await tap(page, 'www.qi-an.example');
  // The delay keeps the upload running while the walk switches to the other tab, so the picture is
  // ready only when another site is on screen.
  sandbox.order('getUploadSign', { delay: 1500 });
  const asked = page.waitForEvent('filechooser');
  await labelled(page, '上传白色LOGO').click();
  await (await asked).setFiles('sandbox/media/room.jpg');
  await tap(page, 'M站');
  await expect(shown(page, '顶部LOGO')).toBeVisible();
  // Exactly one update may be sent, and it must carry the id of the site where the picture was
  // chosen, not of the tab now showing.
  await expect.poll(() => callsOf(sandbox, 'applicationUpdate')).toMatchObject([{ id: '800001' }]);
  await goBack(page);
  await tap(page, 'xinfang.qi-an.example');
  await tap(page, 'M站');
  await expect(shown(page, '暂无M站~')).toBeVisible();
});

test('the office of a website moves within its district', async ({ page, sandbox }) => {
  await enter(page, platform);
  await openScreen(page, 'WebsiteDetail', { id: '800001' });
  await labelled(page, '编辑基本信息配置').click();
  await tap(page, '办公地址');
  await tap(page, '斜塘');
  await tap(page, '确定');
  await expect(shown(page, '苏州/工业园区/斜塘')).toBeVisible();
  await tap(page, '确定');
  await expect(shown(page, '苏州-工业园区-斜塘-星湖街1号')).toBeVisible();
  // The address on screen shows that the save is done, so the call can be read without polling.
  // The places are picked by name but sent as codes, inside a JSON text.
  const [sent] = callsOf(sandbox, 'applicationUpdate');
  const place = { cityCode: '320500', areaCode: '320571', businessCode: '32057105' };
  expect(JSON.parse(String(sent?.commonJson))).toMatchObject(place);
});

test('a page tells search engines what is written for it', async ({ page, sandbox }) => {
  await enter(page, platform);
  await openScreen(page, 'SeoConfig', { companyId: suzhou, domain: 'www.qi-an.example' });
  await expect(shown(page, '公司简称')).toBeVisible();
  await tap(page, '城市首页');
  await expect(shown(page, '找房平台。')).toBeVisible();
  // Texts that can't be read aren't written over.
  sandbox.order('seoDetail', { code: 50001, message: '系统繁忙' });
  await tap(page, '编辑');
  await tap(page, '刷新');
  const keywords = labelled(page, '关键词');
  await keywords.fill('');
  await tap(page, '保存');
  await expect(shown(page, '关键词不能为空')).toBeVisible();
  await keywords.fill('附近');
  // The caret goes to the start, so that the variable has to be inserted in front of the word and
  // not simply appended.
  await keywords.press('Home');
  await labelled(page, '关键词变量').click();
  await tap(page, '街道名称');
  await tap(page, '确定');
  await expect(shown(page, '变量选择')).toBeHidden();
  const caret = () => keywords.evaluate((text) => (text as HTMLTextAreaElement).selectionStart);
  // The name has four characters, and two braces and two spaces make it eight, so the caret must
  // stand at 8, right behind the inserted variable.
  await expect.poll(caret).toBe(' {街道名称} '.length);
  sandbox.order('addSeo', { lost: true });
  await tap(page, '保存');
  await expect(shown(page, noAnswer)).toBeVisible();
  await tap(page, '保存');
  await expect(shown(page, '街道名称')).toBeVisible();
  // Save was tapped twice, but the array must hold exactly one call: the second tap has to notice
  // that the texts were already stored.
  await expect
    .poll(() => callsOf(sandbox, 'addSeo'))
    .toMatchObject([{ type: 'cityIndex', content: expect.stringContaining('{街道名称} 附近') }]);
});
