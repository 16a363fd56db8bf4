/*
 * Covers second-hand listings from entry to later changes. The first test fills a listing across
 * two pages and compares what was sent with what was typed, with lost answers and double clicks on
 * the way. The second edits the other names of a community, where just part of them may be
 * removed. The third saves a listing without moving it, then moves it, and finally opens one of
 * another company, where the home can't be changed. A shared helper chooses the community for the
 * first two.
 */
import type { Page } from '@playwright/test';
import { exampleFlat, exampleSite } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, labelled, noAnswer, shown, tap, test, type } from './walk';

async function chooseCommunity(page: Page) {
  await tap(page, '选择小区');
  await type(page, '请输入搜索内容', '唯亭新著');
  // Matches by the beginning, because the text of a search result may go on after the name.
  await shown(page, /^唯亭新著/).click();
  await tap(page, '确定');
}

test('a listing is entered with its home, what it costs and who owns it', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'AddSecondHouse');
  // Homes belong to a community, so asking for one before a community is chosen must give a
  // message instead of a picker.
  await tap(page, '房号');
  await expect(shown(page, '请选择小区')).toBeVisible();
  await chooseCommunity(page);

  await tap(page, '房号');
  await control(page, 'A-1座').dblclick();
  // While it isn't known which homes are already listed, none may be offered; otherwise one could
  // be entered twice. 刷新 asks again.
  sandbox.order('existRoomKey', { missing: true });
  await tap(page, 'B单元');
  await expect(control(page, '1-C室')).toBeHidden();
  // The key holds building, unit, floor and room as numbers: B is 2 and C is 3, so this one blocks
  // 1-C室 in unit B.
  sandbox.order('existRoomKey', { data: ['A-1座-2-1-3'] });
  await tap(page, '刷新');
  await expect(page.getByRole('button', { name: '1-C室' })).toBeDisabled();
  await tap(page, '1-D室');
  await tap(page, '确定');
  await expect(control(page, 'A-1座-B单元-1-D室')).toBeVisible();

  await labelled(page, '总价(万元)').fill('210');
  // Spaces around the number are ignored. The price per square metre follows from the last value:
  // 2,100,000 / 89 = 23595.505…, rounded to 23595.51.
  for (const typed of ['8', ' 89 ']) await labelled(page, '面积(㎡)').fill(typed);
  await expect(labelled(page, '单价(元/㎡)')).toHaveValue('23595.51');
  await tap(page, '下一步');
  await expect(shown(page, '请选择户型、请选择装修情况')).toBeVisible();
  await tap(page, '户型图');
  await page.getByRole('radio').first().click();
  await tap(page, '确定');
  // Choosing a layout replaces the typed area with the layout's own, but the total price must stay
  // as entered.
  await expect(labelled(page, '面积(㎡)')).not.toHaveValue('89');
  await expect(labelled(page, '总价(万元)')).toHaveValue('210');
  await tap(page, '装修情况');
  await tap(page, '确定');

  // The second click may land on the next page while it opens. It must not submit the empty
  // contact form there, so no complaint may appear.
  await control(page, '下一步').dblclick();
  await expect(labelled(page, '姓名')).toBeVisible();
  await expect(shown(page, /不得为空/)).toBeHidden();
  await labelled(page, '姓名').fill('沈先生');
  // This is the browser's own way back, not the helper. The first page must still hold what was
  // typed.
  await page.goBack();
  await expect(labelled(page, '总价(万元)')).toHaveValue('210');
  await tap(page, '下一步');
  await tap(page, '完成');
  await expect(shown(page, '电话1不得为空(联系人1)')).toBeVisible();
  await labelled(page, '电话1').fill('051265551234');
  sandbox.order('addSecondHouse', { missing: true });
  await tap(page, '完成');
  await expect(shown(page, noAnswer)).toBeVisible();
  await tap(page, '完成');
  // The question after the lost answer is confirmed with a double click, which may send one
  // request. With the lost attempt that makes the two calls expected below.
  await control(page, '再次提交').dblclick();
  await labelled(page, '查看房号').click();
  await expect(control(page, 'A-1座-B单元-1-D室')).toBeVisible();
  await tap(page, '联系业主');
  await expect(control(page, '沈先生')).toBeVisible();
  const sent = callsOf(sandbox, 'addSecondHouse');
  expect(sent).toHaveLength(2);
  // The second call must be complete in itself. Unit B is sent as 2 and room D as 4, while the
  // building keeps its name.
  expect(sent[1]).toMatchObject({
    residentialQuarterNo: exampleSite,
    buildingName: 'A-1座',
    unitNumber: '2',
    floorNum: '1',
    roomNumber: '4',
    salePriceSum: '210',
    photoInfo: expect.stringContaining('户型图'),
    hbShContactsBeanList: [{ name: '沈先生', phone: '051265551234' }],
  });
});

test('names of a community are shared, and other companies’ stay', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'AddSecondHouse');
  await chooseCommunity(page);
  await expect(shown(page, '小区别名(2)')).toBeVisible();
  // The editor gets this list for its own company. A name in it can be deleted; the name beginning
  // with 唯亭新著 isn't in it and so has no delete button.
  sandbox.order('getResidentialRecord', { data: { alias: ['唯亭小区'] } });
  await tap(page, '编辑');
  await expect(labelled(page, '删除唯亭小区')).toBeVisible();
  await expect(page.getByLabel(/^删除唯亭新著/)).toBeHidden();
  await labelled(page, '删除唯亭小区').click();
  await tap(page, '确定');
  await expect(shown(page, '小区别名(1)')).toBeVisible();
  // What is saved still contains the name that couldn't be removed, although the user didn't touch
  // it.
  await expect.poll(() => callsOf(sandbox, 'editCommunityHeader')).toMatchObject([{ type: 3, alias: /^唯亭新著/ }]);
});

test('a listing moves to another home only when that is meant, and stays where it is otherwise', async ({
  page,
  sandbox,
}) => {
  // Reads the calls afresh each time, so index 0 is the save without a move and index 1 the one
  // with it.
  const saved = () => callsOf(sandbox, 'updateSecondHouse');
  const open = () => openScreen(page, 'HouseOfSecondHouse', { id: exampleFlat });
  await enter(page);
  await open();
  await labelled(page, '面积').fill('88');
  await tap(page, '保存');
  await expect(labelled(page, '面积')).toBeHidden();
  expect(saved()).toMatchObject([{ houseArea: '88', roomlayout: /^\d-\d-\d$/ }]);
  // Without a move, the home must be left out of the request altogether.
  expect(saved()[0]).not.toHaveProperty('buildingNo');

  await openScreen(page, 'SecondHouseDetail', { id: exampleFlat });
  await labelled(page, '查看房号').click();
  await expect(shown(page, /^A-1座-.*室$/)).toBeVisible();
  await open();
  // The home is masked at first, and choosing another takes the extra step 修改. That keeps an
  // ordinary save from moving the listing.
  await tap(page, '**幢**单元**');
  await tap(page, '修改');
  await tap(page, '1幢');
  await page.getByRole('button', { name: '1单元' }).click();
  // Homes that can't be chosen are disabled, so the first enabled one is taken, whichever that is.
  await page.getByRole('button', { name: /室$/, disabled: false }).first().click();
  await tap(page, '确定');
  await tap(page, '保存');
  await expect(labelled(page, '面积')).toBeHidden();
  expect(saved()[1]).toMatchObject({ buildingName: '1', unitNumber: '1' });
  await expect(control(page, '***')).toBeVisible();
  await labelled(page, '房号修改记录').click();
  await expect(shown(page, '林晓雯')).toBeVisible();

  // A listing of another company: only what is missing can be added.
  const other = {
    companyId: 'AC2',
    buildingNo: 'FL1',
    residentialQuarterNo: exampleSite,
    houseArea: 0,
    sourceId: 'KV1',
  };
  // An area of 0 counts as missing, which is why the field can be filled in although the listing
  // belongs to another company.
  sandbox.order('secondHouseDetail', { data: other });
  await open();
  await expect(labelled(page, '面积')).toBeEditable();
  // `force` clicks even if the element is disabled. Nothing may open, so the step that allows a
  // move must not appear.
  await control(page, '**幢**单元**').click({ force: true });
  await expect(control(page, '修改')).toBeHidden();
});
