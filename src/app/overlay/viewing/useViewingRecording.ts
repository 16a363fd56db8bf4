import { useEffect, useRef, useState } from 'react';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { mayRecord } from '@/pages/viewing/mayRecord';
import type { Take } from '@/platform/recorder/types';
import { whenActive } from '@/platform/whenActive';
import { recordViewing } from './recordingQueue';

export type RecorderState = 'starting' | 'recording' | 'paused';

const tellFailure = (error: unknown) => {
  console.log('录音错误', error);
  Toast.show('无法录音，请检查麦克风是否被占用');
};

/**
 * Records the viewing for as long as this is mounted: however that ends, what was recorded by then is handed in. Where
 * the system ends a recording, the next one continues it in another file.
 */
export function useViewingRecording(lookId: string) {
  // The sign-in may end meanwhile.
  const [employeeId] = useState(() => session.selfEmpId);
  const [state, setState] = useState<RecorderState>('starting');
  const current = useRef<{ take?: Take }>(undefined);

  const end = () => {
    const left = current.current;
    current.current = undefined;
    left?.take?.stop().catch((error) => console.log('录音错误', error));
  };
  const begin = async () => {
    const own: { take?: Take } = {};
    current.current = own;
    setState('starting');
    try {
      // Neither system lets a recorder start in the background.
      await new Promise<void>(whenActive);
      if (current.current !== own) return;
      // Android can allow the microphone only until the app ends.
      const allowed = await mayRecord();
      if (current.current !== own) return;
      if (!allowed) {
        current.current = undefined;
        return setState('paused');
      }
      own.take = await recordViewing(lookId, employeeId, (now) => {
        if (current.current !== own) return;
        if (now.state === 'ended') end();
        setState(now.state === 'recording' ? 'recording' : 'paused');
      });
      if (current.current !== own) await own.take.stop();
    } catch (error) {
      if (current.current !== own) return;
      current.current = undefined;
      setState('paused');
      tellFailure(error);
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each viewing has a panel of its own
  useEffect(() => {
    void begin();
    return end;
  }, []);

  const resume = () => {
    if (!current.current) return void begin();
    const { take } = current.current;
    if (!take) return;
    try {
      take.resume();
    } catch (error) {
      tellFailure(error);
    }
  };
  return { state, pause: () => current.current?.take?.pause(), resume };
}
