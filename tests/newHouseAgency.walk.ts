/*
 * Changes how a project is sold and which agencies sell it, with slow, lost and refused answers in
 * between. In the first test three edits follow each other while the screen still shows old terms,
 * and reopening it proves that none of them overwrote another. The second test carries one agency
 * through search, entry, sorting and conversion into a customer. Its order in the list is checked
 * before and after sorting, so the name must differ from those already there.
 */
import { exampleProject } from '../sandbox/areas/house/estates';
import { enter, lookElsewhere, openScreen } from './steps';
import {
  callsOf,
  control,
  dragAbove,
  expect,
  expectAbove,
  goBack,
  labelled,
  noAnswer,
  shown,
  tap,
  test,
  type,
} from './walk';

test('what is told of the sale of a project is saved one after the other, and undoes nothing', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await openScreen(page, 'ECompany', { id: exampleProject });
  // Picks among the visible edit buttons by place, counted from zero: 0 opens the commission, 1
  // the notes.
  const edit = (nth: number) => page.getByText('编辑', { exact: true }).filter({ visible: true }).nth(nth).click();

  await edit(0);
  await labelled(page, '最小佣金比例（%）').fill('2');
  // The editor reads the current terms before it saves; when they can't be loaded, it sends nothing.
  sandbox.order('newHouseDetail', { missing: true });
  await tap(page, '确定');
  await expect(shown(page, noAnswer)).toBeVisible();
  expect(callsOf(sandbox, 'editCommissionInfo')).toHaveLength(0);
  // The screen itself still shows the old terms when the next ones are changed.
  sandbox.order('newHouseDetail', { delay: 0 });
  // The two orders are used up in turn. The editor's own read is answered at once, and the
  // screen's reload after the save takes two seconds, long enough for the next edit to start from
  // old terms.
  sandbox.order('newHouseDetail', { delay: 2000 });
  await tap(page, '确定');
  await expect(shown(page, '操作成功')).toBeVisible();
  await edit(1);
  await labelled(page, '注意事项').fill('雨天改走地库');
  await tap(page, '确定');
  await expect(labelled(page, '注意事项')).toBeHidden();
  await labelled(page, '带看是否可接待').click();
  await tap(page, '不可接待');
  // Commission, notes and the reception switch go through the same call, one call each. An edit
  // that sent its whole stale screen would undo the ones before it.
  await expect.poll(() => callsOf(sandbox, 'editCommissionInfo')).toHaveLength(3);

  await goBack(page);
  await openScreen(page, 'ECompany', { id: exampleProject });
  for (const one of ['2%', '雨天改走地库']) await expect(control(page, one)).toBeVisible();
  await expect(page.getByRole('switch', { checked: false })).toBeVisible();
});

test('an agency is entered under a new name, put first and turned into a customer', async ({ page, sandbox }) => {
  const name = '苏州新桥房产渠道';
  await enter(page);
  await openScreen(page, 'NewHouseDetail', { id: exampleProject });
  await tap(page, '联系电商');
  await labelled(page, '新增电商').click();
  await control(page, '公司名称').click();
  await type(page, '请输入公司名称', name);
  await tap(page, name);
  await lookElsewhere(page);
  for (const one of ['确定', '职务', '策划', '确定']) await tap(page, one);
  await labelled(page, '姓名').fill('李想');
  await labelled(page, '联系电话').fill('051266668888');
  // Keeps the first request open during the second click. The list of calls below must then hold a
  // single entry.
  sandbox.order('addECompany', { delay: 300 });
  await control(page, '确定').dblclick();
  await expect(labelled(page, '联系电话')).toBeHidden();
  await expect
    .poll(() => callsOf(sandbox, 'addECompany'))
    .toMatchObject([{ companyName: name, coordinatorName: '李想' }]);
  // A new agency starts below the existing one, so the drag that follows really changes the order.
  await expectAbove(page, '苏州安居渠道服务有限公司', name);

  await labelled(page, '电商排序').click();
  await dragAbove(page, name, '苏州安居渠道服务有限公司');
  await expectAbove(page, name, '苏州安居渠道服务有限公司');
  // The first attempt is refused with a code, shown as code:message. The dragged order has to
  // survive that, because the second 确定 is tapped without dragging again.
  sandbox.order('sortECompany', { code: 50001, message: '系统繁忙' });
  await tap(page, '确定');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await tap(page, '确定');
  await expect(shown(page, '电商来源')).toBeVisible();
  await expectAbove(page, name, '苏州安居渠道服务有限公司');

  await page.getByText('转客源').filter({ visible: true }).first().click();
  await expect(shown(page, '客户信息')).toBeVisible();
  // Two steps lead back: from the customer's information to the customer's details, and from there
  // to the list of agencies.
  await goBack(page);
  await expect(control(page, '客户详情')).toBeVisible();
  await goBack(page);
  await expect(shown(page, name)).toBeVisible();
});
