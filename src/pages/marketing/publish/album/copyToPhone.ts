import type { PickedMedia } from '@/api/record/marketing/pickedMedia';
import { toUri } from '@/api/value/toUri';
import { mediaEndingOf } from '@/components/media/downloadFile';
import { device } from '@/platform/device';
import { files } from '@/platform/files';

/** How many media are copied, and how much of the next one, from 0 to 1. */
export interface CopyProgress {
  finished: number;
  part: number;
}

/**
 * Copies media to the phone, one after the other, and returns the addresses by which Douyin finds them: entries of the
 * album on iOS, files on Android, which `removeCopies` deletes. When it fails or is stopped, no files are left.
 */
export async function copyToPhone(
  medias: readonly PickedMedia[],
  signal: AbortSignal,
  tell: (progress: CopyProgress) => void,
): Promise<string[]> {
  const copies: string[] = [];
  try {
    for (const [finished, medium] of medias.entries()) {
      copies.push(await copyOf(medium, signal, (part) => tell({ finished, part })));
      if (signal.aborted) throw new Error('ended');
      tell({ finished: copies.length, part: 0 });
    }
    return copies;
  } catch (error) {
    removeCopies(copies);
    throw error;
  }
}

async function copyOf({ uri, type }: PickedMedia, signal: AbortSignal, onProgress: (part: number) => void) {
  const address = type === 'image' ? toUri(uri, '/no-tesmora-com').uri : uri;
  const ending = mediaEndingOf(uri, type === 'image' ? 'photo' : 'video');
  const name = `${Date.now()}${Math.floor(Math.random() * 1_000_000)}.${ending}`;
  const copy = await files.copy(address, name, { onProgress, signal });
  return device.system === 'ios' ? files.keep(copy).finally(() => files.remove(copy)) : copy.uri;
}

/** Deletes the files. On iOS the copies stay in the user's album. */
export function removeCopies(copies: readonly string[]) {
  if (device.system !== 'ios') for (const uri of copies) files.remove({ uri });
}
