import { createContext } from 'react';
import { Toast } from '@/api/toast';
import { uploadFile } from '@/api/uploadFile';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';

/** A file on its way to the storage. */
export interface Upload {
  /** Where it is shown; a later choice for the same place replaces it once it is there. */
  place: string;
  /** Without an address until the phone has prepared what was chosen. */
  file: PickedFile;
  percent: number;
}

export type Stored = (url: string, place: string) => void;

/** The uploads of one field, which go on whether it is drawn or not. */
function fieldUploads() {
  let running: readonly Upload[] = [];
  let stored: Stored | undefined;
  let picks = 0;
  const listeners = new Set<() => void>();
  const keep = (changed: readonly Upload[]) => {
    running = changed;
    for (const listener of listeners) listener();
  };
  const drop = (place: string) => keep(running.filter((upload) => upload.place !== place));
  const end = (file: PickedFile) => keep(running.filter((upload) => upload.file !== file));

  return {
    now: () => running,
    isBusy: () => running.length > 0,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    /** Sets the callback for stored files. */
    hear(listener: Stored) {
      stored = listener;
    },
    /** Gives up what is on its way there. */
    drop,
    async pick(choice: Promise<PickedFile | undefined>, at?: string) {
      // Phones prepare a photo for seconds, and for minutes a video that lies in the cloud.
      const awaited: PickedFile = { name: '', uri: '', type: '' };
      picks += 1;
      const place = at ?? String(picks);
      keep([...running, { place, file: awaited, percent: 0 }]);
      // A picker that fails leaves everything as it is, like one that the user leaves.
      const file = await choice.catch((error) => console.log('选择错误', error));
      if (!file) return end(awaited);
      const turn = running.findIndex((upload) => upload.file === awaited);
      // Given up, or replaced by a later choice.
      if (turn < 0) return files.remove(file);
      const before = running.slice(0, turn).filter((upload) => upload.place !== place);
      keep([...before, { place, file, percent: 0 }, ...running.slice(turn + 1)]);
      const finish = (then: () => void) => {
        if (!running.some((upload) => upload.file === file)) return;
        end(file);
        then();
      };
      uploadFile({
        file,
        progress: (percent) => keep(running.map((upload) => (upload.file === file ? { ...upload, percent } : upload))),
        success(url) {
          finish(() => stored?.(url, place));
          files.remove(file);
        },
        fail(error) {
          // A refusal has already shown a toast.
          finish(() => error instanceof Error && Toast.show('上传失败，请重试'));
          files.remove(file);
        },
      });
    },
  };
}

type FieldUploads = ReturnType<typeof fieldUploads>;

/** The uploads of an editor, by the label of their field. */
export function editorUploads() {
  const fields = new Map<string, FieldUploads>();
  return (label: string) => {
    const found = fields.get(label) ?? fieldUploads();
    fields.set(label, found);
    return found;
  };
}

/** For editors whose fields are taken away while another screen is in front: they find their uploads again. */
export const EditorUploads = createContext<ReturnType<typeof editorUploads>>(fieldUploads);
