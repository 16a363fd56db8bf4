import { useLayoutEffect, useRef, useState } from 'react';
import { uploadFile } from '../../../api/uploadFile';
import { files } from '../../../platform/files';
import type { PickedFile } from '../../../platform/files/types';

interface Sending {
  /** The local file, shown until it is stored. */
  uri: string;
  percent: number;
}

/** Lets the user pick a file and stores it; of several on their way only the one picked last counts. */
export function useUpload(stored: (url: string) => void) {
  const [sending, setSending] = useState<Sending>();
  const latest = useRef<PickedFile>(undefined);
  const newest = useRef(stored);
  useLayoutEffect(() => {
    newest.current = stored;
  });

  const pick = async (choose: Promise<PickedFile | undefined>, nameOf = (file: PickedFile) => file.name) => {
    const file = await picked(choose);
    if (!file) return;
    latest.current = file;
    setSending({ uri: file.uri, percent: 0 });
    const ifLatest = (then: () => void) => latest.current === file && then();
    uploadFile({
      file: { ...file, name: nameOf(file) },
      progress: (percent) => ifLatest(() => setSending({ uri: file.uri, percent })),
      success(url) {
        ifLatest(() => {
          setSending(undefined);
          newest.current(url);
        });
        files.remove(file);
      },
      fail: () => ifLatest(() => setSending(undefined)),
    });
  };
  return { sending, pick };
}

/** A picker that fails leaves everything as it is, like one that the user leaves. */
export const picked = <Choice>(choose: Promise<Choice>): Promise<Choice | undefined> =>
  choose.catch((error) => {
    console.log('选择错误', error);
    return undefined;
  });
