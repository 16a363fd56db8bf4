/*
 * Takes a room layout of a community through adding, sorting, hiding and deleting, and checks what
 * may be edited of a layout that another company has entered. Refusals and delays are ordered from
 * the sandbox just before the tap they are meant for. The recorded calls show that a repeated tap
 * acts once and that the values sent are complete.
 */
import { roomLayouts } from '../sandbox/areas/community/roomLayouts';
import { exampleCommunity } from '../sandbox/areas/house/estates';
import { wuxi } from '../sandbox/areas/organization/companies';
import { enter, openScreen } from './steps';
import { callsOf, control, dragAbove, expect, expectAbove, goBack, labelled, shown, tap, test, type } from './walk';

const residentialQuarterNo = exampleCommunity;

test('a layout is added, put on top of the others, hidden and deleted', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'RoomLayoutList', { residentialQuarterNo });
  await labelled(page, '新增').click();
  // Listening starts before the click that opens the chooser, or the event could be missed.
  const asked = page.waitForEvent('filechooser');
  await labelled(page, '添加图片').click();
  await (await asked).setFiles('sandbox/media/room.jpg');
  await expect(shown(page, '上传成功')).toBeVisible();
  for (const one of ['房屋布局', '确定']) await tap(page, one);
  // An area of 0 is refused like a missing price, and one message names both fields.
  await labelled(page, '户型面积(㎡)').fill('0');
  await tap(page, '保存');
  await expect(shown(page, '请输入合法的户型面积(㎡)、请输入合法的预计总价(万/套)')).toBeVisible();
  await labelled(page, '户型面积(㎡)').fill('205');
  await tap(page, '新增');
  await type(page, '请输入户型标签', '空中花园');
  await tap(page, '确定');

  sandbox.order('addRoomLayout', { code: 50000, message: '系统繁忙' });
  await tap(page, '保存');
  await expect(shown(page, '系统繁忙')).toBeVisible();
  // Going back with unsaved input asks first. Cancelling must keep the form as it was, since it is
  // saved right afterwards without being filled in again.
  await page.goBack();
  await expect(shown(page, '当前已填写内容不保存')).toBeVisible();
  await tap(page, '取消');
  await tap(page, '保存');
  await expect(shown(page, '户型新增成功')).toBeVisible();
  // Index 1 is the second call, as the first was refused.
  await expect
    .poll(() => callsOf(sandbox, 'addRoomLayout')[1])
    .toMatchObject({
      area: '205',
      // Taken over from the community.
      decorateType: expect.stringMatching(/^KV\d+$/),
      picInfo: expect.stringMatching(/room\.jpg$/),
    });

  await labelled(page, '排序').click();
  await expect(shown(page, /^62m²/)).toBeVisible();
  sandbox.order('sortRoomLayout', { code: 50000, message: '系统繁忙' });
  await dragAbove(page, '1室1厅1卫', '62m²');
  await expect(shown(page, '系统繁忙')).toBeVisible();
  // A refused sorting must put the old order back, with 62m² on top, before the drag is tried
  // again.
  await expectAbove(page, '62m²', '205m²');
  await dragAbove(page, '1室1厅1卫', '62m²');
  await expect(shown(page, '操作成功')).toBeVisible();
  await goBack(page);

  await tap(page, '1室(1)');
  await tap(page, '不显示');
  await tap(page, '不显示');
  await expect(control(page, '显示')).toBeVisible();
  // The tab 1室 held just this layout, so hiding it leads back to the tab of all. The 7 there still
  // includes the hidden one; deleting it makes 6.
  await expect(page.getByRole('tab', { selected: true })).toHaveText('不限(7)');
  await shown(page, '空中花园').click();
  await labelled(page, '删除').click();
  // The delay leaves time for the second click while the first deletion is under way, and still
  // one call may go out.
  sandbox.order('deleteRoomLayout', { delay: 300 });
  await control(page, '删除').dblclick();
  await expect(shown(page, '删除成功')).toBeVisible();
  await expect(shown(page, '不限(6)')).toBeVisible();
  await expect(shown(page, '空中花园')).toBeHidden();
  await expect.poll(() => callsOf(sandbox, 'deleteRoomLayout')).toHaveLength(1);
  // The details were read once on opening; a second call would mean asking for a layout that is
  // already deleted.
  await expect.poll(() => callsOf(sandbox, 'roomLayoutDetail')).toHaveLength(1);
});

test('what another company has entered of a layout stays', async ({ page, sandbox }) => {
  const { firm } = sandbox;
  const layout = roomLayouts(firm).find((one) => one.residentialQuarterNo === residentialQuarterNo);
  const stranger = firm.employees.find(({ companyId }) => companyId === wuxi);
  if (!layout || !stranger) throw new Error('Nobody has entered a layout');
  // The layout now belongs to an employee of another company, with a price entered and the area
  // left open. The user may fill the gap but not touch the price.
  Object.assign(layout, { createId: stranger.employeeId, area: undefined, totalPrice: 300 });
  await enter(page);
  // Null is no empty layout to be filled in and saved over the stored one.
  sandbox.order('roomLayoutDetail', { data: null });
  await openScreen(page, 'EditRoomLayout', { residentialQuarterNo, id: layout.roomLayoutNo });
  await tap(page, '刷新');
  await expect(labelled(page, '预计总价(万/套)')).not.toBeEditable();
  await labelled(page, '户型面积(㎡)').fill('100');
  await tap(page, '保存');
  await expect(shown(page, '户型编辑成功')).toBeVisible();
  // The locked price has to be sent along unchanged, as the text '300'. The list with one entry
  // also demands that there was exactly one call.
  await expect.poll(() => callsOf(sandbox, 'editRoomLayout')).toMatchObject([{ area: '100', totalPrice: '300' }]);
});
