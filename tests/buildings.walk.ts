/*
 * Makes buildings in bulk for one community, hides one, ties it to a certificate, edits another
 * and replaces the picture of them all. The tests share the community's id but each goes through
 * its own screens. In two of them the backend first refuses, to show that a second try works from
 * what the user has already entered or chosen anew.
 */
import { exampleCommunity } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, labelled, shown, tap, test } from './walk';

const residentialQuarterNo = exampleCommunity;

test('buildings are made in one go, hidden from the picture and bound to a certificate', async ({ page, sandbox }) => {
  const confirm = async () => {
    // The pickers share this button's label. Waiting until it is gone keeps the next step from
    // tapping the picker that is just closing.
    await tap(page, '确定');
    await expect(control(page, '确定')).toBeHidden();
  };
  await enter(page);
  await openScreen(page, 'CommunityBuildInfo', { residentialQuarterNo });
  await labelled(page, '新增楼栋').click();
  await tap(page, '批量');
  // Four buildings from 998 would run up to 1001, and the form refuses that. From 98 they run up
  // to 101, which it takes.
  await labelled(page, '楼栋开始位置').fill('998');
  await labelled(page, '楼栋个数').fill('4');
  await labelled(page, '总层数').fill('18');
  for (const field of ['单元数量（个/单元）', '梯数/户数']) {
    // Each picker is confirmed as it opens, so the fields get the values that it has already
    // selected.
    await tap(page, field);
    await confirm();
  }
  await tap(page, '保存');
  await expect(control(page, '不合法')).toBeVisible();
  await labelled(page, '楼栋开始位置').fill('98');
  await tap(page, '保存');
  await expect(shown(page, '房间户型必须关联')).toBeVisible();
  await tap(page, '去关联');
  await page.getByRole('radio').filter({ visible: true }).first().click();
  await confirm();
  sandbox.order('addBuildBatch', { code: 50000, message: '系统繁忙' });
  await tap(page, '保存');
  await expect(shown(page, '系统繁忙')).toBeVisible();
  await tap(page, '保存');

  const hidden = control(page, '100幢');
  await hidden.click();
  // Numbers below 100 are filled up to three digits and sent as text, the others as numbers. The
  // list is expected twice because the refused try and the next one have to send the same
  // buildings.
  const sent = { buildingNameList: ['098', '099', 100, 101] };
  await expect.poll(() => callsOf(sandbox, 'addBuildBatch')).toMatchObject([sent, sent]);
  await tap(page, '显示在楼栋图');
  await tap(page, '隐藏');
  await expect(page.getByRole('switch', { checked: false })).toBeVisible();
  // Hiding a building must not move the selection to another one.
  await expect(page.getByRole('tab', { name: '100幢' })).toHaveAttribute('aria-selected', 'true');

  await openScreen(page, 'CommunityDetail', { id: residentialQuarterNo });
  // The way leads through the heading's parent, so that the link of this section is tapped and not
  // that of another.
  await page.getByRole('heading', { name: '预售证号' }).locator('..').getByText('查看更多').click();
  await tap(page, '新增');
  await labelled(page, '预售证号').fill('苏房预售〔2026〕8号');
  await tap(page, '绑定楼栋');
  // This building has a certificate already.
  await expect(page.getByRole('checkbox', { name: '001幢' })).toBeHidden();
  await tap(page, '100幢');
  // The first tap confirms the chosen building, the second the certificate.
  await tap(page, '确定');
  await tap(page, '确定');
  await expect(shown(page, '苏房预售〔2026〕8号')).toBeVisible();
  await expect(control(page, '100幢')).toBeVisible();
});

test('an edited building keeps who looks after it', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'CommunityBuildInfo', { residentialQuarterNo });
  // Two buildings have this name. The first one has a manager whose name the backend doesn't know.
  const same = page.getByRole('tab', { name: '002幢' });
  // Selecting the last one and then the first shows that the two are told apart though their names
  // are equal. Going by name would edit the wrong building.
  await same.last().click();
  await expect(same.last()).toHaveAttribute('aria-selected', 'true');
  await same.first().click();
  await tap(page, '编辑');
  await labelled(page, '总层数').fill('21');
  await tap(page, '保存');
  await expect(control(page, '21')).toBeVisible();
  await expect(same.first()).toHaveAttribute('aria-selected', 'true');
  const [edit] = callsOf(sandbox, 'editBuildInfo');
  // Both ids have to come back, joined by a bar. If the form sent only managers whose names it can
  // show, saving a new number of floors would drop the second.
  expect(edit?.manager).toMatch(/^EP\d+\|EP1600000000000000999$/);
});

test('the picture of the buildings is replaced on the page of their community', async ({ page, sandbox }) => {
  const replace = async () => {
    const asked = page.waitForEvent('filechooser');
    await labelled(page, '更换楼栋图').click();
    await (await asked).setFiles('sandbox/media/room.jpg');
  };
  await enter(page);
  await openScreen(page, 'CommunityDetail', { id: residentialQuarterNo });
  sandbox.order('setBuildInfo', { code: 50000, message: '系统繁忙' });
  await replace();
  await expect(shown(page, '系统繁忙')).toBeVisible();
  const stored = page.locator('img[src*="room.jpg"]');
  // Checked after the message: a picture that the backend has refused must not appear as if it
  // were in use.
  await expect(stored).toHaveCount(0);
  await replace();
  await expect(stored).toBeVisible();
});
