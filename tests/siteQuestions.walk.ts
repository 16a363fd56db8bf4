/*
 * Walks the questions that visitors can tap at a place in the app, which staff choose from a
 * library and put in order. The heading 问题库 divides the screen: chosen questions stand above it,
 * the rest of the library below. So most checks compare positions, and the calls tell for which
 * place a question was saved. The first test arranges questions as a firm's employee, the second
 * adds and deletes one as platform staff.
 */
import { enter, openScreen } from './steps';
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

/**
 * This one is among the chosen when the first test begins, and returns to the library when it is
 * removed. The next two start in the library.
 */
const offered = '这个楼盘现在什么价格？';
const first = '首付最低多少？';
const second = '什么时候交房？';

test('the questions of a place stay in the order that was given them', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'QuickQuestion');
  await expect(control(page, offered)).toBeVisible();
  // The list of calls below has exactly two entries, so the second click must neither add the
  // question again nor take it back.
  await control(page, first).dblclick();
  // A chosen question leaves the library.
  await expect(page.getByText(first)).toHaveCount(1);
  await expectAbove(page, first, '问题库');
  await tap(page, second);
  await expectAbove(page, second, '问题库');
  await expect
    .poll(() => callsOf(sandbox, 'addQuickQuestion'))
    .toMatchObject([
      { content: first, type: 1 },
      { content: second, type: 1 },
    ]);

  sandbox.order('sortQuickQuestion', { code: 50001, message: '系统繁忙' });
  // The refused order has to be undone on the screen, too: the question returns to its place below
  // the first one. The same drag then succeeds.
  await dragAbove(page, second, offered);
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await expectAbove(page, first, second);
  await dragAbove(page, second, offered);
  await expect(shown(page, '操作成功')).toBeVisible();
  // A tap on a chosen question asks about its removal, while the same tap in the library adds it.
  await tap(page, offered);
  await expect(shown(page, `确认把【${offered}】移除？`)).toBeVisible();
  await tap(page, '移除');
  await expect.poll(() => callsOf(sandbox, 'deleteQuickQuestion').length).toBe(1);

  // Leaves and opens the screen again, so that the order comes from what was saved and not from
  // what the drag left behind.
  await goBack(page);
  await openScreen(page, 'QuickQuestion');
  await expectAbove(page, second, first);
  await expectAbove(page, first, '问题库');
  await expectAbove(page, '问题库', offered);

  // A lost answer at one place says nothing about the same question at the next.
  sandbox.order('addQuickQuestion', { lost: true });
  await tap(page, offered);
  await expect(shown(page, noAnswer)).toBeVisible();
  await tap(page, '户型');
  // The request lost at the last place must not hide or lock the question here.
  await expect(control(page, offered)).toBeVisible();
  await tap(page, offered);
  // The type stands for the place: 1 for the one the screen opens with, 6 for 户型.
  await expect.poll(() => callsOf(sandbox, 'addQuickQuestion').at(-1)).toMatchObject({ content: offered, type: 6 });
});

test('a new question waits for its save, and only platform staff take one out of the library', async ({
  page,
  sandbox,
}) => {
  const asked = '首付可以分期吗？';
  await enter(page, { company: 'SZ_000', employee: 'admin' });
  await openScreen(page, 'QuickQuestion');
  await labelled(page, '新增问题库').click();
  await type(page, '请输入问题', asked);
  sandbox.order('addQuickQuestion', { code: 50001, message: '系统繁忙' });
  await tap(page, '确定');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  // The form has kept the text through the refusal, so confirming again is enough.
  await tap(page, '确定');
  await expect(page.getByPlaceholder('请输入问题')).toBeHidden();
  await type(page, '请输入搜索内容', '分期');
  await expect(shown(page, first)).toBeHidden();
  await tap(page, '户型');
  // Changing the place keeps the search: the new request has the word 分期 along with the new type.
  await expect
    .poll(() => callsOf(sandbox, 'quickQuestionList').at(-1))
    .toMatchObject({ excludeType: 6, content: '分期' });
  // Holds the button down for 700 ms. This long press brings up the way to delete, where a short
  // tap would choose the question.
  await control(page, asked).click({ delay: 700 });
  await labelled(page, '删除').click();
  await expect(control(page, asked)).toBeHidden();
  await expect.poll(() => callsOf(sandbox, 'deleteQuickQuestion').length).toBe(1);
});
