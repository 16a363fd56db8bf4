/*
 * Loads a course and lets the user study it: a player on top, with the header and four tabs
 * scrolling below. CourseDetail handles loading and errors and hands over to Study once there is
 * data. Study holds the number of the chosen section, which both the catalogue and the player
 * follow. A tap in the catalogue changes it without starting playback, while the end of a video
 * moves on by itself or leads to an exam.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Names } from '@/api/record/names';
import type { TrainCourse, TrainVideo } from '@/api/record/training/train';
import { Empty } from '@/components/list/Empty';
import { NetError } from '@/components/list/NetError';
import { HtmlViewer } from '@/components/media/HtmlViewer';
import { usePull } from '@/components/record/detail/usePull';
import { FocusAwareStatusBar } from '@/components/ui/screen/FocusAwareStatusBar';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import type { ScreenProps } from '@/components/ui/screen/route';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { CourseCatalogue } from './CourseCatalogue';
import { CourseHeader } from './CourseHeader';
import { CoursePlayer, playerHeight } from './CoursePlayer';
import { StageExamList } from './StageExamList';
import { leavesExam, openingSection } from './study';
import { useCourse } from './useCourse';

/** Where a course is studied: its sections one after the other, and their exams. */
export function CourseDetail({ navigation, route: { params }, title }: ScreenProps<'CourseDetail'>) {
  // Data is looked at before the error, so a course that has been loaded stays on screen when a
  // later refresh fails. The error page is for a course that never arrived; its loading sign shows
  // as long as there is no error.
  const { data, names, sections, error, loading, refresh } = useCourse(params.id);
  if (data)
    return (
      <Study
        course={data}
        names={names}
        sections={sections}
        firstNo={params.videoNo}
        loading={loading}
        refresh={refresh}
        navigation={navigation}
      />
    );
  return (
    <Page showLoad={error === undefined}>
      <Header title={title} goBack={navigation.goBack} />
      {error !== undefined && <NetError message={error} refresh={refresh} busy={loading} />}
    </Page>
  );
}

interface StudyProps extends Pick<ScreenProps<'CourseDetail'>, 'navigation'> {
  course: TrainCourse;
  names: Names;
  sections: TrainVideo[];
  /** The section that was asked for. */
  firstNo?: string;
  loading: boolean;
  refresh(): void;
}

const tabs = [
  { key: 'sections', label: '目录' },
  { key: 'exams', label: '阶段试题' },
  { key: 'intro', label: '简介' },
  { key: 'comments', label: '评价' },
] as const;

function Study({ course, names, sections, firstNo, loading, refresh, navigation }: StudyProps) {
  const { createId, companyId, courseNo } = course;
  // Editing is open to the creator of the course, and to an admin if the course belongs to the
  // admin's company. Being an admin of another company isn't enough.
  const editable = useAppInfo(({ eId, cId, isAdmin }) => createId === eId || (companyId === cId && isAdmin));
  const { refreshing, pull } = usePull(loading, refresh);
  // Only the active tab is mounted, so whatever state its content holds is lost on a switch.
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('sections');
  const [fullScreen, setFullScreen] = useState(false);
  // Keeps the number instead of the section, because a refresh can bring new objects for the same
  // sections. The opening section counts for the first render alone; later refreshes don't move
  // the user. Nothing plays until a finished video leads on to the next.
  const [chosen, setChosen] = useState({ videoNo: openingSection(sections, firstNo)?.videoNo, plays: false });
  // Falls back to the first section if the chosen one is gone, and is undefined for a course
  // without sections. It is an element of `sections`, as the catalogue's and goOn's identity
  // checks need.
  const current = sections.find(({ videoNo }) => videoNo === chosen.videoNo) ?? sections[0];

  const openExam = ({ videoNo }: TrainVideo) => navigation.push('Exam', { videoNo });
  // Of sections A, B and C, the end of A starts B at once if A leaves no exam, and full screen
  // stays as it is. If A leaves one, full screen is closed first, so that the exam page isn't
  // opened from within it. After C there is no next section: full screen closes and nothing else
  // opens.
  const goOn = (finished: TrainVideo) => {
    const next = sections[sections.indexOf(finished) + 1];
    if (next && !leavesExam(finished)) return setChosen({ videoNo: next.videoNo, plays: true });
    setFullScreen(false);
    if (next) openExam(finished);
  };

  // The player's key joins the number and the address of the video, so another section or a
  // replaced video mounts a fresh player. That is why fullScreen is kept here, where it outlives
  // the change. `plays` also asks whether the current section is the chosen one, so the fallback
  // to the first section doesn't start by itself.
  return (
    <Page immersion backgroundColor={colors.bg}>
      <FocusAwareStatusBar barStyle="light-content" />
      <View style={styles.band} />
      <ScrollView refreshControl={<PullRefresh refreshing={refreshing} onRefresh={pull} />}>
        <CourseHeader course={course} editable={editable} />
        <CardTabs fullLength tabs={tabs} activeKey={tab} onChange={setTab} />
        <SectionBoundary>
          {tab === 'sections' && (
            <CourseCatalogue
              courseNo={courseNo}
              sections={sections}
              current={current}
              names={names}
              editable={editable}
              openExam={openExam}
              choose={({ videoNo }) => setChosen({ videoNo, plays: false })}
            />
          )}
          {tab === 'exams' && <StageExamList sections={sections} editable={editable} openExam={openExam} />}
          {tab === 'intro' && (
            <View style={styles.intro}>
              <HtmlViewer info={course.courseIntro} padWidth={32} />
            </View>
          )}
          {tab === 'comments' && <Empty tips="暂无评论信息~" />}
        </SectionBoundary>
      </ScrollView>
      <CoursePlayer
        key={`${current?.videoNo} ${current?.videoUrl}`}
        section={current}
        cover={course.homePage}
        plays={chosen.plays && current?.videoNo === chosen.videoNo}
        fullScreen={fullScreen}
        setFullScreen={setFullScreen}
        goBack={navigation.goBack}
        finish={goOn}
      />
    </Page>
  );
}

/**
 * The band takes up the player's height, so the scrolled part begins below it.
 */
const styles = StyleSheet.create({
  band: { height: playerHeight, backgroundColor: colors.c0 },
  intro: { height: 200, paddingHorizontal: 16, backgroundColor: colors.cf },
});
