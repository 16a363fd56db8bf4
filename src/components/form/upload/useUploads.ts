import { useLayoutEffect, useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { uploadFile } from '@/api/uploadFile';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';

/** A file on its way to the storage. */
export interface Upload {
  /** Where it is shown: a later file for the same place takes its place. */
  place: string;
  file: PickedFile;
  percent: number;
}

/** Lets the user pick files, stores them, and tells which are still on their way. */
export function useUploads(stored: (url: string, place: string) => void) {
  const [uploads, setUploads] = useState<readonly Upload[]>([]);
  const running = useRef(uploads);
  const newest = useRef(stored);
  useLayoutEffect(() => {
    newest.current = stored;
  });
  const keep = (changed: readonly Upload[]) => {
    running.current = changed;
    setUploads(changed);
  };
  const drop = (place: string) => keep(running.current.filter((upload) => upload.place !== place));

  const pick = async (choice: Promise<PickedFile | undefined>, at?: string) => {
    // A picker that fails leaves everything as it is, like one that the user leaves.
    const file = await choice.catch((error) => console.log('选择错误', error));
    if (!file) return;
    const place = at ?? file.uri;
    drop(place);
    keep([...running.current, { place, file, percent: 0 }]);
    const finish = (then: () => void) => {
      if (!running.current.some((upload) => upload.file === file)) return;
      drop(place);
      then();
    };
    uploadFile({
      file,
      progress: (percent) =>
        keep(running.current.map((upload) => (upload.file === file ? { ...upload, percent } : upload))),
      success(url) {
        finish(() => newest.current(url, place));
        files.remove(file);
      },
      // A toast has already told of a refusal.
      fail: (error) => finish(() => error instanceof Error && Toast.show('上传失败，请重试')),
    });
  };
  return { uploads, pick, drop, isBusy: () => running.current.length > 0 };
}
