/*
 * Tries the forms that change a listing, its terms of rent, state, key and owner. The central case
 * opens two editors on top of each other and saves the upper one first, so the lower one holds
 * older terms when its turn comes. The `updateSecondHouse` calls show what each save sent, and
 * reopening a form shows what was kept.
 */
import { exampleFlat as id } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, labelled, noAnswer, shown, tap, test } from './walk';

test('editors of a listing undo nothing that another one has saved, and emptied dates are gone', async ({
  page,
  sandbox,
}) => {
  const saved = () => callsOf(sandbox, 'updateSecondHouse');
  // The terms of rent travel as JSON text within the request, so they are parsed from the latest
  // save before they can be compared.
  const termsSaved = () => JSON.parse(String(saved().at(-1)?.rentJson));
  await enter(page);
  // Opened first on purpose: it has loaded the old terms and waits beneath the next editor.
  await openScreen(page, 'RentInfoOfSecondHouse', { id });
  await expect(control(page, '租客要求')).toBeVisible();

  await openScreen(page, 'RentPriceOfSecondHouse', { id });
  await labelled(page, '单价(元/㎡/月)').fill('100');
  // The rent is worked out from the price per square metre: 100 times the 85 of this flat is 8500.
  await expect(labelled(page, '租金(元/月)')).toHaveValue('8500');
  await labelled(page, '租房备注').fill('押一付三');
  // Terms that can't be read aren't written either.
  sandbox.order('secondHouseDetail', { missing: true });
  await tap(page, '保存');
  await expect(shown(page, noAnswer)).toBeVisible();
  expect(saved()).toHaveLength(0);
  // The form has kept its values after the failure. Two clicks must give one save, which the array
  // of one below confirms.
  await control(page, '保存').dblclick();
  // The first editor comes into view again, still with what it loaded at the start.
  await expect(control(page, '租客要求')).toBeVisible();
  expect(saved()).toMatchObject([{ rentPriceSum: '8500', rentPriceAvg: '100' }]);

  // This editor loaded before the remark was changed, and must not undo that.
  await tap(page, '不限');
  await tap(page, '保存');
  await expect(control(page, '租客要求')).toBeHidden();
  // The remark was written by the other editor, and is in this save because the terms are read
  // again just before. Choosing 不限 is stored as an empty `rentLimit`.
  expect(termsSaved()).toMatchObject({ remark: '押一付三', rentLimit: '', rate: 50 });
  expect(termsSaved().services).toContain('bed');

  await openScreen(page, 'StatusOfSecondHouse', { id });
  for (const dates of ['可看时间', '装修时间']) {
    await tap(page, dates);
    await tap(page, '清除');
    // The picker has to close before the next date is tapped.
    await expect(control(page, '清除')).toBeHidden();
  }
  await tap(page, '保存');
  await expect(control(page, '可看时间')).toBeHidden();
  // Emptied dates are sent as empty text; leaving them out would not tell the backend to remove
  // them.
  expect(saved().at(-1)).toMatchObject({ lookStartTime: '', decorateTime: '' });
  await openScreen(page, 'StatusOfSecondHouse', { id });
  await expect(control(page, '可看时间')).toBeVisible();
  await expect(shown(page, /至/)).toBeHidden();
  await tap(page, '保存');
  await expect(control(page, '可看时间')).toBeHidden();
  // Dates that were empty and weren't touched don't go into the request at all.
  expect(saved().at(-1)).not.toHaveProperty('lookStartTime');
});

test('a listing is valid only with a room, and its key has a holder as soon as anything is known of it', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  // The listing is answered without any room, the condition under which 有效 is refused below.
  sandbox.order('secondHouseDetail', { data: { secondHouseNo: id, transactionType: 1 } });
  await openScreen(page, 'SettingOfSecondHouse', { id });
  await tap(page, '房屋状态');
  for (const one of ['有效', '确定', '保存']) await tap(page, one);
  await expect(shown(page, '房源未设置房号，无法设置为有效状态')).toBeVisible();
  await tap(page, '房屋状态');
  for (const one of ['暂缓', '确定']) await tap(page, one);

  await expect(control(page, '收钥匙方')).toBeHidden();
  // A key number is enough to bring up the holder, with a colleague already filled in who can then
  // be replaced.
  await labelled(page, '钥匙编号').fill('8');
  await expect(control(page, '收钥匙方')).toBeVisible();
  await expect(control(page, '林晓雯')).toBeVisible();
  await tap(page, '更换');
  for (const one of ['梁伟', '确定', '保存']) await tap(page, one);
  await expect(control(page, '收钥匙方')).toBeHidden();
  // Opened anew, the form shows the holder that was stored and not the one that was merely chosen.
  await openScreen(page, 'SettingOfSecondHouse', { id });
  await expect(control(page, '梁伟')).toBeVisible();
});

test('the first owner of a home is entered, looked up and listed with who did so', async ({ page, sandbox }) => {
  await enter(page);
  // Nothing known comes in two shapes, an empty object for the contacts and null for the log, and
  // the screen has to cope with both.
  sandbox.order('getSHContacts', { data: {} });
  sandbox.order('getSHFullPhoneLog', { data: null });
  await openScreen(page, 'SecondHouseContacts', { id });
  await tap(page, '立即录入');
  await labelled(page, '姓名').fill('沈月');
  await tap(page, '女');
  await labelled(page, '电话1').fill('051266668888');
  await tap(page, '保存');
  await expect(control(page, '沈月')).toBeVisible();
  // Without an entry there is no link to the log; it appears after the first look at a number.
  await expect(shown(page, '最近查看号码')).toBeHidden();
  await tap(page, '查号');
  await tap(page, '支付查看');
  await expect(control(page, '051266668888')).toBeVisible();
  await tap(page, '最近查看号码');
  await expect(shown(page, '查号记录')).toBeVisible();
});
