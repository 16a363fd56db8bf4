import { Directory, File, Paths } from 'expo-file-system';

/** What packages keep in the cache of what is chosen, taken or recorded: folders of theirs, and single files. */
const copies =
  /^(ImagePicker|ImageManipulator|DocumentPicker|VideoThumbnails|(Expo)?Audio|uploads|ReactNative-snapshot.*|\d+\.\w+)$/;
/** Milliseconds. Another app may still read what is newer, or the system send it. */
const keptFor = 24 * 3600_000;

/**
 * Deletes the copies that earlier runs have left behind. Phones often end the app while it is away, and clear its cache
 * only once they are full.
 */
export async function removeLeft() {
  const found = Paths.cache.list().filter(({ name }) => copies.test(name));
  for (const one of found.flatMap((place) => (place instanceof Directory ? place.list() : place))) {
    const isOld = one instanceof File && Date.now() - (one.modificationTime ?? Date.now()) > keptFor;
    if (isOld) one.delete();
  }
}
