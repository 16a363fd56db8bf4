/*
 * Deletes a file without making the caller wait, and swallows failures.
 */
import type { PickedFile } from './types';

export function remove({ uri }: Pick<PickedFile, 'uri'>) {
  import('expo-file-system').then(({ File }) => new File(uri).delete()).catch(() => {});
}
