/*
 * These tests check that a guide keeps its content on the way from the loaded record to a draft
 * and back to the form that is sent, and that linked items are counted in the summary. The courses
 * and the section are shared by the round trip and the summary cases.
 */
import { tutorialsOf } from '@/components/tutorial/tutorial';
import { draftOf, sentGuide, summaryOf } from './guideDraft';

const courses = [{ courseNo: 'TC1' }, { courseNo: 'TC2' }];
const sections = [{ courseNo: 'TC3', videoNo: 'TV1' }];
/**
 * Courses come before sections in the result, so `slice(2)` below drops TC1 and TC2 and leaves
 * only TV1.
 */
const items = tutorialsOf({ trainCourseBeanList: courses, trainVideoBeanList: sections });

test('what was loaded is sent back for each kind of user', () => {
  const guide = {
    personalFlag: 1,
    guideInfo: '{"examFlag":true,"videoNo":["TV1"],"courseNo":["TC1","TC2"]}',
    personalGuideInfo: '{"examFlag":false,"videoNo":[],"courseNo":["TC2"]}',
  };
  const loaded = {
    ...guide,
    trainCourseBeanList: courses,
    trainVideoBeanList: sections,
    personalTrainCourseBeanList: courses.slice(1),
  };
  // The links are compared as JSON text, so the order of their keys counts too, not just their
  // values.
  expect(sentGuide('home', draftOf(loaded))).toEqual({ guideType: 'home', ...guide });
  const empty = '{"examFlag":false,"videoNo":[],"courseNo":[]}';
  expect(sentGuide('home', draftOf({}))).toEqual({
    guideType: 'home',
    personalFlag: 0,
    guideInfo: empty,
    personalGuideInfo: empty,
  });
});

test.each([
  [items, '已关联2个大课程，1个小节'],
  [items.slice(2), '已关联1个小节'],
  [[], ''],
])('%#: %s', (linked, summary) => expect(summaryOf(linked)).toBe(summary));
