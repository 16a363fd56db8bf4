/*
 * Shows the video of one section at the top of a course page, or over the whole page in full
 * screen; without a section only the cover and a back button appear. SectionPlayer sets up the
 * playback, and its progress, pause and end events all run through one `report` function, which
 * sends the position in whole seconds. Apart from that position, useStudyTime counts the seconds
 * really played and sends them in portions. Both paths remember the employee id they started with
 * and send nothing once the session has another one.
 */
import { Image } from 'expo-image';
import Eye from 'lucide-react-native/icons/eye';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TrainVideo } from '@/api/record/training/train';
import { request } from '@/api/request';
import { session } from '@/api/session';
import { toUri } from '@/api/value/toUri';
import { useBars } from '@/components/media/video/useBars';
import { usePlayback } from '@/components/media/video/usePlayback';
import { VideoStage } from '@/components/media/video/VideoStage';
import { videoDefinitions } from '@/components/media/video/videoDefinitions';
import { reportWatched } from '@/components/tutorial/watched';
import { FootBar } from '@/components/ui/screen/FootBar';
import { FloatingBack } from '@/components/ui/screen/leave/FloatingBack';
import { useBackPress } from '@/components/ui/screen/leave/useBackPress';
import { useInFront } from '@/components/ui/screen/useInFront';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { resumeAt } from './study';

interface CoursePlayerProps {
  /** The section to play; missing if the course has none yet. */
  section?: TrainVideo;
  /** Cover of the course. */
  cover?: string;
  /** The section starts to play by itself. */
  plays: boolean;
  fullScreen: boolean;
  setFullScreen(on: boolean): void;
  goBack(): void;
  finish(section: TrainVideo): void;
}

/**
 * The player is positioned absolutely and takes no room in the layout, so content beside it in the
 * same parent has to keep this height free.
 */
export const playerHeight = 250;

/** Plays a section from where the user left it, and tells the backend how far they are. */
export function CoursePlayer({ section, cover, ...props }: CoursePlayerProps) {
  return (
    <View style={[styles.place, props.fullScreen ? styles.all : styles.top]}>
      {section ? (
        <SectionPlayer {...props} section={section} />
      ) : (
        <>
          <Image source={toUri(cover, 'common')} contentFit="cover" style={StyleSheet.absoluteFill} />
          <FloatingBack goBack={props.goBack} />
        </>
      )}
      {props.fullScreen && <FootBar flat style={styles.foot} />}
    </View>
  );
}

/** Seconds between two reports. */
const stretch = 10;

function SectionPlayer({ section, plays, ...props }: Omit<CoursePlayerProps, 'section'> & { section: TrainVideo }) {
  const { videoUrl = '', videoCompressionBean = {}, courseNo, videoNo } = section;
  const { fullScreen, setFullScreen } = props;
  const inFront = useInFront();
  // Worked out once per mount. Another section given to the same instance would keep the old list,
  // so changing the video takes a new mount, for example through a `key`.
  const [definitions] = useState(() => videoDefinitions(videoCompressionBean, videoUrl));
  const playback = usePlayback(definitions[0]?.value ?? videoUrl, {
    startPaused: !plays,
    held: !inFront,
    // For a section of 600 seconds left at 125 this gives 125; one left at 600 starts from 0.
    startAt: () => resumeAt(section),
  });
  const { paused, position, duration } = playback;
  const bars = useBars(paused);

  const [learner] = useState(session.selfEmpId);
  const reported = useRef(0);
  // Sends a position at most once in a row. 9.6 and 10.4 both round to 10, so the second is
  // dropped, while an end report passes even at an unchanged second, or the finish flag would be
  // lost. A position that rounds to 0 is not sent, with or without the flag.
  const report = (seconds: number, end?: { watchFinishFlag: 1 }) => {
    const watchProgress = Math.round(seconds);
    if (!watchProgress || learner !== session.selfEmpId) return;
    if (watchProgress === reported.current && !end) return;
    reported.current = watchProgress;
    reportWatched({ courseNo, videoNo, watchProgress, ...end });
  };
  // Covers the seconds since the last multiple of ten: a pause at 47 reports 47, where the
  // progress callback had last sent 40.
  useStudyTime(!paused, () => report(position));

  useBackPress(fullScreen, () => setFullScreen(false));

  return (
    <VideoStage
      fixed
      playback={playback}
      bars={bars}
      definitions={definitions}
      title={section.videoName}
      homePage={section.homePage}
      fullScreen={fullScreen}
      setFullScreen={setFullScreen}
      goBack={props.goBack}
      right={
        <View style={styles.viewers}>
          <Eye size={14} color={colors.cf} />
          <Txt size={12} color="cf">
            276
          </Txt>
        </View>
      }
      onProgress={(seconds) => {
        // 0 also passes this test, but `report` drops it.
        if (Math.round(seconds) % stretch === 0) report(seconds);
      }}
      onEnd={() => {
        // The position stands in while the duration is still 0. Reporting comes before `finish`,
        // so the parent moves on only after the end was handed over.
        report(duration || position, { watchFinishFlag: 1 });
        bars.show();
        props.finish(section);
      }}
    />
  );
}

/** Counts the seconds of playing for the user's daily figures; `onPause` is also called when the player closes. */
function useStudyTime(playing: boolean, onPause: () => void) {
  // Gives the cleanup the newest callback, and so the current position, without making it a
  // dependency. As a dependency it would restart the timer on every render.
  const pause = useEffectEvent(onPause);
  useEffect(() => {
    if (!playing) return;
    const learner = session.selfEmpId;
    let seconds = 0;
    const send = () => {
      if (seconds && learner === session.selfEmpId)
        request({ fetchName: 'dailyWatchProgress', params: { watchDuration: seconds } });
      // Reset even if nothing was sent, so the seconds of one user never count for the next.
      seconds = 0;
    };
    const timer = setInterval(() => {
      seconds += 1;
      if (seconds === stretch) send();
    }, 1000);
    // Runs when playing stops and on unmount. 25 seconds of play go out as 10, 10 and, from here,
    // 5.
    return () => {
      clearInterval(timer);
      pause();
      send();
    };
  }, [playing]);
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: colors.c0 },
  top: { height: playerHeight },
  all: { bottom: 0 },
  foot: { backgroundColor: colors.c0 },
  viewers: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
