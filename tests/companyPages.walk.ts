/*
 * Edits the texts of a company's website, its milestones and its contacts, and replaces them with
 * those of the site on request. As in a shared office, the stored record changes while a form is
 * open, and a save may touch only what its user changed. The texts are kept as JSON in the record,
 * so the tests parse it to compare single values. One test works on the editor alone and checks
 * what it does with links and pasted markup.
 */
import { websites } from '../sandbox/areas/setting/websites';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, expectAbove, goBack, labelled, shown, tap, test, type } from './walk';

const site = { params: { id: '800001' } };

test('what a company says about itself is rewritten, and taken over by its site', async ({ page, sandbox }) => {
  const written = '我们在苏州有九家门店';
  await enter(page);
  await openScreen(page, 'About', { ...site, field: 'aboutContext', title: '关于我们' });
  await expect(shown(page, '专做园区的二手房')).toBeVisible();
  await tap(page, '编辑');
  const text = page.locator('[contenteditable]');
  await text.fill(written);
  sandbox.order('applicationUpdate', { code: 50001, message: '系统繁忙' });
  await tap(page, '保存');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  // The editor stays open with the text after a refused save, so the second tap can send it
  // unchanged.
  await expect(text).toHaveText(written);
  await tap(page, '保存');
  await expect(text).toBeHidden();
  await expect(shown(page, written)).toBeVisible();

  await tap(page, '信息同步');
  await tap(page, '确认同步');
  await expect(shown(page, '扎根苏州工业园区')).toBeVisible();
  // The type limits the exchange to this one text.
  await expect
    .poll(() => callsOf(sandbox, 'syncCompanyFooterInfo'))
    .toEqual([{ id: '800001', syncType: 'aboutContext' }]);
});

test('what is pasted into a text can’t act, and a drawing in it leads nowhere', async ({ page }) => {
  const drawing = '<svg width="80" height="40"><a href="/settings.js"><rect width="80" height="40" /></a></svg>';
  await enter(page);
  await openScreen(page, 'RichEditor', { normal: true, opener: '', about: 'test', initValue: `<p>${drawing}</p>` });
  const text = page.locator('[contenteditable=true]');
  // Whether the browser would go on to follow the link.
  const follows = (link: Element) => link.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }));
  // dispatchEvent returns false when a handler has cancelled the event, which keeps the browser
  // from following the link.
  expect(await text.locator('rect').evaluate(follows)).toBe(false);

  // Editors tell each other in this way what stood around a copied piece.
  const around = JSON.stringify(['table', { looks: { onclick: 'act()' } }, 'rows', { tag: 'tbody' }]);
  // Single quotes enclose the attribute because the JSON inside it is full of double quotes.
  const copied = `<table data-pm-slice='0 0 -2 ${around}'><tbody><tr><td>三居室</td></tr></tbody></table>`;
  await text.evaluate((editor, html) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text/html', html);
    editor.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
  }, copied);
  // The cell has to arrive first; otherwise the missing onclick would only show that nothing was
  // pasted.
  await expect(text.locator('td')).toHaveText('三居室');
  await expect(text.locator('[onclick]')).toHaveCount(0);
});

test('milestones and contacts change only what was changed', async ({ page, sandbox }) => {
  // The sandbox's own record, through which the test reads saved values and plays the colleague.
  const record = websites(sandbox.firm).find(({ id }) => id === site.params.id);
  await enter(page);
  await openScreen(page, 'Events', site);
  await expect(shown(page, '暂无信息~')).toBeVisible();
  await tap(page, '信息同步');
  await tap(page, '确认同步');
  await expect(shown(page, '门店增至五家')).toBeVisible();
  // Meanwhile a colleague adds an event.
  const [opened, ...others] = JSON.parse(record?.eventsContext ?? '[]');
  const added = { id: 0.5, time: '2016-01-01', content: '第二家门店开业' };
  // The new event is put second, right behind the one about to be edited. Writing back the list as
  // the page loaded it would lose it.
  Object.assign(record ?? {}, { eventsContext: JSON.stringify([opened, added, ...others]) });
  await labelled(page, '编辑').click();
  await type(page, '请输入', '无锡分公司开业');
  await tap(page, '确定');
  await expect(shown(page, added.content)).toBeVisible();
  await expectAbove(page, added.content, '无锡分公司开业');
  await labelled(page, '删除').click();
  await expect(shown(page, '确认删除该事件？')).toBeVisible();
  await tap(page, '删除');
  await expect(control(page, '无锡分公司开业')).toBeHidden();

  await goBack(page);
  await openScreen(page, 'ContactUs', site);
  await expect(shown(page, '公司地址：—')).toBeVisible();
  await tap(page, '信息同步');
  await tap(page, '确认同步');
  await expect(shown(page, '公司地址：苏州/工业园区/湖东/星湖街1号')).toBeVisible();
  await tap(page, '编辑');
  const contact = (): object => JSON.parse(record?.contactContext ?? '{}');
  // The phone number changes after the form was opened, so saving the place must not restore the
  // old one.
  Object.assign(record ?? {}, { contactContext: JSON.stringify({ ...contact(), phone: '400-100-2000' }) });
  await tap(page, '苏州/工业园区/湖东');
  // The name of the chosen place is saved too, and loads late.
  sandbox.order('translateCode', { delay: 2000 });
  await tap(page, '月亮湾');
  await tap(page, '确定');
  // Both the picker and the form have a button of this name; the picker must be gone before the
  // next tap is meant for the form.
  await expect(control(page, '月亮湾')).toBeHidden();
  await tap(page, '确定');
  await expect(shown(page, '公司地址：苏州/工业园区/月亮湾/星湖街1号')).toBeVisible();
  // The late name has to be awaited before saving, or the code of the new place would be stored
  // with a missing or older name.
  expect(contact()).toMatchObject({ phone: '400-100-2000', cityName: '苏州', businessName: '月亮湾' });
});
