import type { Page } from '@playwright/test';
import type { QuestionOption, TrainQuestion } from '@/api/record/training/question';
import { exampleCourse } from '../sandbox/areas/training/courses';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, labelled, shown, tap, test } from './walk';

const optionsOf = ({ questionOption = '' }: TrainQuestion): QuestionOption[] => JSON.parse(questionOption);

/** The questions of the exam that the step draws. */
async function drawnBy(page: Page, step: () => Promise<unknown>): Promise<TrainQuestion[]> {
  const answer = page.waitForResponse(/listRandomQuestion/);
  await step();
  return (await (await answer).json()).data;
}

/** Up to handing in. */
async function answer(page: Page, questions: TrainQuestion[], isChosen: (option: QuestionOption) => boolean) {
  for (const [i, question] of questions.entries()) {
    await expect(shown(page, `${i + 1}/${questions.length}`)).toBeVisible();
    for (const option of optionsOf(question).filter(isChosen)) await tap(page, option.text ?? '');
    if (i < questions.length - 1) await tap(page, '下一题');
  }
}

test('a section opens once those before it are watched and their exam is passed, however the line behaves', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await openScreen(page, 'CourseDetail', { id: exampleCourse });
  await labelled(page, '播放').click();
  await labelled(page, '全屏').click();
  const watch = async () => {
    await labelled(page, '显示控制栏').click();
    await tap(page, '倍速');
    await tap(page, '2倍');
  };
  await watch();
  const ends = () => callsOf(sandbox, 'watchProgress').filter(({ watchFinishFlag }) => watchFinishFlag).length;
  // The end of the first one gets lost on its way.
  await expect.poll(() => callsOf(sandbox, 'watchProgress').length).toBeGreaterThan(0);
  sandbox.order('watchProgress', { code: 50000, message: '系统繁忙' });
  await expect.poll(ends, { timeout: 30_000 }).toBe(1);
  const questions = await drawnBy(page, watch);

  await answer(page, questions, () => true);
  await tap(page, '交卷');
  const again = await drawnBy(page, () => tap(page, '再试一次吧~'));
  await answer(page, again, ({ isTruth }) => Boolean(isTruth));
  sandbox.order('watchProgress', { code: 50000, message: '系统繁忙' });
  await tap(page, '交卷');
  await expect(shown(page, '系统繁忙')).toBeVisible();
  await expect(control(page, '继续学习')).toBeHidden();
  await tap(page, '交卷');
  await tap(page, '继续学习');

  await tap(page, '04成交后还要做的事');
  await expect(shown(page, '抱歉！')).toBeVisible();
  await tap(page, '学习上一节课程');
  await expect(shown(page, '抱歉！')).toBeHidden();
  await expect(control(page, '带看前的准备清单')).toBeVisible();
});
