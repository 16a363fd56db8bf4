/*
 * Adds a quick phrase despite blank input, a refusal and a double tap, then picks it while writing
 * a customer's follow-up.
 */
import { addCustomer, openCustomer } from './customers';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, goBack, shown, tap, test } from './walk';

test('a phrase is kept once, on one line, and offered to the next follow-up', async ({ page, sandbox }) => {
  const name = '沈清和';
  const phrase = '已发送户型图 周末再联系';
  const field = page.getByPlaceholder('请输入快捷跟进内容');
  addCustomer(sandbox.firm, name);
  await enter(page);
  await openScreen(page, 'QuickFollow');
  await page.getByLabel('新增快捷跟进').click();
  await field.fill(' \n ');
  await tap(page, '确定');
  await expect(shown(page, '请输入跟进内容')).toBeVisible();

  // Each run of blanks and line breaks inside becomes one space and those at the ends go, which
  // gives `phrase`.
  const typed = ' 已发送户型图 \n  周末再联系\n';
  await field.fill(typed);
  sandbox.order('addQuickFollow', { code: 50001, message: '系统繁忙' });
  await tap(page, '确定');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  // After a refusal the field keeps the raw text; the tidied form shows in what is sent.
  await expect(field).toHaveValue(typed);
  // The delay keeps the first request under way when the second click lands. Two calls in total
  // are the refused one and a single one for the double click.
  sandbox.order('addQuickFollow', { delay: 500 });
  await control(page, '确定').dblclick({ force: true });
  await expect(field).toBeHidden();
  await expect(shown(page, phrase)).toBeVisible();
  await expect.poll(() => callsOf(sandbox, 'addQuickFollow')).toEqual([{ content: phrase }, { content: phrase }]);

  await goBack(page);
  await openCustomer(page, name);
  await shown(page, '写跟进').click();
  await tap(page, '快捷跟进');
  await tap(page, phrase);
  await tap(page, '确定');
  await expect(page.getByPlaceholder('请输入跟进内容')).toHaveValue(phrase);
});
