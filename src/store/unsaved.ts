import { secret } from '@/api/masked';
import { storage } from '@/platform/storage';
import { savedSoon } from './savedSoon';
import { storedText } from './storedText';

const row = 'unsaved';
const most = 50;

/** Newest last. */
let kept = new Map<string, unknown>();
/** What earlier runs have left couldn't be read. This run doesn't write over it: the next one may read it. */
let isUnread = false;
let writing = Promise.resolve();

/**
 * What employees have typed and neither saved nor discarded, by employee and editor. It survives signing out and
 * restarts. It has a storage row of its own, since the store's row would otherwise be rewritten with every letter.
 */
export const unsaved = {
  get: (editor: string) => kept.get(editor),
  set(editor: string, values: unknown) {
    kept.delete(editor);
    kept.set(editor, values);
    for (const [oldest] of kept) if (kept.size > most) kept.delete(oldest);
    writeSoon();
  },
  remove(editor: string) {
    if (kept.delete(editor)) writeSoon();
  },
  /** Called once, before the first editor opens. */
  async restore() {
    const text = await storedText(storage, row);
    isUnread = text === undefined;
    try {
      const saved: unknown = JSON.parse(text ?? '[]', withoutNull);
      if (Array.isArray(saved)) kept = new Map(saved.filter(Array.isArray) as [string, unknown][]);
    } catch (error) {
      console.error('restore', row, error);
    }
  },
};

/** Null stands for an emptied field only in storage. */
function withoutNull(_key: string, value: unknown) {
  if (typeof value !== 'object' || Array.isArray(value)) return value;
  return value && Object.fromEntries(Object.entries(value).map(([field, held]) => [field, held ?? undefined]));
}

const writeSoon = savedSoon(() => {
  // One write waits for the other: removing takes two steps, and would remove what is written between them.
  if (!isUnread) writing = writing.then(writeAll);
});

async function writeAll() {
  // Null keeps an emptied field empty: left out, it would show the stored value again. Identity numbers and the like
  // are never written to the phone's plain storage; they last as long as the app runs.
  const text = JSON.stringify([...kept], (key, value) => (secret.test(key) ? undefined : (value ?? null)));
  try {
    await (kept.size ? storage.set(row, text) : storage.remove(row));
  } catch (error) {
    console.error('save', row, error);
  }
}
