/*
 * Starts call tasks in two ways: by a robot that calls a customer, and by an agent who calls one
 * customer after another. The first test fails the start after the task was created and then tries
 * to run a second task beside it. The second has no robot and goes through a list by hand. Double
 * clicks stand where a repeated tap could start something twice, and the recorded calls are
 * counted afterwards.
 */
import { addContact } from '../sandbox/areas/customer/contacts';
import { addCustomer, openCustomer } from './customers';
import { enter } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test, type } from './walk';

test('a robot calls a customer: once, however often its start fails, and nobody else meanwhile', async ({
  page,
  sandbox,
}) => {
  const name = '周五前回访沈清和';
  const customer = addCustomer(sandbox.firm, '沈清和');
  // The user is asked which of two numbers to call.
  addContact(customer, { name: '沈清和', phone: '13862100001' }, sandbox.firm);
  await enter(page);
  await openCustomer(page, '沈清和');
  // The slow list gives the user time to type a name before the script arrives.
  sandbox.order('procedureList', { delay: 1500 });
  await tap(page, 'AI拨打');
  await expect(shown(page, '已选中【1】个')).toBeVisible();
  // The script that fits comes late, and with it a name for the task.
  await type(page, '请输入任务名称', `${name}！`);
  await tap(page, '话术');
  await tap(page, '松鹤雅苑');
  await tap(page, '确定');
  // Choosing another script does replace the typed name, so it is typed again below.
  await expect(labelled(page, '任务名称')).toHaveValue(/^松鹤雅苑\d{14}林晓雯$/);
  await type(page, '请输入任务名称', `${name}！`);

  await tap(page, '确认创建');
  // Only the start is refused; the task itself has been created by then.
  sandbox.order('OperateAITask', { code: 50001, message: '系统繁忙' });
  await tap(page, '立即拨打');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await tap(page, '确认创建');
  // `force` skips the checks that Playwright makes before a click, so the second click isn't held
  // back by a button that is busy.
  await control(page, '立即拨打').dblclick({ force: true });
  await expect(shown(page, '任务启动成功')).toBeVisible();
  // One creation for two starts: the second try has to use the task that exists. The name is sent
  // without the “！” that was typed after it.
  await expect
    .poll(() => callsOf(sandbox, 'createAITask'))
    .toMatchObject([{ taskName: name, myCustomerNoList: [customer.myCustomerNo] }]);
  // The refused start and the one that worked. A start from the second click would be a third.
  await expect.poll(() => callsOf(sandbox, 'OperateAITask')).toHaveLength(2);

  await goBack(page);
  await goBack(page);
  await tap(page, '工作台');
  await tap(page, '智慧AI');
  await tap(page, '三月看房客户满意度');
  await tap(page, '重呼');
  await expect(shown(page, '有其他任务正在运行，请检查')).toBeVisible();
  await goBack(page);
  await tap(page, name);
  await tap(page, '暂停');
  // The question has a button with the same text as the one that opened it; the last one is meant.
  await page.getByText('暂停', { exact: true }).last().click();
  await expect(control(page, '继续拨打')).toBeVisible();
  await goBack(page);
  await tap(page, '三月看房客户满意度');
  await tap(page, '重呼');
  await tap(page, '未接通');
  await tap(page, '确认');
  // The same task was refused a moment ago. It may run now because the other one is paused.
  await expect(shown(page, '任务重呼成功')).toBeVisible();
  await expect(shown(page, '进行中')).toBeVisible();
});

test('an agent without a robot calls customers one after the other, each after the follow-up of the one before', async ({
  page,
  sandbox,
}) => {
  // Empty data stands for an agent who has no robot.
  sandbox.order('getAISeatInfo', { data: {} });
  await enter(page);
  await tap(page, '智慧AI');
  await expect(shown(page, '无AI信息')).toBeVisible();
  await tap(page, '知道了');
  await expect(shown(page, '湖东片区改善型客户回访')).toBeVisible();

  // Other tasks have the same button, so it is reached from the task's title by way of the card
  // that holds both.
  const next = control(page, '湖东片区改善型客户回访').locator('xpath=../..').getByText('立即拨打');
  await next.dblclick();
  await expect(shown(page, '正在呼叫')).toBeVisible();
  await expect(shown(page, '4/8')).toBeVisible();
  // The double click may place only one call.
  await expect.poll(() => callsOf(sandbox, 'operateDIDTask')).toHaveLength(1);
  // The next tap doesn't call anybody yet: it leads to the follow-up of the customer just called.
  await next.click();
  await tap(page, '去写跟进');
  await expect(labelled(page, '跟进内容')).toBeVisible();
});
