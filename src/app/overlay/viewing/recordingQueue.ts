import { randomText } from '@/api/value/randomText';
import { endPlayback } from '@/components/call/useRecording';
import type { RecordingState, Take } from '@/platform/recorder/types';
import { type RecordUpload, updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';

/** How often, in seconds, the length is noted, in case the app ends before the recording does. */
const notedEvery = 5;

/**
 * Recordings still under way, of which nothing is sent yet. One that the app's last run left behind isn't among them:
 * it is as long as it will ever be.
 */
const underWay = new Set<string>();

/** Changes the queue as it is now: answers arrive in any order. */
export function changeQueue(by: (queue: readonly RecordUpload[]) => RecordUpload[]) {
  const { RecordUploadList = [] } = store.getState().commonInfo;
  store.dispatch(updateInfo({ RecordUploadList: by(RecordUploadList) }));
}

const changeQueued = (id: string, change: Partial<RecordUpload>) =>
  changeQueue((queue) => queue.map((one) => (one.id === id ? { ...one, ...change } : one)));

export const isFinished = ({ id }: RecordUpload) => !underWay.has(id);

/** Records a viewing into a file of its own, which stands in the queue from its start. */
export async function recordViewing(
  lookId: string,
  employeeId: string,
  tell: (state: RecordingState) => void,
): Promise<Take> {
  const id = randomText(16);
  let length = 0;
  let noted = 0;
  endPlayback();
  const { recorder } = await import('@/platform/recorder');
  const take = await recorder.start('viewing', (now) => {
    length = Math.floor(now.position / 1000);
    if (length >= noted + notedEvery) {
      noted = length;
      changeQueued(id, { duration: length });
    }
    tell(now);
  });
  underWay.add(id);
  changeQueue((queue) => [...queue, { id, lookId, employeeId, duration: 0, file: take.keptAs }]);
  return {
    ...take,
    stop: () =>
      take.stop().finally(() => {
        underWay.delete(id);
        changeQueued(id, { duration: length });
      }),
  };
}
