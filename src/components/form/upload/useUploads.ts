import { use, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { EditorUploads, type Stored } from './uploads';

/** Lets the user pick files, stores them, and tells which are still on their way. */
export function useUploads(stored: Stored, label = '') {
  const uploadsOf = use(EditorUploads);
  const [{ now, subscribe, hear, ...actions }] = useState(() => uploadsOf(label));
  const uploads = useSyncExternalStore(subscribe, now);
  useLayoutEffect(() => hear(stored));
  return { uploads, ...actions };
}
