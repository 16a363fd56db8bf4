/*
 * Adds, changes and deletes entries in the timeline of a project, then edits its strengths and
 * weaknesses. The timeline part checks that a save without an answer can be repeated on request
 * and that entries end up in order. The last part lets a colleague's change arrive while the
 * editor is open, and expects both edits on the screen afterwards.
 */
import { exampleProject } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, expectAbove, labelled, noAnswer, shown, tap, test } from './walk';

test('the way to a sale and what speaks for it are told, changed and taken back', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'NewHouseTimeLine', { id: exampleProject });
  await labelled(page, '新增').click();
  await tap(page, '确定');
  await expect(shown(page, '时间不得为空、事件描述不得为空')).toBeVisible();
  for (const one of ['时间', '确定']) await tap(page, one);
  await labelled(page, '事件描述').fill('样板房开放');
  sandbox.order('addNewHouseTimeLine', { missing: true });
  await tap(page, '确定');
  await expect(shown(page, noAnswer)).toBeVisible();
  // After a lost answer the app asks before it sends the same entry again, hence the second tap.
  for (const one of ['确定', '再次提交']) await tap(page, one);
  await expectAbove(page, '样板房开放', '一期交付');

  // What the system keeps, the first entry, can't be changed.
  const buttons = page.getByLabel('编辑', { exact: true });
  await expect(buttons).toHaveCount(5);
  // The last of the five buttons belongs to the oldest entry that may still be changed.
  await buttons.last().click();
  await labelled(page, '事件描述').fill('一期提前交付');
  await tap(page, '确定');
  await expect(shown(page, '一期提前交付')).toBeVisible();
  await expect.poll(() => callsOf(sandbox, 'editNewHouseTimeLine')).toMatchObject([{ info: '一期提前交付' }]);
  await labelled(page, '删除').click();
  await tap(page, '确认');
  await expect(shown(page, '一期提前交付')).toBeHidden();

  await openScreen(page, 'SWOT', { id: exampleProject });
  await tap(page, '编辑');
  await labelled(page, '项目劣势').fill('');
  const advantage = '同事刚改的优势';
  // The next read of the project brings a strength that the open editor hasn't seen. `superiority`
  // is JSON text inside the answer, hence the `stringify`. Saving must put the emptied weakness
  // into this newer state; sending the editor's older copy would lose the colleague's text.
  sandbox.order('newHouseDetail', { data: { superiority: JSON.stringify({ advantage }) } });
  await tap(page, '确定');
  await expect(control(page, '暂未填写~')).toBeVisible();
  await expect(shown(page, advantage)).toBeVisible();
});
