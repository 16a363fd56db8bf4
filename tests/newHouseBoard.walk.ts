/*
 * Covers three screens around a project: versions of a talking board, activities and completeness
 * points. The board test edits the oldest version, runs into an empty section and a lost answer,
 * and expects the typed text to end up in a new version. The activity test changes and pauses the
 * second activity in the list. The points test picks projects in two rounds and counts the lines
 * of the sum. Each test opens its screen directly and depends on the sandbox's starting data.
 */
import { exampleProject } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, expectAbove, goBack, labelled, noAnswer, shown, tap, test } from './walk';

test('the next version of a board starts from an old one, and stays typed until it is saved', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await openScreen(page, 'BrokerCommunication', { id: exampleProject });
  await tap(page, '查看更多');
  // The newest was written in another company.
  await expectAbove(page, '徐嘉宁', '林晓雯');
  // The last button belongs to the oldest version, as the text 第1版 confirms once the editor is
  // open.
  await page.getByText('查看版本').filter({ visible: true }).last().click();
  await expect(shown(page, '撰写人')).toBeVisible();
  await tap(page, '编辑');
  await expect(labelled(page, '开场白')).toHaveValue(/第1版/);
  // Removing both notices empties the section, and an empty section must stop the save.
  for (const notice of ['不承诺学区名额', '价格以开发商当日公示为准']) await labelled(page, `删除${notice}`).click();
  await labelled(page, '开场白').fill('您好，今天可以看样板房。');
  await tap(page, '保存');
  await expect(shown(page, '沟通注意事项不得为空')).toBeVisible();
  await page.getByText('新增').filter({ visible: true }).last().click();
  await page.getByPlaceholder('请输入沟通注意事项').fill('先问预算');
  await tap(page, '确定');

  // The answer to this save is lost. The typed board has to remain, since the next save is made
  // without filling in anything again.
  sandbox.order('editBrokerCommunication', { missing: true });
  await tap(page, '保存');
  await expect(shown(page, noAnswer)).toBeVisible();
  sandbox.order('editBrokerCommunication', { delay: 300 });
  await control(page, '保存').dblclick();
  await expect(shown(page, '操作成功')).toBeVisible();
  // The lost attempt counts as a call too: one for it and one for the double click, whose second
  // click must send nothing.
  await expect.poll(() => callsOf(sandbox, 'editBrokerCommunication')).toHaveLength(2);
  await expect(page.getByText('查看版本').filter({ visible: true })).toHaveCount(5);
  await goBack(page);
  await expect(shown(page, '您好，今天可以看样板房。')).toBeVisible();
  await expect(shown(page, '先问预算')).toBeVisible();
});

test('an activity without a limit is changed, paused, and tells who signed up', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'Activitys', { id: exampleProject });
  // Takes the second visible match, so every label used with it must occur in both of the first
  // two activities for the places to line up.
  const second = (label: string) => page.getByText(label, { exact: true }).filter({ visible: true }).nth(1);
  await second('编辑').click();
  // An activity without a limit shows an empty field, not a zero, and further down the quota must
  // also be sent as an empty string.
  await expect(labelled(page, '总名额')).toHaveValue('');
  // Zero is refused as an amount, while 88 is accepted below.
  await labelled(page, '金额(元)').fill('0');
  await tap(page, '确定');
  await expect(shown(page, '请输入合法的金额(元)')).toBeVisible();
  await labelled(page, '金额(元)').fill('88');
  await tap(page, '确定');
  await expect(shown(page, '88元')).toBeVisible();
  // The end must be ten characters without a space, which leaves room for a day but not for a time
  // of day.
  await expect
    .poll(() => callsOf(sandbox, 'editActivity'))
    .toMatchObject([{ activityTotalQuota: '', activeEndTime: /^\S{10}$/ }]);

  await second('暂停').click();
  await expect(shown(page, '确认暂停该活动？')).toBeVisible();
  // The same word is on the list's button and in the dialog, so the question is awaited first.
  // Otherwise the tap might hit before the dialog is there.
  await tap(page, '暂停');
  await expect(page.getByText('暂停中').filter({ visible: true })).toHaveCount(2);
  await second('报名人').click();
  await expect(page.getByText('网站用户').filter({ visible: true })).toHaveCount(2);
});

test('the points of a project are told by whom they come, and added up with those of others', async ({ page }) => {
  await enter(page);
  await openScreen(page, 'NewHouseCompletePoint', { newHouseNo: exampleProject });
  await tap(page, '已完善字段');
  await expect(control(page, '价格')).toBeHidden();
  await tap(page, '动态');
  await expect(shown(page, '*新增时间＜2天：+20')).toBeVisible();
  await expect(shown(page, '增加：')).toBeVisible();
  await labelled(page, '关闭').click();

  await tap(page, '计算');
  // Opens the picker, clicks the checkboxes at the given places, counted from zero, and confirms.
  // One call is one round of choosing.
  const pick = async (...places: number[]) => {
    await tap(page, '新房');
    for (const place of places) await page.getByRole('checkbox').nth(place).click();
    await tap(page, '确定');
  };
  const chosen = page.getByText(/^完善度/).filter({ visible: true });
  await pick(0, 1);
  // Place 1 is clicked in both rounds, so the rounds overlap. The sum then shows two lines while
  // folded and three after 展开.
  await pick(1, 2);
  await expect(chosen).toHaveCount(2);
  await labelled(page, '展开').click();
  await expect(chosen).toHaveCount(3);
});
