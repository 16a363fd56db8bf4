/*
 * Lists the tutorials linked to a place and lets them be added or removed. The card keeps no copy
 * of the list: each change builds a new one and hands it to setItems. The menu opens the picker
 * for either courses or sections, and what comes back is merged with the linked items by their no.
 */
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { StyleSheet, View } from 'react-native';
import { withPicked } from '@/api/value/withPicked';
import { Empty } from '@/components/list/Empty';
import { TutorialCover } from '@/components/tutorial/TutorialRow';
import { toCourseTime } from '@/components/tutorial/toCourseTime';
import type { Tutorial } from '@/components/tutorial/tutorial';
import { Card } from '@/components/ui/Card';
import { OptionMenu } from '@/components/ui/dialog/OptionMenu';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { Facts, learnersFact } from '../course/Facts';
import { CoursePickerSheet } from './CoursePickerSheet';
import { summaryOf } from './guideDraft';

interface LinkedCoursesCardProps {
  items: Tutorial[];
  /**
   * Takes the complete new list, not just the difference.
   */
  setItems(items: Tutorial[]): void;
}

/** The courses and sections that explain a place in the app. */
export function LinkedCoursesCard({ items, setItems }: LinkedCoursesCardProps) {
  // The sheet carries the kind picked in the menu as its about value, so one picker serves both
  // entries.
  const picker = useSheet<Tutorial['kind']>();
  // Removal filters by no, the same field that serves as row key and as the match for newly picked
  // items. Until the menu has been used there is no kind, and course fills in for it.
  return (
    <Card apart>
      <View style={styles.title}>
        <Txt size={16} bold>
          关联课程
        </Txt>
        <Txt size={12} color="c9" style={styles.summary}>
          {summaryOf(items)}
        </Txt>
        <OptionMenu
          width={120}
          options={[
            { label: '关联课程', onPress: () => picker.open('course') },
            { label: '关联小节', onPress: () => picker.open('video') },
          ]}
        >
          <CirclePlus size={20} color={colors.primary} accessibilityLabel="关联" />
        </OptionMenu>
      </View>
      {items.map((item) => (
        <LinkedRow key={item.no} item={item} remove={() => setItems(items.filter(({ no }) => no !== item.no))} />
      ))}
      {!items.length && <Empty tips="请选择关联课程~" />}
      <CoursePickerSheet
        {...picker.state}
        kind={picker.about ?? 'course'}
        pick={(picked) => setItems(withPicked(items, picked, 'no'))}
      />
    </Card>
  );
}

/**
 * The number of sections appears only if there is one: a count of 12 gives 共12节, while 0 or a
 * missing count leaves the fact out. Length and learners are passed on in either case.
 */
const LinkedRow = ({ item, remove }: { item: Tutorial; remove(): void }) => (
  <View style={styles.row}>
    <TutorialCover tutorial={item} />
    <View style={styles.texts}>
      <View style={styles.title}>
        <Txt bold style={styles.name}>
          {item.name}
        </Txt>
        <Touch hitSlop={10} accessibilityLabel={`移除${item.name ?? ''}`} onPress={remove}>
          <CircleMinus size={18} color={colors.red} />
        </Touch>
      </View>
      <Facts
        facts={[
          ...(item.count ? [{ text: `共${item.count}节` }] : []),
          { text: toCourseTime(item.duration) },
          learnersFact(item.learners),
        ]}
      />
    </View>
  </View>
);

/**
 * The summary and the name take up the free width, which pushes the menu and the remove button to
 * the right edge.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  summary: { flex: 1 },
  row: { flexDirection: 'row', gap: 10, paddingTop: 12 },
  texts: { flex: 1, justifyContent: 'center', gap: 10 },
  name: { flex: 1 },
});
