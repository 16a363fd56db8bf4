/*
 * Takes companies through their onboarding, then changes their settings and balance as the
 * platform's staff and as their own people. The steps of an onboarding are saved one by one with
 * companySettled, and the settleNode of the recorded calls shows which were sent, repeated or held
 * back. Several tests hold a live record of the sandbox and alter it while a form is open, which
 * plays a colleague working at the same time; the save that follows must keep those changes.
 * Failures, lost answers and an expired session are ordered just before the tap that meets them.
 */
import type { Page } from '@playwright/test';
import { suzhou, wuxi } from '../sandbox/areas/organization/companies';
import { companyRecords } from '../sandbox/areas/organization/companyRecords';
import { enter, fillAccount, openScreen, skipIntro } from './steps';
import { callsOf, control, expect, goBack, labelled, noAnswer, shown, tap, test, type } from './walk';

const platform = { company: 'SZ_000', employee: 'admin' };
const name = '太仓浏河房产经纪有限公司';

async function upload(page: Page, place: string) {
  // The wait is started before the click so that the chooser's event can't be missed.
  const asked = page.waitForEvent('filechooser');
  await page.getByLabel(place).first().click();
  await (await asked).setFiles('sandbox/media/room.jpg');
}

async function choose(page: Page, field: string, ...steps: string[]) {
  await tap(page, field);
  // The sheet has to be open before its options are tapped and gone before the next field is,
  // because its button has the same name in every sheet.
  await expect(control(page, '确定')).toBeVisible();
  for (const step of [...steps, '确定']) await tap(page, step);
  await expect(control(page, '确定')).toBeHidden();
}

async function fillFacts(page: Page) {
  // The keys are the labels of the form's fields.
  const facts = {
    公司名称: name,
    公司别名: '浏河房产',
    推广简称: '浏河房产',
    营业执照号码: '91320585MA1W000001',
    法人姓名: '陆建华',
    法人电话: '13862190001',
    法人身份证: '320522197501011234',
    姓名: '陆建华',
    职位: '总经理',
    手机号码: '13862190001',
  };
  // The match is exact because 姓名 is also part of 法人姓名.
  for (const [field, text] of Object.entries(facts)) await page.getByLabel(field, { exact: true }).first().fill(text);
  await choose(page, '来源');
  for (const place of ['请上传营业执照扫描件', '上传身份证正面', '上传身份证反面', '上传头像'])
    await upload(page, place);
  await choose(page, '所在地址', '苏州', '工业园区', '湖东');
  await choose(page, '主营城市', '苏州');
  await tap(page, '公司详细地址');
  // The map may move once more as it opens; nothing can be confirmed meanwhile.
  await expect(async () => {
    // A tap that the moving map ignores leaves the button visible; after two seconds the check
    // fails and toPass runs both lines again.
    await tap(page, '确定');
    await expect(control(page, '确定')).toBeHidden({ timeout: 2000 });
  }).toPass();
}

test('a new company is entered once, whatever fails on the way, and waits in the list for the rest', async ({
  page,
  sandbox,
}) => {
  await enter(page, platform);
  await openScreen(page, 'CompanyList');
  await labelled(page, '公司入驻').click();
  await fillFacts(page);
  // The first step is saved, but the record that the next one starts from can't be loaded.
  sandbox.order('companyDetail', { code: 50000, message: '系统繁忙' });
  await tap(page, '下一步');
  // Only loading failed, so refreshing is enough to go on; the first step isn't entered again.
  await tap(page, '刷新');
  await tap(page, '资讯');
  await control(page, '基本信息').click();
  await expect(labelled(page, '公司名称')).toHaveValue(name);
  await tap(page, '下一步');
  await expect(page.getByRole('checkbox', { name: '资讯' })).not.toBeChecked();
  await tap(page, '下一步');
  await expect(shown(page, '免费数量设置')).toBeVisible();
  await goBack(page);

  await type(page, '搜索公司名称', name);
  // Two of the five steps are saved, hence 40%.
  await expect(shown(page, '进度:40%')).toBeVisible();
  const steps = callsOf(sandbox, 'companySettled');
  // The first step is sent twice because the user went back to it. The first call has no id, as
  // the company doesn't exist yet; the later ones carry the id it was given, so they change that
  // company instead of creating another.
  expect(steps.map(({ settleNode }) => settleNode)).toEqual([1, 1, 2]);
  expect(steps[0]).not.toHaveProperty('id');
  expect(steps[1]?.id).toEqual(expect.any(String));
  expect(steps[2]?.id).toBe(steps[1]?.id);
});

test('an onboarding goes on where it was left, and the company gains cities one after the other', async ({
  page,
  sandbox,
}) => {
  const half = '湖州太湖居房产经纪有限公司';
  await enter(page, platform);
  await openScreen(page, 'CompanyList');
  await type(page, '搜索公司名称', half);
  await expect(shown(page, '进度:40%')).toBeVisible();
  await tap(page, '继续入驻');
  for (const count of ['电脑/手机授权数(个)', '员工账号数(个)', '分机号', 'DID号'])
    await labelled(page, count).fill('5');
  await labelled(page, 'AI免费通话时长(小时)').fill('0');
  await tap(page, '开通时间');
  // The period takes two taps, one for its first day and one for its last.
  for (const day of ['5', '20']) await control(page, day).click();
  await tap(page, '确定');
  for (const shownNumber of ['显示经纪人号码', '显示客户真实号码']) await tap(page, shownNumber);
  sandbox.order('companySettled', { code: 50000, message: '系统繁忙' });
  await tap(page, '下一步');
  await expect(shown(page, /系统繁忙/)).toBeVisible();
  // Nothing is filled in again after the refusal, so the form must have kept its values.
  await tap(page, '下一步');
  await tap(page, '移动端');
  await tap(page, '下一步');
  // This step is stopped before it is sent: the calls compared at the end contain a single 4.
  // Tapping 移动端 once more lifts the objection.
  await expect(shown(page, '请选择开通时间')).toBeVisible();
  await tap(page, '移动端');
  await tap(page, '下一步');
  await tap(page, '完成');
  await expect(shown(page, '公司入驻完成')).toBeVisible();
  // A colleague whose list is older can't begin it again.
  const id = companyRecords(sandbox.firm).find((one) => one.name === half)?.companyId ?? '';
  await openScreen(page, 'SettleCompany', { id, settleNode: 1 });
  await tap(page, '下一步');
  await expect(shown(page, '该公司已入驻完成')).toBeVisible();

  await expect(shown(page, '进度:40%')).toBeHidden();
  await control(page, half).click();
  for (const [city, count] of [
    ['无锡', 1],
    ['上海', 2],
  ] as const) {
    await tap(page, '追加');
    await tap(page, city);
    await tap(page, '确定');
    // Waiting for the new count makes sure that the first city is stored before the second is
    // added to it.
    await expect(shown(page, `次营城市(${count})`)).toBeVisible();
  }
  // The 3 appears twice for the refused save and its repetition. The attempt to begin a finished
  // onboarding again has left no call here.
  expect(callsOf(sandbox, 'companySettled').map(({ settleNode }) => settleNode)).toEqual([3, 3, 4, 5]);
});

test('what was typed in an onboarding waits in its steps, and undoes nothing that others have changed since', async ({
  page,
  sandbox,
}) => {
  // This is the sandbox's own record, not a copy: writing to it acts as a colleague's change, and
  // reading it shows what the app has saved.
  const company = companyRecords(sandbox.firm).find(({ settleNode }) => settleNode === 4);
  if (!company) throw new Error('no company');
  const { companyId: id, companyAlias: alias = '' } = company;
  // Parsed anew at each call, so that it reflects the latest save.
  const opening = () => JSON.parse(company.authorizedOpening ?? '{}');
  await enter(page, platform);
  await openScreen(page, 'SettleCompany', { id, settleNode: 2 });
  await labelled(page, '小号免费数量').fill('9');
  // The step is left without saving, so the 9 exists only as typed text from here on.
  await control(page, '基本信息').click();
  await labelled(page, '公司别名').fill('南湖新家');
  // The session ends while the next step is being loaded, which forces a new login between typing
  // and saving.
  sandbox.order('companyDetail', { expired: true });
  await tap(page, '下一步');
  await tap(page, '账号登录');
  await fillAccount(page, platform);
  await tap(page, '登录');
  await skipIntro(page);

  company.legalPersonName = '顾海棠';
  // Both changes touch fields that the user hasn't typed in, one of them inside the same JSON text
  // as the 9.
  company.authorizedOpening = JSON.stringify({ ...opening(), accountCount: '75' });
  await openScreen(page, 'SettleCompany', { id, settleNode: 2 });
  // The same parameters opened the step with the quantities before; now the user is back at the
  // basic information, where the login interrupted the work.
  await expect(labelled(page, '公司别名')).toHaveValue('南湖新家');
  // The alias is stored though the answer is lost; then the old one is put back.
  sandbox.order('companySettled', { lost: true });
  await tap(page, '下一步');
  await expect(shown(page, noAnswer)).toBeVisible();
  await expect.poll(() => company.companyAlias).toBe('南湖新家');
  // The old alias equals what the form once loaded, yet it has to be sent, because the unanswered
  // save has replaced it in the record.
  await labelled(page, '公司别名').fill(alias);
  await tap(page, '下一步');
  await tap(page, '资讯');
  expect(company).toMatchObject({ companyAlias: alias, legalPersonName: '顾海棠' });
  await tap(page, '下一步');
  await expect(labelled(page, '小号免费数量')).toHaveValue('9');
  await tap(page, '下一步');
  await expect(shown(page, 'C端展现地域')).toBeVisible();
  // Three sources meet in one JSON text: the typed 9, the colleague's 75 and a seat count that
  // nobody touched.
  expect(opening()).toMatchObject({ smallQuantity: '9', accountCount: '75', seat: 20 });
});

test('what is changed of a company leaves alone what others have changed meanwhile', async ({ page, sandbox }) => {
  await enter(page, platform);
  sandbox.order('companyBalance', { code: 50000, message: '系统繁忙' });
  await openScreen(page, 'CompanyDetail', { id: wuxi });
  await expect(shown(page, '剩余资源数：120')).toBeVisible();
  // A balance that can't be loaded shows as a dash and doesn't keep the rest of the page away.
  await expect(control(page, '—').first()).toBeVisible();

  const company = companyRecords(sandbox.firm).find(({ companyId }) => companyId === wuxi);
  if (!company) throw new Error('no company');
  // The open page still shows older settings. Saving 45 must change that one value in the stored
  // text and leave the 77 alone.
  company.authorizedOpening = JSON.stringify({ seat: 77, accountQuantity: '30' });
  await tap(page, '编辑');
  await labelled(page, '员工账号数量').fill('45');
  await tap(page, '确定');
  await expect(control(page, '45')).toBeVisible();
  await expect(control(page, '77')).toBeVisible();

  // Nothing is set for it yet: the first switch makes the record, the second one changes it.
  for (const kind of ['虚号', '实号']) {
    await page.getByRole('switch', { name: kind }).click();
    await tap(page, '不下发');
    await expect(page.getByRole('switch', { name: kind })).not.toBeChecked();
  }
  expect(callsOf(sandbox, 'addCompanyConfig')).toEqual([{ companyId: wuxi, resourceConfig: '{"falseFlag":false}' }]);
  // The second switch is merged into the record made by the first; sending trueFlag alone would
  // drop falseFlag.
  await expect
    .poll(() => callsOf(sandbox, 'editCompanyConfig')[0]?.resourceConfig)
    .toBe('{"falseFlag":false,"trueFlag":false}');

  await labelled(page, '修改资源数量').click();
  await labelled(page, '资源数量').fill('30');
  await labelled(page, '备注').fill('补偿');
  sandbox.order('addOrSubResourceNum', { lost: true });
  await tap(page, '确定');
  await expect(shown(page, '没有收到结果，可能已经成功，请核对后再重试')).toBeVisible();
  // 120 + 30 = 150, so the change was made although its answer was lost. Repeating it would add
  // another 30, hence the question.
  await expect(shown(page, '剩余资源数：150')).toBeVisible();
  await tap(page, '确定');
  await expect(shown(page, '确认再次提交')).toBeVisible();
  await tap(page, '取消');
  expect(callsOf(sandbox, 'addOrSubResourceNum')).toHaveLength(1);
});

test('its own people change nothing of a company that is the platform’s, and fill its account', async ({ page }) => {
  await enter(page, { employee: 'admin' });
  await openScreen(page, 'CompanyDetail', { id: suzhou });
  await expect(shown(page, '12,680.50')).toBeVisible();
  // The balance is awaited first; on a page still loading, these checks would pass without proving
  // anything.
  for (const text of ['功能配置', '追加', '编辑']) await expect(control(page, text)).toBeHidden();
  await expect(labelled(page, '修改资源数量')).toBeHidden();
  await tap(page, '充值余额');
  await tap(page, '￥2000');
  await tap(page, '充值2000，确认并支付');
  await tap(page, '支付');
  await tap(page, '恭喜您支付成功~');
  await expect(shown(page, '公司详情')).toBeVisible();
  // Closing the success message leads back to the company, whose balance has to be read again:
  // 12,680.50 + 2,000.
  await expect(shown(page, '14,680.50')).toBeVisible();
});
