/*
 * Enters a special offer for a home, changes it, and then records a deal for the same home. The
 * offer links the home to a layout, and the deal relies on that link, so the order of the two
 * halves matters. Both forms use the same helper to choose the home. Prices are checked against
 * each other before anything is sent, and double clicks must not save twice.
 */
import { exampleProject, exampleSite } from '../sandbox/areas/house/estates';
import { enter, lookElsewhere, openScreen, swipeTo } from './steps';
import { callsOf, expect, goBack, labelled, shown, tap, test } from './walk';

test('a special offer gives a home its layout, and a deal of that home finds it', async ({ page, sandbox }) => {
  const place = { id: exampleProject, rId: exampleSite };
  await enter(page);
  await openScreen(page, 'CheapHouse', place);
  await labelled(page, '新增').click();
  await tap(page, '确定');
  // The pattern is tied to the end of the message alone, so complaints about other fields may
  // stand before these two.
  await expect(shown(page, /请选择关联房号、请选择关联户型$/)).toBeVisible();

  const chooseRoom = async () => {
    await tap(page, '关联房号');
    await tap(page, '2单元');
    await tap(page, '1-02室');
    await lookElsewhere(page);
    await tap(page, '确定');
    await expect(shown(page, '1幢—2单元—1-02室')).toBeVisible();
  };
  await chooseRoom();
  await labelled(page, '原价(万)').fill('256.5');
  // A current price above the original one is refused: 260 against 256.5.
  await labelled(page, '现价(万)').fill('260');
  await tap(page, '确定');
  await expect(shown(page, '现价应低于原价、请选择关联户型')).toBeVisible();
  await labelled(page, '现价(万)').fill('238.8');
  // The discount is worked out by the form: 256.5 less 238.8 is 17.7.
  await expect(labelled(page, '优惠(万)')).toHaveValue('17.7');
  await tap(page, '关联户型');
  await page.getByRole('radio').first().click();
  await tap(page, '确定');
  await expect(shown(page, '更换')).toBeVisible();
  sandbox.order('addSpecial', { delay: 300 });
  await shown(page, '确定').dblclick();
  await expect(labelled(page, '现价(万)')).toBeHidden();
  // The list joins the parts with plain hyphens and adds the area, while the form uses long
  // dashes. The pattern therefore can't match the form's own text.
  const offer = shown(page, /^1幢-2单元-1-02室 \d+㎡$/);
  await expect(offer).toBeVisible();
  await expect.poll(() => callsOf(sandbox, 'addSpecial')).toHaveLength(1);

  await swipeTo(page, offer, '编辑');
  await tap(page, '编辑');
  await expect(shown(page, '1幢—2单元—1-02室')).toBeVisible();
  await labelled(page, '现价(万)').fill('236.5');
  await tap(page, '确定');
  await expect(labelled(page, '现价(万)')).toBeHidden();
  expect(callsOf(sandbox, 'editSpecial')).toMatchObject([{ originalPrice: '256.5', currentPrice: '236.5' }]);

  await goBack(page);
  await openScreen(page, 'Deal', place);
  await labelled(page, '新增').click();
  await chooseRoom();
  await expect(shown(page, '更换')).toBeHidden();
  await labelled(page, '成交价格(万)').fill('230');
  await tap(page, '成交时间');
  await tap(page, '确定');
  await tap(page, '确定');
  await expect(shown(page, /^1幢-2单元-1-02室 \d+㎡$/)).toBeVisible();
  // The number is put together from building 1, unit 2, floor 1 and room 2, so the 02 of the label
  // loses its zero.
  await expect.poll(() => callsOf(sandbox, 'addDeal')).toMatchObject([{ roomNo: '1-2-1-2', dealPrice: '230' }]);
  // The form offers no layout and sends none, yet the row above shows an area: it comes from the
  // layout linked by the offer.
  await expect.poll(() => callsOf(sandbox, 'addDeal')[0]).not.toHaveProperty('roomLayoutNo');
});
