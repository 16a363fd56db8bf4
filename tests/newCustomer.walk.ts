/*
 * Walks through entering a customer while things go wrong: missing fields, a reload, a lost
 * upload, no network and a lost answer. Helpers inside the first test choose options, add a
 * project and upload a photo, and each step builds on the form left by the step before. What
 * reached the sandbox is then compared with what was typed. The second test ends the session
 * instead, and expects the half-filled form, with the colleague chosen in it, after a new sign-in.
 */
import { readFile } from 'node:fs/promises';
import { newHouses } from '../sandbox/areas/newHouse/newHouses';
import { employeeId } from '../sandbox/areas/organization/employees';
import { dictionaryOf } from '../sandbox/areas/setting/dictionary';
import { enter, skipIntro } from './steps';
import { callsOf, control, expect, labelled, loseUploads, noAnswer, shown, tap, test, type } from './walk';

test('a new customer, from an empty form to the note on the first viewing', async ({ page, context, sandbox }) => {
  const { firm } = sandbox;
  // Takes the ids of the entries named 在售. Returning an empty array for the others makes `flatMap`
  // drop them, which leaves a flat list to compare the sales status with.
  const onSale = dictionaryOf(firm).flatMap((entry) => (entry.name === '在售' ? entry.id : []));
  const { residentialQuartersName: house = '', newHouseNo } =
    newHouses(firm).find((one) => one.cityCode === '320500' && onSale.includes(one.sellStatus ?? '')) ?? {};
  // Waits for the picker to be gone before returning, so that the next tap can't land on the 确定 of
  // one that is still closing.
  const choose = async (field: string, option: string) => {
    await tap(page, field);
    await tap(page, option);
    await tap(page, '确定');
    await expect(control(page, '确定')).toBeHidden();
  };
  // The search has to leave exactly one project, which the 1 in 全选（1） confirms before the project
  // is ticked.
  const addHouse = async () => {
    await shown(page, '添加').click();
    await type(page, '请输入搜索内容', house);
    await expect(shown(page, '全选（1）')).toBeVisible();
    await tap(page, house);
    await expect(shown(page, '已选1个')).toBeVisible();
    await tap(page, '确定');
    await expect(shown(page, '已选1个')).toBeHidden();
  };
  const photo = async (name: string) => {
    // The wait starts before the click, since the file chooser may open at once and its event
    // would be missed.
    const asked = page.waitForEvent('filechooser');
    await labelled(page, '上传客户头像').click();
    await (await asked).setFiles({ name, mimeType: 'image/jpeg', buffer: await readFile('sandbox/media/room.jpg') });
  };
  await enter(page);
  await tap(page, '客户');
  await tap(page, '新增');
  await tap(page, '保存');
  await expect(shown(page, '姓名不得为空、请选择性别、电话1不得为空、意向地址不得为空')).toBeVisible();

  await photo('stored.jpg');
  await labelled(page, '姓名').fill('沈清和');
  await tap(page, '女');
  // Too short on purpose: the save below must be refused for the number, and the reload then has a
  // form with content to bring back.
  await labelled(page, '电话1').fill('139');
  await tap(page, '100-120万');
  await tap(page, '90-100㎡');
  await choose('来源', '网络');
  await choose('投放渠道', '抖音');
  await addHouse();
  await tap(page, '保存');
  await expect(shown(page, '请输入合法的号码')).toBeVisible();
  await labelled(page, '电话1').fill('13912345678');

  // The system closes the app while the agent is elsewhere.
  await page.reload();
  await tap(page, '客户');
  await tap(page, '新增');
  await expect(shown(page, '已恢复上次未保存的内容')).toBeVisible();

  await loseUploads(page, 1);
  // Listening starts before the upload, and the failure is awaited before the network is cut, so
  // that it belongs to the photo and not to the save.
  const refused = page.waitForEvent('requestfailed');
  await photo('lost.jpg');
  await refused;
  // This attempt doesn't reach the sandbox, which is why one call in all is expected further down.
  await context.setOffline(true);
  await tap(page, '保存');
  await expect(shown(page, noAnswer)).toBeVisible();
  await context.setOffline(false);
  sandbox.order('addCustomer', { delay: 500 });
  // The answer is held back for 500 ms, so the second click falls while the first save is still
  // running and must not create a second customer. `force` skips Playwright's checks that the
  // button is ready to be clicked.
  await control(page, '保存').dblclick({ force: true });
  await expect(shown(page, '新增成功')).toBeVisible();
  const sent = callsOf(sandbox, 'addCustomer');
  expect(sent).toHaveLength(1);
  // The ranges are split into bounds, so 100-120万 becomes 100 and 120. The avatar is still the
  // first photo: the upload that failed must not replace or clear it.
  expect(sent[0]).toMatchObject({
    customerAvatar: expect.stringMatching(/stored\.jpg$/),
    intentionHouseNo: newHouseNo,
    budgetMin: '100',
    budgetMax: '120',
    sizeMin: '90',
    sizeMax: '100',
    mcContactsSave: { name: '沈清和', sex: '女', phone: '13912345678' },
  });

  await shown(page, '写跟进').click();
  await choose('申请', '带看');
  await addHouse();
  await labelled(page, '购房原因').fill('孩子后年上小学，先看学区');
  await labelled(page, '交通工具/车牌').fill('地铁三号线');
  // Here the answer goes missing, so the app can't know whether the note was saved. The next save
  // therefore asks first, and 再次提交 confirms it.
  sandbox.order('addCustomerFollow', { missing: true });
  await tap(page, '保存');
  await expect(shown(page, noAnswer)).toBeVisible();
  await expect(labelled(page, '购房原因')).toHaveValue('孩子后年上小学，先看学区');
  for (const one of ['保存', '再次提交']) await tap(page, one);
  await expect(shown(page, '保存成功')).toBeVisible();
  await tap(page, '跟进');
  await expect(shown(page, '孩子后年上小学，先看学区')).toBeVisible();
  await expect(shown(page, house)).toBeVisible();
});

test('whoever is to look after a new customer stays with the form when the sign-in ends', async ({ page, sandbox }) => {
  const colleague = '陈浩';
  await enter(page);
  await tap(page, '客户');
  await tap(page, '新增');
  await labelled(page, '姓名').fill('沈清和');
  await tap(page, '更换');
  await type(page, '请输入搜索内容', colleague);
  await tap(page, colleague);
  await tap(page, '确定');
  await expect(control(page, '确定')).toBeHidden();
  await expect(control(page, colleague)).toBeVisible();

  // Ends the session that the latest request was made with, found by its authorization header. It
  // has to come after the form is filled, as the form is what must outlast the session.
  sandbox.firm.sessions.end(sandbox.requests.at(-1)?.headers.authorization);
  sandbox.push(employeeId(2), { type: 12, title: '系统通知' });
  await tap(page, '账号登录');
  await tap(page, '林晓雯');
  await skipIntro(page);
  await tap(page, '客户');
  await tap(page, '新增');
  await expect(labelled(page, '姓名')).toHaveValue('沈清和');
  await expect(control(page, colleague)).toBeVisible();
});
