/*
 * Checks the order of study on small courses: what is locked, what a locked section leads to,
 * where a course opens and where a video resumes. Sections are numbered from 1 in `videoNo`,
 * whereas the functions under test take indexes from 0.
 */
import type { SectionProgress, TrainVideo } from '@/api/record/training/train';
import { isLocked, obstacleOf, openingSection, resumeAt } from './study';

const courseNo = 'TC1';
const watched = { watchFinishFlag: 1 };
/**
 * An empty tuple makes a section with neither progress nor exam.
 */
const courseOf = (...states: [progress?: SectionProgress, examFlag?: number][]) =>
  states.map(
    ([trainVideoUserBean, examFlag], i): TrainVideo => ({
      courseNo,
      videoNo: `${i + 1}`,
      trainVideoUserBean,
      examFlag,
    }),
  );
const lockedIn = (sections: TrainVideo[]) => sections.filter((_, i) => isLocked(sections, i)).map((one) => one.videoNo);

// In the failed case the exam of 2 locks 3, and 3, being unwatched, locks 4.
test.each<[string, TrainVideo[], string[]]>([
  ['nothing watched', courseOf([], [], []), ['2', '3']],
  ['an unfinished one', courseOf([{ watchProgress: 8 }], []), ['2']],
  ['an exam that wasn’t taken', courseOf([watched], [watched, 1], []), ['3']],
  ['an exam that was failed', courseOf([watched], [{ ...watched, examStatus: 2 }, 1], [], []), ['3', '4']],
  ['an exam that was passed', courseOf([watched], [{ ...watched, examStatus: 1 }, 1], [], []), ['4']],
])('%s locks what follows', (_, sections, locked) => expect(lockedIn(sections)).toEqual(locked));

// Section 2 is open because 1 was watched, so its failed exam is the obstacle for both indexes.
test('a locked section leads to the last open one above it, never past an exam', () => {
  const sections = courseOf([watched], [{ ...watched, examStatus: 2 }, 1], [], []);
  expect(obstacleOf(sections, 2)?.videoNo).toBe('2');
  expect(obstacleOf(sections, 3)?.videoNo).toBe('2');
});

// Only 1 and 2 are open here, so 3 and an unknown number fall back to 2.
test.each([
  [undefined, '1'],
  ['1', '1'],
  ['2', '2'],
  ['3', '2'],
  ['unknown', '2'],
])('a course asked for section %s opens at %s', (wanted, opened) => {
  expect(openingSection(courseOf([watched], [], []), wanted)?.videoNo).toBe(opened);
});

// The limit is 600 for an unfinished section and 599 for a finished one.
test.each<[SectionProgress, number]>([
  [{}, 0],
  [{ watchProgress: 125 }, 125],
  [{ watchProgress: 599 }, 599],
  [{ watchProgress: 600 }, 0],
  [{ watchProgress: 598, watchFinishFlag: 1 }, 598],
  [{ watchProgress: 599, watchFinishFlag: 1 }, 0],
])('of ten minutes %j goes on at %d', (trainVideoUserBean, start) => {
  expect(resumeAt({ courseNo, videoNo: '1', videoLength: 600, trainVideoUserBean })).toBe(start);
});
