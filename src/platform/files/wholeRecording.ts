import { File, FileMode } from 'expo-file-system';

/** Bytes: a whole conversation would fill the memory. */
const piece = 1_000_000;

/** How long a file was before something was appended. A try that broke off is written over. */
const lengths = new Map<string, number>();

async function append(next: File, whole: File) {
  const length = lengths.get(whole.uri) ?? whole.size;
  lengths.set(whole.uri, length);
  const from = next.open(FileMode.ReadOnly);
  const to = whole.open(FileMode.WriteOnly);
  try {
    to.offset = length;
    for (let bytes = await from.readBytes(piece); bytes.length; bytes = await from.readBytes(piece))
      await to.writeBytes(bytes);
  } finally {
    from.close();
    to.close();
  }
  // At once, or the next one who wants the recording would append it again.
  next.delete();
  lengths.delete(whole.uri);
}

/**
 * The whole of a recording. After each pause iPhones go on with it in a new file, named like the last one with one more
 * "-" at the end.
 */
export async function wholeRecording(recording: File): Promise<File> {
  const { exists, name, extension, parentDirectory } = recording;
  if (!exists) return recording;
  const start = `${name.slice(0, -extension.length)}-`;
  const following = parentDirectory.list().filter((one) => one.name.startsWith(start));
  const names = following.map((one) => one.name).sort((one, other) => one.length - other.length);
  for (const next of names) await append(new File(parentDirectory, next), recording);
  return recording;
}
