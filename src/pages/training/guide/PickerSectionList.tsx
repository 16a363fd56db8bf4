/*
 * Lists the sections of one course as checkboxes. The sections come from the course detail, while
 * the choice belongs to the owner: a tap only reports the section, and the new choice returns
 * through chosen.
 */
import { StyleSheet, View } from 'react-native';
import type { TrainVideo } from '@/api/record/training/train';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, radii, spacings } from '@/components/ui/theme';
import { Facts, learnersFact, lengthFact } from '../course/Facts';

interface PickerSectionListProps {
  courseNo: string;
  /** The chosen sections, of this course and of others. */
  chosen: readonly TrainVideo[];
  /**
   * Called for a chosen section as well; the owner decides that this takes it out again.
   */
  choose(section: TrainVideo): void;
}

export function PickerSectionList({ courseNo, chosen, choose }: PickerSectionListProps) {
  // Asks for the course together with its sections, which are read from trainVideoBeanList below.
  const record = useRecord({ fetchName: 'courseDetail', params: { courseNo, videoFlag: true } });
  // Stays an empty list while there is no data or the course has no sections, which then brings up
  // the empty notice.
  const sections = record.data?.trainVideoBeanList ?? [];
  return (
    <WhenLoaded record={record}>
      <ScrollView contentContainerStyle={styles.list}>
        {sections.map((section) => {
          // Compared by videoNo, as the chosen objects may stem from an earlier load of the same
          // course. Chosen sections of other courses match nothing here and stay untouched.
          const isChosen = chosen.some(({ videoNo }) => videoNo === section.videoNo);
          // The sort number is padded to two digits in front of the name: 3 becomes 03, 12 stays
          // 12, and a missing number shows as 00. The whole row is the checkbox, so its checked
          // state is set here and not on the mark.
          return (
            <Touch
              key={section.videoNo}
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              style={styles.section}
              onPress={() => choose(section)}
            >
              <SelectMark isActive={isChosen} />
              <View style={styles.texts}>
                <Txt bold>
                  {String(section.videoSort ?? '').padStart(2, '0')}
                  {section.videoName}
                </Txt>
                <Facts facts={[lengthFact(section.videoLength), learnersFact(section.attendNum)]} />
              </View>
            </Touch>
          );
        })}
        {!sections.length && <Empty tips="暂无可选小节~" />}
      </ScrollView>
    </WhenLoaded>
  );
}

/**
 * Texts take the width left beside the mark, so long names wrap inside the frame.
 */
const styles = StyleSheet.create({
  list: { gap: spacings.card, padding: spacings.page },
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  texts: { flex: 1, gap: 6 },
});
