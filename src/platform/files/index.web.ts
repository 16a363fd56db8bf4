/*
 * Does for a browser what the phone's modules do for files: picks, photographs, fetches, draws and
 * keeps them. What comes in as a `File` passes through `toFile`, which gives it an object URL, and
 * callers get a `PickedFile`. That URL holds the bytes until it is revoked, so whoever receives
 * such a file hands it to `remove` when done; `download` revokes its own.
 */
import { photograph } from './camera.web';
import { keptParts } from './keptParts.web';
import { middleOf } from './middleOf';
import type { Files, MediaChoice, PickedFile } from './types';

const accepted: Record<NonNullable<MediaChoice['kind']>, string> = {
  photo: 'image/*',
  video: 'video/*',
  mixed: 'image/*,video/*',
};

const toFile = (file: File): PickedFile => ({
  file,
  name: file.name,
  uri: URL.createObjectURL(file),
  type: file.type || 'application/octet-stream',
  size: file.size,
});

/**
 * Wraps the browser's file dialog in a promise. Leaving the dialog answers an empty list, so
 * callers need no separate path for it.
 */
const choose = (accept: string, multiple = false) =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept, multiple });
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve([]);
    input.click();
  });

/**
 * Draws the middle part at exactly the size of `crop`. A picture of 4000 by 3000 cut to 300 by 300
 * takes the 3000 by 3000 pixels that start at x 500, and shrinks them tenfold.
 */
async function cut(file: File, crop: NonNullable<MediaChoice['crop']>): Promise<File> {
  const picture = await createImageBitmap(file);
  const { originX, originY, width, height } = middleOf(picture.width, picture.height, crop);
  const canvas = Object.assign(document.createElement('canvas'), crop);
  canvas.getContext('2d')?.drawImage(picture, originX, originY, width, height, 0, 0, crop.width, crop.height);
  // A PNG stays one, since a JPEG would lose its transparency.
  const type = file.type === 'image/png' ? file.type : 'image/jpeg';
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type));
  return blob ? new File([blob], file.name, { type }) : file;
}

/** Files that the browser can't play have no length. */
const withDuration = (picked: PickedFile) =>
  new Promise<PickedFile>((resolve) => {
    if (!picked.type.startsWith('video/')) return resolve(picked);
    const video = Object.assign(document.createElement('video'), { preload: 'metadata', src: picked.uri });
    video.onloadedmetadata = () => resolve({ ...picked, duration: video.duration });
    // Resolves instead of rejecting, or one unplayable video would fail the `Promise.all` in
    // `pickMedia` for the others too.
    video.onerror = () => resolve(picked);
  });

const save = (href: string, download: string) => Object.assign(document.createElement('a'), { href, download }).click();

export const files: Files = {
  async pickMedia({ kind = 'photo', limit = 1, crop } = {}) {
    // The dialog knows only one file or many, so the limit is applied afterwards. A limit of 0
    // becomes undefined, with which `slice` keeps them all.
    const chosen = (await choose(accepted[kind], limit !== 1)).slice(0, limit || undefined);
    const made = crop ? await Promise.all(chosen.map((file) => cut(file, crop))) : chosen;
    return Promise.all(made.map(toFile).map(withDuration));
  },
  async takePhoto(choice = {}) {
    const photo = await photograph(choice);
    return photo && toFile(photo);
  },
  async pickDocument(type = '') {
    // `String` joins a list of types with commas, the form that `accept` takes.
    const [file] = await choose(type === '*/*' ? '' : String(type));
    return file && toFile(file);
  },
  async download(url, name) {
    const { uri } = await files.copy(url, name);
    save(uri, name);
    URL.revokeObjectURL(uri);
  },
  async copy(url, name, { onProgress, signal } = {}) {
    const answer = await fetch(url, { signal });
    if (!answer.ok || !answer.body) throw new Error(`${url}: ${answer.status}`);
    // A missing header gives `Number(null)`, which is 0, and then no progress is told.
    const length = Number(answer.headers.get('content-length'));
    let there = 0;
    const counted = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
      transform(part, out) {
        there += part.length;
        if (length) onProgress?.(there / length);
        // The stream only counts; a part that isn't passed on would be missing from the copy.
        out.enqueue(part);
      },
    });
    const copy = await new Response(answer.body.pipeThrough(counted)).blob();
    return toFile(new File([copy], name, { type: answer.headers.get('content-type') ?? '' }));
  },
  async capture(view) {
    const { captureRef } = await import('react-native-view-shot');
    const drawn = await fetch(await captureRef(view, { format: 'jpg', quality: 0.9, result: 'data-uri' }));
    const picture = new File([await drawn.blob()], `${Date.now()}.jpg`, { type: 'image/jpeg' });
    if (!picture.size) throw new Error('the picture is empty');
    return toFile(picture);
  },
  tallest: 32_767,
  async keep({ uri, name }) {
    save(uri, name);
    return name;
  },
  // Released a moment later, since a picture that fades out still shows the file.
  remove: ({ uri }) => void setTimeout(() => URL.revokeObjectURL(uri), 1000),
  async findKept(name) {
    // The parts are stored under name and index and come back in that order, so joining them
    // restores the file. Without any, the file has size 0 and the answer is undefined.
    const parts = await keptParts.all(name);
    const file = new File(parts, name, { type: parts[0]?.type });
    return file.size ? toFile(file) : undefined;
  },
  removeKept: keptParts.remove,
};
