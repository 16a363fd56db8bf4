/*
 * Drives the screens for a project's news, for what visitors tell and for comments, from writing
 * to deletion. Each test signs in through `enter`, opens a screen by its name with `openScreen`,
 * and checks both what the page shows and what `callsOf` has recorded of the calls to the sandbox.
 * An answer that is to fail, come late or be empty is arranged with `sandbox.order` before the tap
 * that causes the call.
 */
import { exampleCommunity, exampleProject, exampleSite } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test } from './walk';

test('news are written, answered and deleted, and the reply is found among all', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'DynamicList', { houseNo: exampleProject });
  await tap(page, '写楼盘动态');
  await labelled(page, '动态标题').fill('样板房开放');
  await labelled(page, '动态内容').fill('本周六九点起。');
  await tap(page, '保存');
  // The text has only 7 characters and there is no picture yet, and both faults are told in one
  // message. The save is stopped before a call, as the count of `addDynamic` below also shows.
  await expect(shown(page, '动态内容不能低于25个字符、请上传上传图片')).toBeVisible();
  await labelled(page, '动态内容').fill('本周六上午九点起开放三套样板房，请提前一天为客户预约，停车走东门。');
  // The wait has to begin before the click that opens the chooser, or the event could pass unseen.
  // It is awaited only afterwards, because nothing would open the chooser until then.
  const asked = page.waitForEvent('filechooser');
  await labelled(page, '添加图片').click();
  await (await asked).setFiles('sandbox/media/room.jpg');
  await expect(shown(page, '上传成功')).toBeVisible();
  sandbox.order('addDynamic', { code: 50000, message: '系统繁忙' });
  await tap(page, '保存');
  await expect(shown(page, '系统繁忙')).toBeVisible();
  // The text and picture have outlived the refusal, so the same form can be saved again at once.
  // The double click may still write the news only once.
  await control(page, '保存').dblclick();
  await expect(shown(page, '写楼盘动态')).toBeVisible();
  // One call was refused and one accepted, which leaves none for the second half of the double
  // click.
  await expect.poll(() => callsOf(sandbox, 'addDynamic')).toHaveLength(2);
  // Index 1 is the accepted call. Only the end of the photo's address is compared, as what stands
  // before the file name doesn't matter here.
  await expect
    .poll(() => callsOf(sandbox, 'addDynamic')[1])
    .toMatchObject({
      houseNo: exampleProject,
      label: '1',
      photo: expect.stringMatching(/room\.jpg$/),
    });

  await shown(page, '样板房开放').click();
  await expect(shown(page, '暂无回复信息')).toBeVisible();
  await labelled(page, '回复').click();
  await labelled(page, '详细内容').fill('已约两组客户');
  await tap(page, '确定');
  await expect(shown(page, '回复(1)')).toBeVisible();
  await tap(page, '修改');
  await labelled(page, '详细内容').fill('已约三组客户');
  // Some backends find only the original post by its number, and none of the replies.
  sandbox.order('dynamicDetail', { data: null });
  await tap(page, '确定');
  await expect(shown(page, '已约三组客户')).toBeVisible();
  await goBack(page);
  await labelled(page, '全部回复').click();
  await expect(shown(page, '已约三组客户')).toBeVisible();
  // The quoted original above the reply leads back to the news itself, whose text begins with
  // these words.
  await shown(page, '原文:本周六').click();

  await labelled(page, '更多').click();
  await page.getByRole('menuitem', { name: '删除' }).click();
  await expect(shown(page, '确认删除当前动态？')).toBeVisible();
  // The menu entry only asks for confirmation; this button of the same name deletes.
  await tap(page, '删除');
  // The list of replies shows again, without the deleted one, which isn't asked for any more.
  await expect(page.getByRole('tab', { selected: true }).filter({ visible: true })).toHaveText('动态');
  await expect(shown(page, '已约三组客户')).toBeHidden();
  await expect.poll(() => callsOf(sandbox, 'dynamicDetail')).toHaveLength(5);
});

test('what a visitor tells keeps its layout, and offers those of its own community', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'AllNewHouseReply', { houseId: exampleProject, type: 'watchexp' });
  await shown(page, /^原文/).click();
  await labelled(page, '更多').click();
  await tap(page, '修改');
  await shown(page, '户型').click();
  await expect(shown(page, '不限(4)')).toBeVisible();
  // The screen was opened with the number of the project, but layouts are asked for by the number
  // of the community. An array in `toMatchObject` must also agree in length, so a second request
  // would fail here.
  await expect.poll(() => callsOf(sandbox, 'getRoomLayout')).toMatchObject([{ residentialQuarterNo: exampleSite }]);
});

test('a reply is written in peace while the list of comments changes, and own comments are changed', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  // City and area come joined by a bar. The last check of this test expects them apart again, as
  // `cityCode` 320500 and `areaCode` 320571.
  await openScreen(page, 'Comment', { houseId: exampleCommunity, cityCode: '320500|320571' });
  // The answer to the praise is held back for half a second, so that it changes the list while the
  // reply is being typed.
  sandbox.order('togglePraise', { delay: 500 });
  await page.getByLabel('点赞').filter({ visible: true }).first().click();
  // Without `exact` the label would also match longer ones that contain it, such as 全部回复.
  await page.getByLabel('回复', { exact: true }).filter({ visible: true }).first().click();
  await labelled(page, '详细内容').fill('物业电话已核实');
  // This message belongs to the late praise. Waiting for it makes sure that the list has changed
  // before the reply is sent, and that the typed text had to survive this.
  await expect(shown(page, '操作成功')).toBeVisible();
  await tap(page, '确定');
  await labelled(page, '全部回复').click();
  await expect(shown(page, '物业电话已核实')).toBeVisible();
  await goBack(page);

  await tap(page, '写点评');
  await labelled(page, '详细内容').fill('地下车库通风好');
  await tap(page, '保存');
  // Climbs from the text to the nearest ancestor that holds a 更多 button; on this axis `[1]` counts
  // from the inside out. A wider ancestor could contain the buttons of other comments as well.
  const own = shown(page, '地下车库通风好').locator('xpath=ancestor::*[.//*[@aria-label="更多"]][1]');
  await own.getByLabel('更多').click();
  await page.getByRole('menuitem', { name: '修改' }).click();
  await expect(shown(page, '苏州/工业园区')).toBeVisible();
  // One tap on the switch is what makes the edited comment go out with `anonymity` 2.
  await labelled(page, '是否匿名').click();
  await tap(page, '保存');
  await expect(shown(page, '写点评')).toBeVisible();
  await expect
    .poll(() => callsOf(sandbox, 'editComment'))
    .toMatchObject([{ cityCode: '320500', areaCode: '320571', anonymity: 2 }]);
});

test('the page of a project shows what was written last, and leads to all of it', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'NewHouseDetail', { id: exampleProject });
  await tap(page, '看房心得');
  await expect(shown(page, '陆先生')).toBeVisible();
  await tap(page, '楼盘评论');
  // Two levels above the tab lies the part of the page that holds the comments. It keeps the
  // searches for 更多 below away from the other parts.
  const section = page.getByRole('tab', { name: '楼盘评论' }).locator('../..');
  // Two things are called 更多 here: the one found by its label opens the menu of a comment, the one
  // found by its text further down leads to all comments.
  await section.getByLabel('更多', { exact: true }).click();
  await page.getByRole('menuitem', { name: '删除' }).click();
  await tap(page, '删除');
  // The next comment is somebody else's.
  await expect(shown(page, '住了三年的业主')).toBeVisible();
  await section.getByText('更多', { exact: true }).click();
  await labelled(page, '全部回复').click();
  // The filter leaves out selected tabs that are in the page but not visible, since the check
  // needs exactly one element.
  await expect(page.getByRole('tab', { selected: true }).filter({ visible: true })).toHaveText('评论');
  await expect.poll(() => callsOf(sandbox, 'deleteComment')).toHaveLength(1);
});
