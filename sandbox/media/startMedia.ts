/*
 * Reads a media file from this module's own folder and gives it the type of its ending. Other
 * names, and files that can't be read, yield undefined.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

const types: Record<string, string> = {
  mp3: 'audio/mpeg',
  mp4: 'video/mp4',
  jpg: 'image/jpeg',
  pdf: 'application/pdf',
};

/** The files that start data names: media/call-1.mp3, media/tour.mp4. */
export async function startMedia(object: string): Promise<File | undefined> {
  const [, name, ending = ''] = object.match(/^media\/([\w-]+\.(mp3|mp4|jpg|pdf))$/) ?? [];
  if (!name) return undefined;
  const bytes = await readFile(join(__dirname, name)).catch(() => undefined);
  return bytes && new File([bytes], name, { type: types[ending] });
}
