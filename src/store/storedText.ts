import type { Storage } from '@/platform/storage/types';

/** Milliseconds. */
const triedFor = 3000;
const pause = 300;

/**
 * Reads what is stored under a name, and null where nothing is. Phones sometimes fail to open their stores and succeed a
 * moment later; undefined means that they couldn't at all, and that what is stored must not be written over.
 */
export async function storedText(from: Storage, name: string): Promise<string | null | undefined> {
  const begun = Date.now();
  for (;;) {
    try {
      return await from.get(name);
    } catch (error) {
      if (Date.now() - begun > triedFor) {
        console.error('read', name, error);
        return;
      }
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
}
