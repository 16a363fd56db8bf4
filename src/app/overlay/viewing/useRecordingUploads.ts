import { useEffect, useEffectEvent, useRef } from 'react';
import { isGone } from '@/api/failureText';
import type { RecordingEntry } from '@/api/record/viewing/takeLook';
import type { ApiResponse } from '@/api/request';
import { Toast } from '@/api/toast';
import { uploadFile } from '@/api/uploadFile';
import { readList } from '@/api/value/readJson';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { files } from '@/platform/files';
import { onNetwork } from '@/platform/network';
import { leastLength } from '@/platform/recorder/leastLength';
import { repeat } from '@/platform/timer';
import { emitRefresh } from '@/store/emitRefresh';
import { readFirst } from '@/store/readFirst';
import type { RecordUpload } from '@/store/section/commonInfo';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { changeQueue, isFinished } from './recordingQueue';

/**
 * What got no answer is sent again before long, and at once when the network comes back; what was refused only at the
 * next start.
 */
type Mark = 'sending' | 'unanswered' | 'refused';

const minute = 60_000;

const wasRefused = (error: unknown) => typeof (error as ApiResponse | undefined)?.code === 'number';

async function remove({ id, file }: RecordUpload) {
  changeQueue((queue) => queue.filter((one) => one.id !== id));
  await files.removeKept(file).catch((error) => console.log('录音文件', error));
}

/** Stores the user's finished recordings and hands them in to their viewings; a colleague's wait for the colleague. */
export function useRecordingUploads() {
  const user = useAppInfo((info) => info.eId);
  const queue = useAppInfo((info) => info.RecordUploadList);
  const marks = useRef(new Map<string, Mark>());
  const { write } = useWrite();

  const failed = (id: string, error: unknown) => marks.current.set(id, wasRefused(error) ? 'refused' : 'unanswered');

  const upload = async (recording: RecordUpload) => {
    const { id, employeeId } = recording;
    const fail = (error: unknown) => void failed(id, error);
    try {
      const file = await files.findKept(recording.file);
      // The recording ended before the microphone had heard anything.
      if (!file) return remove(recording);
      const duration = Math.max(recording.duration, leastLength(file));
      const success = (ossUri: string) => {
        marks.current.delete(id);
        // After signing out and in again a file may have been uploaded twice. The first address stays, since the
        // backend is searched for it later.
        changeQueue((queue) => queue.map((one) => (one.id === id ? { ossUri, ...one, duration } : one)));
      };
      uploadFile({ file: { ...file, name: `tk_${employeeId}_${id}.aac` }, unattended: true, success, fail });
    } catch (error) {
      fail(error);
    }
  };
  const register = (recording: RecordUpload, src: string) => {
    const { id, lookId, duration } = recording;
    write({
      fetchName: 'takeLookUploadRecord',
      params: { duration, src, lookId },
      // The answer to an earlier try may have been lost.
      readFirst: readFirst('takeLookDetail', { lookId }, ({ lookRecording }) => {
        if (!readList<RecordingEntry>(lookRecording).some((one) => one.src === src)) return {};
        emitRefresh('takelook', { detailOnly: true });
        void remove(recording);
      }),
      success: () => remove(recording),
      fail(refusal) {
        // The viewing was deleted, so nobody needs the recording.
        if (isGone(refusal.message)) return remove(recording);
        failed(id, refusal);
        if (wasRefused(refusal)) Toast.show(refusal.message);
      },
    });
  };

  const work = useEffectEvent(() => {
    for (const recording of queue ?? []) {
      const { id, employeeId, ossUri } = recording;
      if (employeeId !== user || marks.current.has(id) || !isFinished(recording)) continue;
      marks.current.set(id, 'sending');
      if (ossUri) register(recording, ossUri);
      else void upload(recording);
    }
  });
  const tryAgain = useEffectEvent(() => {
    for (const [id, mark] of marks.current) if (mark === 'unanswered') marks.current.delete(id);
    work();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change may have something to send
  useEffect(() => work(), [queue]);
  useEffect(() => onNetwork((netType) => netType !== 'none' && tryAgain()), []);
  // A broken connection is often noticed only after the network has come back.
  useEffect(() => repeat(() => tryAgain(), minute), []);
  useAppActive(() => tryAgain());
}
