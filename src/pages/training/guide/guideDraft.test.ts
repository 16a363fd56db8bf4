import { tutorialsOf } from '@/components/tutorial/tutorial';
import { draftOf, editedGuide, type GuideDraft, summaryOf } from './guideDraft';

const courses = [{ courseNo: 'TC1' }, { courseNo: 'TC2' }];
const sections = [{ courseNo: 'TC3', videoNo: 'TV1' }];
const items = tutorialsOf({ trainCourseBeanList: courses, trainVideoBeanList: sections });

const sentGuide = (type: string, draft: GuideDraft) => editedGuide(type, draft, draft, draft);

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
  expect(sentGuide('home', draftOf(loaded))).toEqual({ guideType: 'home', ...guide });
  const empty = '{"examFlag":false,"videoNo":[],"courseNo":[]}';
  expect(sentGuide('home', draftOf({}))).toEqual({
    guideType: 'home',
    personalFlag: 0,
    guideInfo: empty,
    personalGuideInfo: empty,
  });
});

test('an edit keeps the courses that others have linked meanwhile', () => {
  const linked = (...numbers: string[]) =>
    draftOf({ trainCourseBeanList: numbers.map((courseNo) => ({ courseNo })), trainVideoBeanList: [] });
  const { guideInfo } = editedGuide('home', linked('TC1', 'TC2', 'TC4'), linked('TC1', 'TC2'), linked('TC2', 'TC3'));
  expect(JSON.parse(guideInfo ?? '').courseNo).toEqual(['TC2', 'TC3', 'TC4']);
});

test.each([
  [items, '已关联2个大课程，1个小节'],
  [items.slice(2), '已关联1个小节'],
  [[], ''],
])('%#: %s', (linked, summary) => expect(summaryOf(linked)).toBe(summary));
