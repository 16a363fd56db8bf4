import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { openRecording } from '@/platform/sound';
import type { Recording } from '@/platform/sound/types';
import { stayAwake } from '@/platform/stayAwake';

/** Ends the recording that plays, wherever on screen its player is. */
let endCurrent = () => {};

/** To be called before the microphone opens, which would record what plays, and before a call. */
export const endPlayback = () => endCurrent();

/** One recording and its player; starting it ends every other. `time` is its length until it has loaded. */
export function useRecording(url: string, time: number) {
  const recording = useRef<Recording | null>(null);
  const [duration, setDuration] = useState(0);
  const [position, setPosition] = useState(0);
  const [playing, setPlaying] = useState(false);
  const [ended, setEnded] = useState(false);
  const length = duration || time;

  const close = () => {
    recording.current?.close();
    recording.current = null;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the player goes
  useEffect(() => close, []);
  // Phones end what plays when the screen turns itself off.
  useEffect(() => (playing ? stayAwake() : undefined), [playing]);

  const end = () => {
    close();
    setPlaying(false);
    setEnded(false);
    setPosition(0);
  };

  const start = () => {
    endCurrent();
    endCurrent = end;
    setPlaying(true);
    recording.current = openRecording(url, (status) => {
      if (status.failed) {
        setPlaying(false);
        return Toast.show('录音播放失败，请稍后重试');
      }
      setDuration(status.duration);
      setPosition(status.position);
      setPlaying(!status.paused && !status.ended);
      if (status.ended) setEnded(true);
    });
  };

  const toggle = () => {
    if (!recording.current) return start();
    setPlaying(!playing);
    if (playing) recording.current.pause();
    else if (ended) {
      setEnded(false);
      setPosition(0);
      recording.current.restart();
    } else recording.current.play();
  };

  return { playing, toggle, length, left: ended ? 0 : Math.max(0, length - position) };
}
