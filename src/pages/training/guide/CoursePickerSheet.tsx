/*
 * Offers a popup in which whole courses or single sections are chosen and handed over as
 * tutorials. For courses, a tap in the list toggles the choice. For sections, a tap opens the
 * course on a second tab, where its sections are toggled. Both choices live in Picker, which also
 * decides by kind which of them is confirmed.
 */
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { TrainCourse, TrainVideo } from '@/api/record/training/train';
import { Toast } from '@/api/toast';
import { type Tutorial, tutorialsOf } from '@/components/tutorial/tutorial';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { PickerCourseList } from './PickerCourseList';
import { PickerSectionList } from './PickerSectionList';

interface PickerProps {
  /** What is linked: whole courses, or sections of them. */
  kind: Tutorial['kind'];
  /**
   * Receives the choice already turned into tutorials, after onClose has been called.
   */
  pick(picked: Tutorial[]): void;
  onClose(): void;
}

export const CoursePickerSheet = ({ visible, ...picker }: PickerProps & { visible: boolean }) => (
  <Popup visible={visible} title="关联课程" onClose={picker.onClose}>
    <Picker {...picker} />
  </Popup>
);

const tabs = [
  { key: 'course', label: '课程选择' },
  { key: 'section', label: '小节选择' },
];

/**
 * Rows are compared by a test instead of by identity, since a list loaded again brings new objects
 * for the same rows. Toggling B in A, B gives A; toggling C gives A, B, C. The comma after Row
 * keeps the type parameter from being read as a JSX tag.
 */
const toggled = <Row,>(rows: readonly Row[], row: Row, isSame: (one: Row) => boolean) =>
  rows.some(isSame) ? rows.filter((one) => !isSame(one)) : [...rows, row];

/** A component of its own, so that each opening starts without a choice. */
function Picker({ kind, pick, onClose }: PickerProps) {
  const { height } = useWindowDimensions();
  const [tab, setTab] = useKeptState('tab', 'course');
  const [courses, setCourses] = useKeptState<readonly TrainCourse[]>('courses', []);
  const [opened, setOpened] = useKeptState<string | undefined>('opened', undefined);
  // Not cleared when another course is opened, so sections of several courses can be linked at
  // once.
  const [sections, setSections] = useKeptState<readonly TrainVideo[]>('sections', []);
  const ofSections = kind === 'video';

  // The section tab has nothing to list until a course was tapped, so it stays closed until then.
  const changeTab = (key: string | number) =>
    key === 'section' && !opened ? Toast.show('请先选择课程') : setTab(String(key));
  const chooseCourse = (course: TrainCourse) => {
    const { courseNo } = course;
    // Whole courses are toggled in place, without leaving the list.
    if (!ofSections) return setCourses(toggled(courses, course, (one) => one.courseNo === courseNo));
    setOpened(courseNo);
    // The search box is only hidden.
    Keyboard.dismiss();
    setTab('section');
  };
  const confirm = () => {
    onClose();
    // Only the choice that fits the kind is passed on, copied because the state is readonly.
    pick(tutorialsOf(ofSections ? { trainVideoBeanList: [...sections] } : { trainCourseBeanList: [...courses] }));
  };

  // A new search empties the chosen courses but not the sections. The confirm button looks at the
  // list of the current kind and stays disabled while that is empty. On a window 800 high the body
  // takes 500 and may shrink further.
  return (
    <>
      {ofSections && <TabStrip tabs={tabs} activeTab={tab} changeTab={({ key }) => changeTab(key)} />}
      <View style={[styles.body, { height: height - 300 }]}>
        {/* Only hidden, so that the list keeps its scroll position. */}
        <View style={tab === 'course' ? styles.shown : styles.hidden}>
          <PickerCourseList
            chosen={ofSections ? undefined : courses}
            choose={chooseCourse}
            onSearch={() => setCourses([])}
          />
        </View>
        {tab === 'section' && opened && (
          <PickerSectionList
            courseNo={opened}
            chosen={sections}
            choose={(section) => setSections(toggled(sections, section, ({ videoNo }) => videoNo === section.videoNo))}
          />
        )}
      </View>
      <BottomActions hiddenLeftText disabled={!(ofSections ? sections : courses).length} onRight={confirm} />
    </>
  );
}

const styles = StyleSheet.create({ body: { flexShrink: 1 }, shown: { flex: 1 }, hidden: { display: 'none' } });
