/*
 * Walks seats and virtual numbers through their whole life in the app: handed out by the platform,
 * linked and emptied by a firm, given back, deleted. The steps go through the screens, while the
 * sandbox behind them is told how to answer and then asked which calls it received. Each test
 * builds on its own earlier steps, so their order matters: a seat needs a person before it takes
 * numbers, and a number must be taken back before it is deleted here. The last test also changes
 * the sandbox's data directly, to play a change made by somebody else.
 */
import { seats } from '../sandbox/areas/call/seats';
import { enter, openScreen, swipeTo } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test, type } from './walk';

test('the platform hands out a seat, and the firm makes it work, empties it and gives it back', async ({
  page,
  browser,
  sandbox,
}) => {
  // The platform's administrator works in a page of their own, so that the firm's page starts
  // without a sign-in. A page opened from the browser directly needs the sandbox's address given
  // to it.
  const platform = await browser.newPage({ baseURL: sandbox.url });
  await enter(platform, { company: 'SZ_000', employee: 'admin' });
  await platform.getByRole('tab', { name: '我的' }).click();
  for (const one of ['坐席管理', '分配坐席', '选择分配公司', '苏州栖岸房产经纪有限公司', '确定'])
    await tap(platform, one);
  // The slow answer keeps the first request open while the second click of the double click
  // arrives. A button that didn't lock itself would send the seat twice.
  sandbox.order('distributeSeat', { delay: 300 });
  await control(platform, '确认并分配').dblclick();
  await expect(shown(platform, 'ZX80024')).toBeVisible();
  // An array in toMatchObject must also match in length, so a second call would fail here as well
  // as a wrong count.
  await expect.poll(() => callsOf(sandbox, 'distributeSeat')).toMatchObject([{ count: 1 }]);
  await platform.close();

  await enter(page);
  await page.getByRole('tab', { name: '我的' }).click();
  for (const one of ['坐席管理', 'ZX80024']) await tap(page, one);
  // Several sections have a button with this text, so it is picked by its place among the visible
  // ones, counted from zero: add(0) is the first section, add(1) the second.
  const add = (nth: number) => page.getByText('关联', { exact: true }).filter({ visible: true }).nth(nth).click();
  // Picks the names one after the other and confirms once. Without names it just confirms, which
  // serves the choice made with checkboxes further down.
  const choose = async (...names: string[]) => {
    for (const name of names) await tap(page, name);
    await tap(page, '确定');
    await expect(shown(page, '操作成功')).toBeVisible();
    // The message can appear while the sheet is still there. The next step waits for the sheet to
    // go, or its tap could meet the old one.
    await expect(control(page, '确定')).toBeHidden();
  };
  // With nobody bound to the seat, this tap brings a refusal with a way to choose a person. The
  // same tap after that choice leads to the numbers.
  await add(0);
  await expect(shown(page, '当前坐席未绑定人员，无法关联AI小号')).toBeVisible();
  await tap(page, '去关联');
  await type(page, '请输入搜索内容', '何静');
  await choose('何静');
  await expect(control(page, '更换人员')).toBeVisible();
  await add(0);
  await choose('051266180105');
  await add(1);
  await choose('17051280037', '17051280031');
  await expect(shown(page, '17051280031')).toBeVisible();
  await labelled(page, '新房操作').click();
  // Waits for the menu: the sections behind it have a "关联" of their own.
  await expect(control(page, '清空')).toBeVisible();
  await tap(page, '关联');
  await page.getByRole('checkbox').filter({ visible: true }).first().click();
  await page.getByRole('checkbox').filter({ visible: true }).nth(1).click();
  await choose();
  await expect(control(page, '新房（2）')).toBeVisible();

  // Cancelling the warning clears nothing.
  await tap(page, '更多');
  // Goes as far as the warning and leaves the answer to the caller. Two controls share the label
  // 清空, so the wait between the taps makes sure that the second one meets the new step and not the
  // menu again.
  const clear = async () => {
    await tap(page, '清空');
    await expect(control(page, '清空分机号')).toBeVisible();
    await tap(page, '清空');
    await expect(shown(page, '清空操作无法撤回，请慎重！')).toBeVisible();
  };
  await clear();
  await labelled(page, '关闭').click();
  await expect(shown(page, '清空操作无法撤回，请慎重！')).toBeHidden();
  // The walk has been through the whole dialog once by now, and closing it must not have sent
  // anything.
  expect(callsOf(sandbox, 'unBindExt')).toHaveLength(0);
  for (const answer of ['保留唯一绑定', '全部清除']) {
    // Waits until the last message is gone: taken for that of this step, it would let the next one begin too early.
    await expect(shown(page, '操作成功')).toBeHidden();
    await clear();
    await tap(page, answer);
    await expect(shown(page, '操作成功')).toBeVisible();
  }
  await expect(shown(page, '暂无数据~')).toBeVisible();
  // The calls stand in the order of the loop: keeping the unique bindings sends forceType false,
  // clearing everything sends true. The cancelled attempt adds no third entry.
  await expect.poll(() => callsOf(sandbox, 'unBindExt')).toMatchObject([{ forceType: false }, { forceType: true }]);
  await goBack(page);
  await expect(shown(page, '暂无新房分机号~')).toBeVisible();

  // The first tap opens the question, the second answers it.
  await tap(page, '回退坐席');
  await tap(page, '回退');
  await expect(shown(page, '购买坐席')).toBeVisible();
  await expect(shown(page, 'ZX80024')).toBeHidden();
  // The seat is no longer the firm's, and nobody asks for it.
  await expect(shown(page, /坐席不存在/)).toBeHidden();
});

test('a virtual number comes to the platform, goes to a firm and back, and is deleted', async ({ page, sandbox }) => {
  const number = '17051289999';
  await enter(page, { company: 'SZ_000', employee: 'admin' });
  await openScreen(page, 'SeatManagers');
  for (const one of ['小号', '新增小号']) await tap(page, one);
  await labelled(page, '小号').fill(number);
  await tap(page, '确定创建');
  // The form names all that is missing in one message. The number has been filled in already and
  // so isn't among the four.
  await expect(shown(page, '请选择显示设置、归属地不得为空、请选择归属、请选择来源')).toBeVisible();
  await labelled(page, '归属地').fill('苏州');
  for (const one of ['显示设置', '显小号', '确定', '归属', '虚商', '确定', '来源', '阿里', '确定'])
    await tap(page, one);
  // The order holds for one call: the first attempt is refused, the form stays filled in, and the
  // same button gets through the second time.
  sandbox.order('addPhones', { code: 50001, message: '系统繁忙' });
  await tap(page, '确定创建');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await tap(page, '确定创建');
  await expect(control(page, '确定创建')).toBeHidden();
  // Two calls, the refused and the accepted one. The tap on the incomplete form sent nothing, or
  // there would be three.
  await expect.poll(() => callsOf(sandbox, 'addPhones')).toHaveLength(2);

  // The search takes a part of the number: 89999 are the last five digits of 17051289999, and they
  // match this one alone.
  await type(page, '请搜索', '89999');
  await expect(shown(page, '共1条数据')).toBeVisible();
  await tap(page, number);
  await tap(page, '立即分配');
  for (const one of ['苏州栖岸房产经纪有限公司', '确定']) await tap(page, one);
  await expect(control(page, '立即关联')).toBeVisible();
  await tap(page, '回收');
  await expect(shown(page, `确认回收该小号（回收后当前公司将无法使用该小号）?`)).toBeVisible();
  await tap(page, '回收');
  await expect(control(page, '立即分配')).toBeVisible();
  await tap(page, '删除');
  await expect(shown(page, `确认删除该小号【${number}】？`)).toBeVisible();
  await tap(page, '删除');
  await expect(shown(page, '暂无数据~')).toBeVisible();
  // After the deletion the app must not ask for the number again, which would bring up this
  // message.
  await expect(shown(page, /小号不存在/)).toBeHidden();

  for (const one of ['智慧AI', '02583190107']) await tap(page, one);
  await labelled(page, '分配').click();
  for (const one of ['苏州栖岸房产经纪有限公司', '确定']) await tap(page, one);
  await expect(control(page, '绑定公司（1）')).toBeVisible();
});

test('a number that is given out appears in the list behind', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'SeatManagers');
  await tap(page, '智慧AI');
  await tap(page, '17051280106');
  await expect(control(page, '绑定坐席（0）')).toBeVisible();
  await labelled(page, '分配').click();
  for (const one of ['萧逸', '确定']) await tap(page, one);
  await expect(control(page, '绑定坐席（1）')).toBeVisible();
  await goBack(page);
  // The list was loaded before the number was given out, so it has to learn of the change made on
  // the screen above it.
  await expect(shown(page, '共分配了1坐席')).toBeVisible();

  await openScreen(page, 'PhoneDetail', { phoneNo: '17051280031' });
  for (const one of ['退回', '退回']) await tap(page, one);
  await expect(control(page, '未分配')).toBeVisible();

  await openScreen(page, 'PhoneDetail', { phoneNo: '17051280013' });
  await swipeTo(page, control(page, 'ZX80005'), '解绑');
  await tap(page, '解绑');
  await expect(control(page, '立即关联')).toBeVisible();
  // Releasing a seat and linking one use the same call and differ in type: 2 here, 1 at the end of
  // this test.
  await expect.poll(() => callsOf(sandbox, 'phoneRelatedPerson')).toMatchObject([{ seatNo: 'ZX80005', type: 2 }]);

  // The seat goes to somebody else while it is being chosen.
  const [seat, other] = ['ZX80005', 'ZX80006'].map((no) => seats(sandbox.firm).find(({ seatNo }) => seatNo === no));
  // The chooser lists people, not seats, so the name to tap is looked up from whoever holds
  // ZX80005 in the sandbox.
  const name = sandbox.firm.employees.find(({ employeeId }) => employeeId === seat?.distributeEmployeeId)?.name;
  for (const one of ['立即关联', name ?? '']) await tap(page, one);
  // This comes after the tap on the name and before the confirmation. It has to reach the
  // sandbox's own record of the seat, as the app reads the new holder from there.
  Object.assign(seat ?? {}, { distributeEmployeeId: other?.distributeEmployeeId });
  await tap(page, '确定');
  // Index 1 skips the release made above. The call carries the id of the new holder, so the app
  // can't have sent the one that came with the list.
  await expect
    .poll(() => callsOf(sandbox, 'phoneRelatedPerson')[1])
    .toMatchObject({ seatNo: 'ZX80005', type: 1, distributeEmployeeId: other?.distributeEmployeeId });
});
