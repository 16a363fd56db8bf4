/*
 * Plays four scenarios about training courses against a sandbox backend: unlocking sections by
 * watching and passing exams, resuming an exam after the session has ended, editing a course's
 * sections and questions, and extending an introduction. For the exams, one helper runs a step and
 * catches the questions drawn by it, and another taps through them and stops before handing in.
 * The walks prearrange refusals and lost answers with sandbox.order before the tap that meets
 * them, then compare the screen with the calls that the sandbox recorded.
 */
import type { Page } from '@playwright/test';
import type { QuestionOption, TrainQuestion } from '@/api/record/training/question';
import { exampleCourse, sectionNo } from '../sandbox/areas/training/courses';
import { enter, openScreen, skipIntro } from './steps';
import { callsOf, control, dragAbove, expect, goBack, labelled, noAnswer, shown, tap, test, type } from './walk';

const optionsOf = ({ questionOption = '' }: TrainQuestion): QuestionOption[] => JSON.parse(questionOption);

/** The questions of the exam that the step draws. */
async function drawnBy(page: Page, step: () => Promise<unknown>): Promise<TrainQuestion[]> {
  // The wait is set up before the step runs, because a response that arrives during the step would
  // otherwise be missed.
  const answer = page.waitForResponse(/listRandomQuestion/);
  await step();
  return (await (await answer).json()).data;
}

/** Answers the questions without handing the exam in. */
async function answer(page: Page, questions: TrainQuestion[], isChosen: (option: QuestionOption) => boolean) {
  for (const [i, question] of questions.entries()) {
    // The options are tapped only once the counter shows this question, since the same option text
    // could also stand on the question before it. With five questions the counter runs from 1/5 to
    // 5/5.
    await expect(shown(page, `${i + 1}/${questions.length}`)).toBeVisible();
    for (const option of optionsOf(question).filter(isChosen)) await tap(page, option.text ?? '');
    // The last question gets no tap on the next button: with five questions it is tapped for i = 0
    // to 3, and the page rests on 5/5, ready to be handed in.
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
  // Run once for each of two videos. The second time it serves as the step for drawnBy, whose wait
  // goes on after the taps until playback has led to the exam.
  const watch = async () => {
    await labelled(page, '显示控制栏').click();
    await tap(page, '倍速');
    await tap(page, '2倍');
  };
  await watch();
  // Reports during playback and the report of the end go through the same call, so the flag has to
  // tell them apart.
  const ends = () => callsOf(sandbox, 'watchProgress').filter(({ watchFinishFlag }) => watchFinishFlag).length;
  // The report that the first section has ended fails once.
  await expect.poll(() => callsOf(sandbox, 'watchProgress').length).toBeGreaterThan(0);
  sandbox.order('watchProgress', { code: 50000, message: '系统繁忙' });
  // The video has to play to its end, even at double speed, so this poll gets a longer limit than
  // the others.
  await expect.poll(ends, { timeout: 30_000 }).toBe(1);
  const questions = await drawnBy(page, watch);

  // Ticking every option includes the wrong ones, so this attempt fails and the button for another
  // try appears.
  await answer(page, questions, () => true);
  await tap(page, '交卷');
  // The second attempt draws its questions anew, and the right options can only be picked from
  // that new response.
  const again = await drawnBy(page, () => tap(page, '再试一次吧~'));
  await answer(page, again, ({ isTruth }) => Boolean(isTruth));
  // Handing in is refused once. The way onward must stay hidden, and a second tap must succeed
  // with the answers already given.
  sandbox.order('watchProgress', { code: 50000, message: '系统繁忙' });
  await tap(page, '交卷');
  await expect(shown(page, '系统繁忙')).toBeVisible();
  await expect(control(page, '继续学习')).toBeHidden();
  await tap(page, '交卷');
  await tap(page, '继续学习');
  await expect(control(page, '第一次通话说什么')).toBeVisible();

  // The fourth section is tapped too early. The apology has to appear, and its button has to close
  // it and lead to a section that may be watched.
  await tap(page, '04成交后还要做的事');
  await expect(shown(page, '抱歉！')).toBeVisible();
  await tap(page, '学习上一节课程');
  await expect(shown(page, '抱歉！')).toBeHidden();
  await expect(control(page, '带看前的准备清单')).toBeVisible();
});

test('an exam goes on where the sign-in ended, until it is handed in', async ({ page, sandbox }) => {
  await enter(page);
  // The header of the latest request identifies the session of this sign-in, so that exactly this
  // one can be ended later.
  const { authorization } = sandbox.requests.at(-1)?.headers ?? {};
  const videoNo = sectionNo(exampleCourse, 2);
  const questions = await drawnBy(page, () => openScreen(page, 'Exam', { videoNo }));
  await answer(page, questions, ({ isTruth }) => Boolean(isTruth));
  // The session ends after the last answer and before the hand-in, so the hand-in is the call that
  // meets the ended session.
  sandbox.firm.sessions.end(authorization);
  await tap(page, '交卷');
  await expect(shown(page, '微信登录/注册')).toBeVisible();
  await tap(page, '账号登录');
  await tap(page, '林晓雯');
  await skipIntro(page);
  await openScreen(page, 'Exam', { videoNo });
  // The exam must come back at its last question, 5/5 for five questions, and the hand-in below
  // works without any answer being tapped again.
  await expect(shown(page, `${questions.length}/${questions.length}`)).toBeVisible();
  await tap(page, '交卷');
  await tap(page, '继续学习');

  // Once handed in, the exam must not be resumed: drawnBy would time out if no new questions were
  // requested, and the counter has to start at 1 again.
  const others = await drawnBy(page, () => openScreen(page, 'Exam', { videoNo }));
  await expect(shown(page, `1/${others.length}`)).toBeVisible();
});

test('who made a course adds a section and puts it first, and gives an exam one more question', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await openScreen(page, 'CourseDetail', { id: exampleCourse });
  await tap(page, '新增小节');
  await type(page, '请输入', '开课前的话');
  const asked = page.waitForEvent('filechooser');
  await labelled(page, '上传小结视频').click();
  await (await asked).setFiles('sandbox/media/portrait.mp4');
  await expect(shown(page, '上传成功')).toBeVisible();
  await tap(page, '保存');
  await expect(control(page, '05开课前的话')).toBeVisible();

  await tap(page, '修改');
  await labelled(page, '本小节是否免费').click();
  await tap(page, '保存');
  // The edit is expected to repeat what was sent when the section was added, without courseNo,
  // with the changed payFlag and with the videoNo that the section has since received.
  const [{ courseNo, ...added } = {}] = callsOf(sandbox, 'addTrainVideo');
  const edited = { ...added, payFlag: 2, videoNo: expect.any(String) };
  await expect.poll(() => callsOf(sandbox, 'editTrainVideo')).toEqual([edited]);

  await tap(page, '小节排序');
  // The numbers follow the order: the new section goes from 05 to 01 and the others move down by
  // one, so 02 becomes 03. The list and the screen beneath it must both show this.
  await dragAbove(page, '05开课前的话', '01录入客户时先问清三件事');
  await expect.poll(() => callsOf(sandbox, 'editTrainVideoBatch').length).toBe(1);
  await expect(control(page, '01开课前的话')).toBeVisible();
  await goBack(page);
  await expect(control(page, '01开课前的话')).toBeVisible();
  await expect(control(page, '03第一次通话说什么')).toBeVisible();

  await labelled(page, '试题设置').click();
  await tap(page, '添加题目');
  await type(page, '请输入题目名称', '客户挂断后多久再打？');
  await tap(page, '添加选项');
  await type(page, '请输入选项内容', '隔天');
  await tap(page, '确定');
  // A question without a right answer is turned down in the form, which stays open so that the
  // option can still be marked.
  await expect(shown(page, '未设置正确答案')).toBeVisible();
  await labelled(page, '设为正确答案').click();
  sandbox.order('addExam', { code: 50000, message: '系统繁忙' });
  await tap(page, '确定');
  await expect(shown(page, '系统繁忙')).toBeVisible();
  await tap(page, '确定');
  await expect(control(page, '/6')).toBeVisible();
  await labelled(page, '考试数量设置').click();
  await labelled(page, '增加').click();
  // The backend carries out the change but its answer is lost. The count behind the dialog already
  // reads 6/6, and confirming once more has to close the dialog.
  sandbox.order('editTrainVideo', { lost: true });
  await tap(page, '确定');
  await expect(shown(page, noAnswer)).toBeVisible();
  await expect(labelled(page, '考试数量设置')).toContainText('6/6');
  await tap(page, '确定');
  await expect(shown(page, '考题数：')).toBeHidden();
  await goBack(page);
  await expect(shown(page, '需考试(6题)')).toBeVisible();
});

test('an introduction keeps its table and its picture when a line is written below them', async ({ page, sandbox }) => {
  await enter(page);
  // The new course, whose editor stays open below, keeps its own text.
  await openScreen(page, 'AddCourse');
  await openScreen(page, 'AddCourse', { courseNo: exampleCourse });
  await tap(page, '课程简介');
  const editor = page.getByRole('textbox').filter({ hasText: '学员手册' });
  await editor.click();
  // The caret has to go behind the last content first, so that the new line lands below the table
  // and the picture instead of inside them.
  await page.keyboard.press('Control+End');
  await page.keyboard.press('Enter');
  await page.keyboard.type('每周三更新');
  await tap(page, '保存');
  await expect(control(page, '每周三更新')).toBeVisible();
  await tap(page, '保存');
  await expect.poll(() => callsOf(sandbox, 'courseEdit').length).toBe(1);
  const [{ courseIntro = '', videoNum } = {}] = callsOf(sandbox, 'courseEdit');
  // The dot doesn't match a line break, so the picture with its width, the table head, the link
  // and the new line must follow each other in this order within one line of markup.
  expect(courseIntro).toMatch(/<img [^>]*width: 50%.*<th>课次<\/th>.*target="_blank".*每周三更新/);
  expect(videoNum).toBe(4);
  await expect(shown(page, '新增课程')).toBeVisible();
  await expect(shown(page, '课程简介')).toBeVisible();
  await expect(shown(page, '每周三更新')).toBeHidden();
});
