/*
 * Edits dictionaries as the platform's administrator. The first walk adds an entry to the
 * customers' intents and goes back to find it in a filter that was already open; the second makes
 * a dictionary of intervals, renames an entry whose range changes in the sandbox meanwhile, and
 * disables the dictionary. Both check the screens as well as the requests that the sandbox has
 * recorded.
 */
import { dictionaryOf } from '../sandbox/areas/setting/dictionary';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test, type } from './walk';

const platform = { company: 'SZ_000', employee: 'admin' };

test('what is added to a dictionary is offered by the filter of customers at once', async ({ page, sandbox }) => {
  const entry = '先租后买';
  await enter(page, platform);
  await tap(page, '客户');
  await labelled(page, '展开筛选').click();
  await labelled(page, '更多筛选').click();
  // The filter must have shown its choices once before the dictionary changes. Otherwise the new
  // entry could come from a first load, which would prove nothing about an update.
  await expect(control(page, '意向')).toBeVisible();
  await openScreen(page, 'KvConfig');
  await type(page, '请输入搜索条件', '客户意向');
  await shown(page, '求购 | 求租').click();
  await tap(page, '新增');
  await type(page, '请输入字段名称', '求租');
  await tap(page, '确定');
  await expect(shown(page, '该字段名已存在，请检查')).toBeVisible();
  await type(page, '请输入字段名称', entry);
  sandbox.order('addKv', { code: 50001, message: '系统繁忙' });
  await tap(page, '确定');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await tap(page, '确定');
  await expect(shown(page, '共4个')).toBeVisible();
  // sort counts from 0: three entries were there, so the fourth gets 3. at(-1) passes over the
  // refused request, which is recorded too.
  await expect.poll(() => callsOf(sandbox, 'addKv').at(-1)).toMatchObject({ name: entry, sort: 3 });
  await goBack(page);
  await expect(shown(page, `求租 | 租购均可 | ${entry}`)).toBeVisible();
  await goBack(page);
  await expect(control(page, entry)).toBeVisible();
});

test('a dictionary of intervals is made, corrected by two and disabled', async ({ page, sandbox }) => {
  const name = '面积区间';
  await enter(page, platform);
  await tap(page, '我的');
  await labelled(page, '设置').click();
  await tap(page, 'KV字典');
  await labelled(page, '新增字典').click();
  const add = async (...texts: [string, string?, string?]) => {
    await tap(page, '新增');
    // The texts stand in the order of the fields, and those left out are skipped. A start of '0'
    // is still typed, because a string that holds a zero is truthy.
    for (const [i, field] of ['请输入字段名称', '请输入起始值', '请输入结束值'].entries())
      if (texts[i]) await type(page, field, texts[i]);
    await tap(page, '确定');
  };
  await type(page, '请输入字典名称', name);
  await add('小户型');
  // The entry added before has no range, so the change to intervals, once confirmed, empties the
  // list, and 小户型 has to be added again with 0 and 90.
  await tap(page, '区间值');
  await tap(page, '确认更换');
  await expect(shown(page, '共0个')).toBeVisible();
  await add('小户型', '0', '90');
  await expect(shown(page, '0-90')).toBeVisible();
  await tap(page, '保存');
  await expect(shown(page, '新增成功')).toBeVisible();
  await expect
    .poll(() => callsOf(sandbox, 'addKv'))
    .toMatchObject([{ name, children: [{ sort: 0, intervalValue: '0|90' }] }]);

  await type(page, '请输入搜索条件', name);
  await tap(page, name);
  await labelled(page, '编辑小户型').click();
  await type(page, '请输入字段名称', '刚需户型');
  // Meanwhile a colleague corrects the range.
  const entry = dictionaryOf(sandbox.firm).find((one) => one.name === '小户型');
  // The open form still holds 0-90. Saving the new name must not send that back, so 0-95 is
  // expected beside it.
  if (entry) entry.intervalValue = '0|95';
  await tap(page, '确定');
  await expect(shown(page, '刚需户型')).toBeVisible();
  await expect(shown(page, '0-95')).toBeVisible();
  await labelled(page, '当前状态').click();
  await tap(page, '禁用');
  await expect(shown(page, '操作成功')).toBeVisible();
  await goBack(page);
  await expect(shown(page, '已禁用')).toBeVisible();
});
