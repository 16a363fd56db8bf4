/*
 * Finds customers by text, level, city and department. The first walk sets a search, a filter and
 * an order, meets them again after a reload, and moves the page's clock on by days to see them
 * gone; the second picks two employees of one shop and clears them again. In the first,
 * expectFound and expectAfresh describe the list with and without these settings, so that the same
 * checks serve before and after each change.
 */
import { day } from '../sandbox/durations';
import { addCustomer } from './customers';
import { enter, startAtNoon } from './steps';
import { expect, expectAbove, goBack, labelled, shown, tap, test, type } from './walk';

const levelA = 'KV601799756242485248220';

test('what finds a customer is kept for the day, and the next day starts afresh', async ({ page, sandbox }) => {
  const { firm } = sandbox;
  // The customers differ so that each setting shows: 贺兰亭 doesn't match the text 沈清, 沈清扬 has the
  // most points but is given no level and drops out by the filter, and 沈清越 with 95 points belongs
  // above 沈清和 with 90.
  addCustomer(firm, '沈清和', { levelId: levelA, perfectPoint: 90 });
  addCustomer(firm, '沈清越', { levelId: levelA, perfectPoint: 95 });
  addCustomer(firm, '沈清扬', { perfectPoint: 99 });
  addCustomer(firm, '贺兰亭');
  const noon = await startAtNoon(page, firm);
  await enter(page);
  const expectFound = async () => {
    await expect(shown(page, '沈清和')).toBeVisible();
    await expect(shown(page, '贺兰亭')).toBeHidden();
    await expect(shown(page, '沈清扬')).toBeHidden();
    await expectAbove(page, '沈清越', '沈清和');
  };
  const expectAfresh = async () => {
    await expect(shown(page, '贺兰亭')).toBeVisible();
    await expect(shown(page, '沈清扬')).toBeVisible();
    await expect(shown(page, '苏州')).toBeVisible();
  };

  await tap(page, '客户');
  await expectAfresh();
  await type(page, '请输入搜索内容', '沈清');
  await expect(shown(page, '贺兰亭')).toBeHidden();
  // The filters fold away a moment after the first visit of the day.
  await labelled(page, '展开筛选').click();
  for (const one of ['等级', 'A级', '确定']) await tap(page, one);
  await labelled(page, '排序').click();
  for (const one of ['客户积分从多到少', '确定']) await tap(page, one);
  await expectFound();
  await page.reload();
  await tap(page, '客户');
  await expectFound();

  await shown(page, '苏州').click();
  for (const one of ['上海', '确定']) await tap(page, one);
  await expect(shown(page, '暂无数据~')).toBeVisible();
  await goBack(page);
  // The city is shared between the lists: 上海, chosen among the customers, also stands over the
  // listings.
  await tap(page, '房源');
  await expect(shown(page, '上海')).toBeVisible();
  await goBack(page);

  // Both rounds count from the same noon, so the clock moves one day at a time. The second shows
  // that a search typed on the first new day doesn't outlast that day either.
  for (const later of [1, 2]) {
    await page.clock.setSystemTime(noon + later * day);
    await tap(page, '客户');
    await expectAfresh();
    await type(page, '请输入搜索内容', '贺兰亭');
    await expect(shown(page, '沈清扬')).toBeHidden();
    await goBack(page);
  }
});

test('customers of several employees, found through their department', async ({ page, sandbox }) => {
  const { firm } = sandbox;
  const staff = ['许志强', '宋雨欣', '梁伟'].map((name) => firm.employees.find((one) => one.name === name));
  for (const one of staff) addCustomer(firm, `${one?.name}的客户`, { topEmployeeId: one?.employeeId });
  await enter(page);
  await tap(page, '客户');
  await tap(page, '部门-人员');
  for (const department of ['总部', '园区大区', '园区一店']) await tap(page, department);
  // The name stops at the slash because Playwright matches part of it, so the walk needn't know
  // the total that follows. Only the count of those chosen matters, which goes from 0 to 2.
  await page.getByRole('tab', { name: '人员(0/' }).click();
  await expect(shown(page, '园区一店 | ')).toBeVisible();
  await tap(page, '许志强');
  await tap(page, '宋雨欣');
  await expect(page.getByRole('tab', { name: '人员(2/' })).toBeVisible();
  await tap(page, '确定');
  await expect(shown(page, '梁伟的客户')).toBeHidden();
  await expect(shown(page, '许志强的客户')).toBeVisible();
  await expect(shown(page, '宋雨欣的客户')).toBeVisible();
  await labelled(page, '清除人员').click();
  await expect(shown(page, '梁伟的客户')).toBeVisible();
});
