import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CityAnswer, CityJob } from '@/api/cityServices';
import { noResult } from '@/api/failureText';
import { Toast } from '@/api/toast';

interface CityService {
  progress(): Promise<CityAnswer<CityJob>>;
  start(city: string, again?: boolean): Promise<CityAnswer<unknown>>;
}

interface Progress {
  job?: CityJob;
  /** Why the service refused to answer; empty if it gave no reason. */
  refusal?: string;
}

export interface CityJobState extends Progress {
  busy: boolean;
  read(): void;
  /** Starts the service and tells the user the result. `isHandled` can take over the reason of a refusal. */
  start(city: string, again?: boolean, isHandled?: (reason: string) => boolean): void;
}

/** The progress of a service that gathers houses. It is read on demand, not again and again. */
export function useCityJob(service: CityService, onRefused?: (reason: string) => void): CityJobState {
  const [progress, setProgress] = useState<Progress>({});
  const [busy, setBusy] = useState(true);
  const newest = useRef(0);

  const read = async () => {
    newest.current += 1;
    const mine = newest.current;
    setBusy(true);
    const answer = await service.progress();
    if (mine !== newest.current) return;
    setBusy(false);
    if (!answer) return;
    if (answer.ok) return setProgress({ job: answer.data });
    const refusal = answer.refused ? (answer.reason ?? '') : undefined;
    setProgress({ refusal });
    if (refusal !== undefined) onRefused?.(refusal);
  };
  const start: CityJobState['start'] = async (city, again, isHandled) => {
    setBusy(true);
    const answer = await service.start(city, again);
    // Without a response it may have been started all the same.
    if (!answer || answer.ok) {
      Toast.show(answer ? '操作成功' : noResult);
      return read();
    }
    setBusy(false);
    const reason = answer.reason ?? '';
    if (!isHandled?.(reason)) Toast.show(`操作失败：${reason || '未知原因'}`);
  };

  const open = useEffectEvent(read);
  useEffect(() => void open(), []);
  return { ...progress, busy, read, start };
}
