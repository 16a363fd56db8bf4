import { useEffect, useRef, useState } from 'react';
import type { ScriptSectionKey } from '@/api/record/call/callScript';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { uploadFile } from '@/api/uploadFile';
import { endPlayback } from '@/components/call/useRecording';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';
import { recorder } from '@/platform/recorder';
import type { RecordingState, Take } from '@/platform/recorder/types';
import { stayAwake } from '@/platform/stayAwake';

export interface SectionRecording {
  key: ScriptSectionKey;
  /** The address of the uploaded file. */
  url: string;
}

interface Shown {
  state: RecordingState['state'] | 'ready' | 'starting' | 'uploading';
  /** Milliseconds. */
  position: number;
}

/** One recording, from its start until it is uploaded or thrown away. */
interface Try {
  key: ScriptSectionKey;
  take?: Take;
  file?: PickedFile;
}

const tellFailure = (error: unknown) => {
  console.log('录音错误', error);
  Toast.show('无法录音，请检查麦克风是否被占用');
};

const ready: Shown = { state: 'ready', position: 0 };

async function fileOf(one: Try): Promise<PickedFile | undefined> {
  one.file ??= await one.take?.stop().catch((error) => {
    console.log('录音错误', error);
    return undefined;
  });
  return one.file;
}

async function giveUp(one: Try) {
  const file = await fileOf(one);
  if (file) files.remove(file);
}

/** Records sections of a script, one at a time, and calls `stored` when a recording is uploaded. */
export function useSectionRecorder(key: ScriptSectionKey, stored: (recording: SectionRecording) => void) {
  const [shown, setShown] = useState(ready);
  const current = useRef<Try>(undefined);
  /** The newest recording of each section: an older one whose upload ends later is ignored. */
  const sent = useRef<Partial<Record<ScriptSectionKey, Try>>>({});

  const reset = () => {
    const left = current.current;
    current.current = undefined;
    setShown(ready);
    // A recording that is being uploaded still gets into the script; any other is thrown away.
    if (left && sent.current[left.key] !== left) void giveUp(left);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the screen goes
  useEffect(() => reset, []);
  // What is said while the screen is off would be lost.
  const recording = shown.state === 'recording';
  useEffect(() => (recording ? stayAwake() : undefined), [recording]);

  const start = async () => {
    endPlayback();
    const own: Try = { key };
    current.current = own;
    setShown({ state: 'starting', position: 0 });
    const tell = (told: RecordingState) => current.current === own && !own.file && setShown(told);
    try {
      own.take = await recorder.start('script', tell);
      if (current.current !== own) await giveUp(own);
    } catch (error) {
      if (current.current !== own) return;
      reset();
      tellFailure(error);
    }
  };

  const finish = async (done: () => void) => {
    const own = current.current;
    if (!own?.take) return;
    const { position } = shown;
    setShown({ state: 'uploading', position });
    sent.current[own.key] = own;
    const fail = () => {
      Toast.show('录音处理错误');
      if (sent.current[own.key] === own) delete sent.current[own.key];
      if (current.current !== own) void giveUp(own);
      // Without a file there is nothing to send again.
      else if (own.file) setShown({ state: 'ended', position });
      else reset();
    };
    const file = await fileOf(own);
    if (!file) return fail();
    uploadFile({
      file: { ...file, name: `procedure_${session.selfEmpId}_${Math.random()}.aac` },
      success(url) {
        files.remove(file);
        if (sent.current[own.key] === own) stored({ key: own.key, url });
        if (current.current !== own) return;
        current.current = undefined;
        done();
      },
      fail,
    });
  };

  return {
    ...shown,
    reset,
    start,
    pause: () => current.current?.take?.pause(),
    resume() {
      const take = current.current?.take;
      if (!take) return;
      try {
        take.resume();
      } catch (error) {
        tellFailure(error);
      }
    },
    finish,
  };
}
