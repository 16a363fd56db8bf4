/*
 * Shows a page of courses that starts from the filter in the route and can be narrowed down by
 * tags. The chosen tags and the query are separate states that `choose` changes together: the
 * chips draw from the one, the list loads by the other. When a 'courseDetail' refresh is
 * announced, the list is reloaded through its ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CourseQuery, TrainCourse } from '@/api/record/training/train';
import { List, type ListHandle } from '@/components/list/List';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { CourseCard } from '../course/CourseCard';
import { CourseTagChips } from '../course/CourseTagChips';
import { newestFirst } from '../course/courseFacts';

/** The courses of one kind, by their tags. */
export function CourseList({ navigation, route: { params }, title }: ScreenProps<'CourseList'>) {
  const list = useRef<ListHandle<TrainCourse>>(null);
  const [tags, setTags] = useState<readonly string[]>([]);
  // The route's params are read for the first render only; later changes come from `choose`. The
  // order and courseUserFlag stand last, so the route can't override them.
  const [query, setQuery] = useState<CourseQuery>({ ...params?.params, orders: newestFirst, courseUserFlag: true });
  useRefreshListener('courseDetail', () => list.current?.reload());

  // The old courseTag is taken out before the new one goes in, so clearing the chips removes the
  // filter instead of leaving the last one in force. Going from ['3'] to ['3', '7'] turns '3' into
  // '3|7', and going to [] drops the key, while the other params stay.
  const choose = (chosen: readonly string[]) => {
    setTags(chosen);
    const { courseTag, ...others } = query;
    setQuery({ ...others, ...(chosen.length > 0 && { courseTag: chosen.join('|') }) });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={params?.title ?? title} goBack={navigation.goBack} />
      <View style={styles.tags}>
        <CourseTagChips value={tags} setValue={choose} />
      </View>
      <List
        ref={list}
        fetchName="courseList"
        idKey="courseNo"
        params={query}
        translateKeys={['createId', 'courseTag']}
        renderItem={(course) => (
          <CourseCard
            info={course}
            backgroundColor={colors.cf}
            marginHorizontal={0}
            marginTop={10}
            paddingHorizontal={16}
            paddingVertical={10}
            onPress={() => navigation.push('CourseDetail', { id: course.courseNo })}
          />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ tags: { backgroundColor: colors.cf } });
