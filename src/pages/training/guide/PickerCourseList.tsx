/*
 * Shows a searchable list of the courses that may be linked and reports taps to its owner. The
 * search text is part of the query, and the query drives the list. The choice itself lies with the
 * owner, which is told about each search so that it can react.
 */
import { StyleSheet, View } from 'react-native';
import { type CourseQuery, courseScopes, type TrainCourse } from '@/api/record/training/train';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { List } from '@/components/list/List';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { colors, spacings } from '@/components/ui/theme';
import { CourseCard } from '../course/CourseCard';
import { newestFirst } from '../course/courseFacts';

interface PickerCourseListProps {
  /** The chosen courses; missing where a tap opens a course to choose its sections. */
  chosen?: readonly TrainCourse[];
  choose(course: TrainCourse): void;
  onSearch(): void;
}

/** Only courses that everybody may see can be linked. */
const offered: CourseQuery = { showFlag: Number(courseScopes.platform), orders: newestFirst };

/**
 * A missing chosen hides the selection marks, and a tap then means opening the course.
 */
export function PickerCourseList({ chosen, choose, onSearch }: PickerCourseListProps) {
  // Kept under its own key, and its text is also the initial value of the search box, so box and
  // list agree.
  const [query, setQuery] = useKeptState('search', offered);
  // Builds on the fixed query instead of the last one, so clearing the box drops the old text and
  // leaves out fuzzySearch altogether. The scope and order survive each search.
  const search = (fuzzySearch: string) => {
    // Told before the query changes, so the owner can drop choices that the new results may no
    // longer show.
    onSearch();
    setQuery({ ...offered, ...(fuzzySearch && { fuzzySearch }) });
  };
  return (
    <>
      <View style={styles.search}>
        <FilterSearchInput
          initValue={query.fuzzySearch}
          placeholder="请输入课程名称"
          delay={500}
          handleChange={search}
        />
      </View>
      <List
        rowHeight={122}
        fetchName="courseList"
        idKey="courseNo"
        params={query}
        translateKeys={['createId', 'courseTag']}
        renderItem={(course) => (
          <CourseCard
            info={course}
            selectedable={Boolean(chosen)}
            active={chosen?.some(({ courseNo }) => courseNo === course.courseNo)}
            backgroundColor={colors.cf}
            onPress={() => choose(course)}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({ search: { paddingHorizontal: spacings.page, paddingTop: 4 } });
