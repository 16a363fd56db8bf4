/*
 * Records a call script in three sections and lets a robot use it on a customer. The first
 * recording fails to be stored, the second is stored while the third is being made, so the test
 * shows that each one lands in its own section. A second test opens a script whose details fail to
 * load. Storing begins with 完成录音, which is why the orders for the sandbox stand right before that
 * tap.
 */
import type { Page } from '@playwright/test';
import { addCustomer } from './customers';
import { enter } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test } from './walk';

const sections = ['开头语', '加深介绍', '结束语'];

/**
 * The button reads the same in each section, so it is looked for beside the section's own field.
 */
const record = (page: Page, section: string) =>
  labelled(page, section).locator('xpath=..').getByText('开始录音').click();

/**
 * Leaves the recording paused, neither finished nor stored. The caller goes on from there.
 */
async function speak(page: Page) {
  await labelled(page, '录音').click();
  await labelled(page, '暂停录音').click();
}

test('a script is recorded section by section, with nothing lost or mixed up, and a robot says it to a customer', async ({
  page,
  sandbox,
}) => {
  // Added before the app opens; the call at the end of the test needs this customer.
  addCustomer(sandbox.firm, '沈清和');
  await enter(page);
  await tap(page, '智慧AI');
  await labelled(page, '新增').click();
  // Below the menu lies a tab of the same name as its last line.
  await expect(control(page, 'AI呼叫')).toBeVisible();
  await tap(page, '话术');
  await tap(page, '选择');
  await tap(page, '竹辉澜庭');
  await tap(page, '确定');
  await expect(labelled(page, '话术名称')).toHaveValue(/^竹辉澜庭\d{14}林晓雯$/);
  for (const section of sections) await labelled(page, section).fill(`${section}\n请听`);

  await record(page, '开头语');
  await speak(page);
  sandbox.order('getUploadSign', { code: 50001, message: '系统繁忙' });
  await labelled(page, '完成录音').click();
  await expect(shown(page, '录音处理错误')).toBeVisible();
  // After the failure the recording can't be continued, but finishing it again stores it without
  // speaking anew.
  await expect(labelled(page, '继续录音')).toBeHidden();
  await labelled(page, '完成录音').click();
  await expect(labelled(page, '删除开头语录音')).toBeVisible();
  await goBack(page);
  await expect(shown(page, '是否确认退出并返回（已完成的录音不保存）？')).toBeVisible();
  await tap(page, '取消');

  // The sheet is closed while the recording is being stored, and the next section is opened.
  await record(page, '加深介绍');
  await speak(page);
  // The delay lets the second recording arrive only after the sheet of the third section has
  // opened.
  sandbox.order('getUploadSign', { delay: 1500 });
  await labelled(page, '完成录音').click();
  await labelled(page, '关闭').click();
  await record(page, '结束语');
  await speak(page);
  // Attached is enough here, because the open sheet may cover the section.
  await expect(labelled(page, '删除加深介绍录音')).toBeAttached();
  // The third recording is only paused, so the script can't be saved yet. That it can still be
  // continued shows that the late arrival of the second one didn't end it.
  await expect(control(page, '保存')).toBeDisabled();
  await labelled(page, '继续录音').click();
  await labelled(page, '完成录音').click();

  await control(page, '保存').dblclick();
  await expect(shown(page, '操作成功')).toBeVisible();
  const saved = callsOf(sandbox, 'addProcedure') as Record<string, string>[];
  // The expected list has one entry, so the double click may save only once. The line breaks typed
  // into the texts are gone: “开头语\n请听” is sent as “开头语请听”.
  expect(saved).toMatchObject([{ scriptType: 1, intro: '开头语请听', deep: '加深介绍请听', hangUp: '结束语请听' }]);
  const [{ introRecord, deepRecord, hangUpRecord } = {}] = saved;
  // Three different values mean that no recording was used for two sections.
  expect(new Set([introRecord, deepRecord, hangUpRecord]).size).toBe(3);

  await labelled(page, '新增').click();
  await tap(page, 'AI呼叫');
  await tap(page, '客户');
  await tap(page, '沈清和');
  await tap(page, '确定');
  await tap(page, '话术');
  await tap(page, '竹辉澜庭');
  await tap(page, '确定');
  await tap(page, '确认创建');
  await tap(page, '立即拨打');
  // The robot takes a while to get to the customer, hence the longer wait.
  await shown(page, '沈清和').click({ timeout: 20_000 });
  await expect(shown(page, '开头语请听')).toBeVisible();
  await tap(page, '介入通话');
  await expect(control(page, '正在介入中...')).toBeVisible();
  await tap(page, '挂断');
  await tap(page, '继续任务');
  await expect(shown(page, '任务已结束')).toBeVisible();
  await expect(shown(page, '已完成')).toBeVisible();
});

test('a script that did not load is not taken for a new one', async ({ page, sandbox }) => {
  await enter(page);
  await tap(page, '智慧AI');
  await tap(page, '话术');
  await page.getByText(/^独墅湖高教区.*\d{14}/).click();
  await expect(control(page, '编辑话术')).toBeVisible();
  sandbox.order('procedureDetail', { code: 50001, message: '系统繁忙' });
  await tap(page, '编辑话术');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  // An empty form that could be saved would overwrite the script or add another, so no save button
  // may appear.
  await expect(control(page, '保存')).toBeHidden();
});
