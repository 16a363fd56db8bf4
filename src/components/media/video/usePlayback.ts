import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import type { VideoHandle } from '@/platform/video/types';

const stallsAfter = 1500;

interface PlaybackOptions {
  startPaused?: boolean;
  /** Pauses the video for as long as it is true, as the app does while it is in the background. */
  held?: boolean;
  /**
   * Where to start, asked each time that the video has loaded, also in another version. Without it, from the beginning.
   */
  startAt?(): number;
}

/** One video being watched: what it does, and what can be done with it. */
export function usePlayback(firstSource: string, { startPaused = false, held = false, startAt }: PlaybackOptions = {}) {
  const video = useRef<VideoHandle>(null);
  const [source, setSource] = useKeptState('source', firstSource);
  const [rate, setRate] = useState(1);
  const [stopped, setStopped] = useKeptState('stopped', startPaused);
  const [away, setAway] = useState(false);
  useAppActive(
    () => setAway(false),
    () => setAway(true),
  );
  const paused = stopped || held || away;
  const [ended, setEnded] = useKeptState('ended', false);
  const [size, setSize] = useState({ duration: 0, width: 0, height: 0 });
  const [position, setPosition] = useKeptState('position', 0);
  /** Where it was when another screen covered its popup, or when it broke off; only the next load goes on there. */
  const left = useRef(position);
  /** The position at which playback has stalled. */
  const [stalledAt, setStalledAt] = useState<number | null>(null);
  /** Counts up to open a video again that has failed. */
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (paused) return;
    const timer = setTimeout(() => setStalledAt(position), stallsAfter);
    return () => clearTimeout(timer);
  }, [paused, position]);

  const seek = (to: number) => {
    setPosition(to);
    setStalledAt(to);
    setEnded(false);
    setStopped(false);
    video.current?.seek(to);
  };

  const toggle = () => {
    if (!stopped) return setStopped(true);
    if (failed) {
      left.current = position;
      setFailed(false);
      setAttempt(attempt + 1);
    }
    if (ended) seek(0);
    setStopped(false);
  };

  return {
    source,
    rate,
    paused,
    position,
    duration: size.duration || 0,
    isPortrait: size.height > size.width,
    stalled: !paused && position === stalledAt,
    setSource,
    setRate,
    seek,
    toggle,
    /** The properties of the video view itself. */
    view: {
      key: `${attempt} ${source}`,
      ref: video,
      source,
      rate,
      paused,
      onLoad: (loaded: typeof size) => {
        setSize(loaded);
        const start = left.current || startAt?.();
        left.current = 0;
        if (!start) return;
        setPosition(start);
        video.current?.seek(start);
      },
      // Until it has loaded, a video that goes on elsewhere tells the beginning.
      onProgress: (at: number) => left.current || setPosition(at),
      onEnd: () => {
        setEnded(true);
        setStopped(true);
      },
      onPause: () => setStopped(true),
      onFail: () => {
        setFailed(true);
        setStopped(true);
        Toast.show('视频播放失败');
      },
    },
  };
}

export type Playback = ReturnType<typeof usePlayback>;
