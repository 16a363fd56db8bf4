import { uploadFile } from '@/api/uploadFile';
import { randomText } from '@/api/value/randomText';
import type { PickedFile } from '@/platform/files/types';
import { firstFrame } from '@/platform/video';

/** A picked picture or video on its way to the object storage. */
export interface UploadFileItem extends PickedFile {
  /** First frame of a video, on the device. */
  cover?: string;
  /** Where the picture, or a video's cover, is stored. */
  imageUrl?: string;
  videoUrl?: string;
  /** Per cent; 100 only when all is stored. */
  progress?: number;
  leftSeconds?: string;
  /** Kilobytes a second. */
  speed?: number;
  finished?: boolean;
  fail?: boolean;
  failMessage?: string;
}

type Change = Partial<UploadFileItem>;

const largest = 500 * 1024 * 1024;
const failed = (failMessage?: string): Change => ({ finished: true, fail: true, failMessage });

export function progressAt(percent: number, loaded: number, total: number, seconds: number): Change {
  const speed = loaded / seconds || 1;
  const left = Math.floor((total - loaded) / speed);
  return {
    progress: Math.min(percent, 99),
    leftSeconds: left > 9999 ? '—' : String(left),
    speed: Math.floor(speed / 1024),
  };
}

const store = (file: PickedFile, tell?: (change: Change) => void, startedAt = 0) =>
  new Promise<string>((success, fail) => {
    const progress = (percent: number, loaded: number, total: number) =>
      tell?.(progressAt(percent, loaded, total, (Date.now() - startedAt) / 1000));
    uploadFile({ file, progress, success, fail });
  });

/** Stores the file, a video after its cover, and tells what changes in its record. What is stored isn't sent again. */
export async function uploadItem(item: UploadFileItem, tell: (change: Change) => void): Promise<void> {
  const { name, uri, type, file, size = 0 } = item;
  const startedAt = Date.now();
  const isVideo = type.startsWith('video/');
  try {
    const frame = isVideo && !item.imageUrl ? await firstFrame(uri) : undefined;
    if (frame && !frame.uri) return tell(failed('封面截取失败'));
    if (frame) tell({ cover: frame.uri });
    if (size > largest) return tell(failed('文件过大'));
    if (frame) tell({ imageUrl: await store({ ...frame, name: randomText(16), type: 'image/jpeg' }) });
    if (isVideo && !item.videoUrl)
      tell({ videoUrl: await store({ name: randomText(16), uri, type, file }, tell, startedAt) });
    if (!isVideo && !item.imageUrl)
      tell({ imageUrl: await store({ name: `${randomText(16)}_${name}`, uri, type, file }, tell, startedAt) });
    tell({ finished: true, progress: 100 });
  } catch (error) {
    console.log('上传失败', error);
    tell(failed());
  }
}
