import { exampleCommunity } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test } from './walk';

test('a school picked on the map stands among those of its kind, and in what lies around', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await openScreen(page, 'CommunityDetail', { id: exampleCommunity });
  await shown(page, '附近幼儿园').locator('../../..').getByText('查看更多').click();
  await expect(shown(page, /实验幼儿园$/)).toBeVisible();
  await tap(page, '新增');
  // Schools of another kind than the list shows; the nearest one is on record already.
  await tap(page, '附近初中');
  await tap(page, '竹辉实验中学');
  await tap(page, '确定');
  await expect(shown(page, '该学校已存在，无需重复追加')).toBeVisible();

  // Further away than the map shows at first. What was chosen outlives a failure.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 240);
  await tap(page, '塔园实验中学');
  sandbox.order('addSchoolInfo', { code: 500, message: '系统繁忙' });
  await tap(page, '确定');
  await expect(shown(page, /系统繁忙/)).toBeVisible();
  await tap(page, '确定');
  await expect(shown(page, '操作成功')).toBeVisible();
  await expect.poll(() => callsOf(sandbox, 'addSchoolInfo')).toHaveLength(2);
  // The map has tabs of the same names.
  await expect(control(page, '确定')).toBeHidden();
  await tap(page, '附近初中');
  await expect(shown(page, '塔园实验中学')).toBeVisible();

  await goBack(page);
  await labelled(page, '周边配套地图').click();
  await tap(page, '中学');
  const { x = 0, y = 0 } = (await labelled(page, '展开或收起列表').boundingBox()) ?? {};
  await page.mouse.move(x + 195, y + 14);
  await page.mouse.down();
  await page.mouse.move(x + 195, y - 100, { steps: 5 });
  await page.mouse.up();
  await expect(control(page, '塔园实验中学')).toBeInViewport();
});
