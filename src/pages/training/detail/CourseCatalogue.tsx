/*
 * Lists the sections of a course and decides what a tap on each does. An unlocked section goes to
 * `choose`; a locked one opens a dialog about the section that stands in its way, from which the
 * user can go on to learn that section or take its exam. A course without sections shows a hint
 * instead, with a button to add one for those who may edit.
 */
import { useNavigation } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { View } from 'react-native';
import type { Names } from '@/api/record/names';
import type { TrainVideo } from '@/api/record/training/train';
import { Empty } from '@/components/list/Empty';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { LockDialog } from './LockDialog';
import { SectionRow } from './SectionRow';
import { isLocked, obstacleOf } from './study';

interface CourseCatalogueProps {
  courseNo: string;
  sections: TrainVideo[];
  /** The section in the player. */
  current?: TrainVideo;
  /** Names of the employees who have uploaded and changed the sections. */
  names: Names;
  editable: boolean;
  choose(section: TrainVideo): void;
  openExam(section: TrainVideo): void;
}

/**
 * Rows in the first render of a long course.
 */
const drawnAtOnce = 20;

/** The sections of a course; a locked one tells what has to come first. */
export function CourseCatalogue({ courseNo, sections, current, ...props }: CourseCatalogueProps) {
  const { names, editable, choose, openExam } = props;
  const navigation = useNavigation<Navigation>();
  // Holds the obstacle, not the section that was tapped.
  const lock = useSheet<TrainVideo>();
  // The first render uses 20 and React then follows with the real count in a deferred one, so a
  // course of 80 sections appears with 20 rows before the other 60 are drawn. With fewer than 20,
  // slice just returns them all.
  const drawn = useDeferredValue(sections.length, drawnAtOnce);

  if (!sections.length)
    return editable ? (
      <Empty
        tips="暂无课程，请尽快上传课程~"
        showBtn
        btnText="立即上传"
        onRefresh={() => navigation.push('AddClass', { courseNo })}
      />
    ) : (
      <Empty tips="课程正在快马加鞭的制作中，请稍后再来哦~" />
    );
  return (
    <View>
      {sections.slice(0, drawn).map((section, i) => {
        // Asks with the full list, not the drawn part. The index fits both, because the slice
        // starts at 0.
        const locked = isLocked(sections, i);
        return (
          <SectionRow
            key={section.videoNo}
            section={section}
            place={i + 1}
            locked={locked}
            current={section === current}
            names={names}
            editable={editable}
            openExam={() => openExam(section)}
            onPress={() => (locked ? lock.open(obstacleOf(sections, i)) : choose(section))}
          />
        );
      })}
      <LockDialog {...lock.state} obstacle={lock.about} openExam={openExam} learn={choose} />
    </View>
  );
}
