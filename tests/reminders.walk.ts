/*
 * Makes a reminder for a customer, first without a connection and then with a double tap, opens it
 * once it is delivered and completes it at the second attempt.
 */
import { reminders } from '../sandbox/areas/follow/reminders';
import { addCustomer, openCustomer } from './customers';
import { enter } from './steps';
import { callsOf, control, expect, labelled, noAnswer, shown, tap, test, type } from './walk';

test('a reminder is made, delivered and completed', async ({ page, context, sandbox }) => {
  const { firm } = sandbox;
  const name = '沈清和';
  const remark = '带上户型图和价格表';
  addCustomer(firm, name);
  // Empties the sandbox's own array in place, so that the message about having no reminders can
  // appear.
  reminders(firm).length = 0;
  await enter(page);
  await expect(shown(page, '暂无新的协同提醒消息~')).toBeVisible();
  await openCustomer(page, name);
  await tap(page, '协同提醒');
  for (const one of ['开始提醒时间', '1小时前', '确定']) await tap(page, one);
  await type(page, '请输入备注内容', remark);
  // Offline, the request does not get to the sandbox, so the single `addRemind` counted later
  // comes from the double click alone. The remark has to survive the failure.
  await context.setOffline(true);
  await tap(page, '保存');
  await expect(shown(page, noAnswer)).toBeVisible();
  await expect(labelled(page, '备注')).toHaveValue(remark);
  await context.setOffline(false);
  sandbox.order('addRemind', { delay: 300 });
  await control(page, '保存').dblclick({ force: true });

  await shown(page, `跟进客户：${name}`).click();
  await expect.poll(() => callsOf(sandbox, 'addRemind')).toHaveLength(1);
  await expect(shown(page, remark)).toBeVisible();
  await expect(control(page, '待完成')).toBeVisible();
  const complete = async () => {
    await labelled(page, '完成提醒').click();
    await tap(page, '完成');
  };
  // The first completion gets no answer and must leave the reminder pending, so that the same
  // steps can be repeated.
  sandbox.order('editRemind', { missing: true });
  await complete();
  await expect(shown(page, noAnswer)).toBeVisible();
  await expect(control(page, '待完成')).toBeVisible();
  await complete();
  await expect(control(page, '已完成')).toBeVisible();
});
