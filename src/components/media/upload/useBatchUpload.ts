import { useEffect, useRef, useState } from 'react';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';
import { type UploadFileItem, uploadItem } from './uploadItem';

/** Tells the backend of all stored files in one call, and calls `done` with how that ended. */
export type Register = (stored: UploadFileItem[], done: (ok: boolean, isUnanswered?: boolean) => void) => void;

export interface BatchEnd {
  failed: readonly UploadFileItem[];
  /** These may be registered all the same: the backend didn't answer. */
  isUnsure?: boolean;
}

/** Phones send no more than four or five files to a host at a time, and the time of those that wait would run out. */
const sideBySide = 3;

/** What has been stored keeps its address. */
const begin = (items: readonly (PickedFile & Partial<UploadFileItem>)[]): UploadFileItem[] =>
  items.map((item) => ({
    ...item,
    progress: 0,
    finished: false,
    fail: false,
    failMessage: undefined,
  }));

/** Stores and registers what the user picked. Files that aren't registered by `giveUp` never are. */
export function useBatchUpload(picked: readonly PickedFile[], register: Register) {
  const [items, setItems] = useState(() => begin(picked));
  const [ended, setEnded] = useState<BatchEnd>();
  const isGivenUp = useRef(false);

  const upload = (begun: UploadFileItem[]) => {
    let results = begun;
    const tell = (uri: string, change: Partial<UploadFileItem>) => {
      if (isGivenUp.current) return;
      results = results.map((one) => (one.uri === uri ? { ...one, ...change } : one));
      setItems(results);
      if (!change.finished || results.some(({ finished }) => !finished)) return;
      const failures = results.filter(({ fail }) => fail);
      const stored = results.filter(({ fail }) => !fail);
      if (!stored.length) return setEnded({ failed: failures });
      register(stored, (ok, isUnsure) =>
        setEnded({ failed: ok ? failures : results.map((one) => ({ ...one, fail: true })), isUnsure }),
      );
    };
    const waiting = [...begun];
    const sendNext = async () => {
      const item = isGivenUp.current ? undefined : waiting.shift();
      if (!item) return;
      await uploadItem(item, (change) => tell(item.uri, change));
      void sendNext();
    };
    for (let lane = 0; lane < sideBySide; lane++) void sendNext();
  };
  const giveUp = () => {
    isGivenUp.current = true;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each batch begins once
  useEffect(() => {
    upload(items);
    return () => {
      giveUp();
      // Stored or given up: copies of papers don't stay on the phone.
      items.forEach(files.remove);
    };
  }, []);

  return {
    items,
    /** Missing until all are stored and registered, or have failed. */
    ended,
    retry() {
      if (!ended) return;
      const begun = begin(ended.failed);
      setItems(begun);
      setEnded(undefined);
      upload(begun);
    },
    giveUp,
  };
}
