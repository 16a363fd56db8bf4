import { useLayoutEffect, useRef, useState } from 'react';
import type { SectionFacts } from '@/api/record/training/train';
import { Toast } from '@/api/toast';
import { uploadFile } from '@/api/uploadFile';
import { randomText } from '@/api/value/randomText';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';
import { firstFrame } from '@/platform/video';

type SectionVideo = Pick<SectionFacts, 'homePage' | 'videoUrl' | 'videoLength'>;

/** A video that is on its way, shown by its first frame. */
interface Upload {
  cover?: string;
  percent: number;
}

const lost: SectionVideo = { homePage: '', videoUrl: '', videoLength: 0 };

/** Lets the user choose a section's video, and uploads it with its first frame. `change` gets both at once. */
export function useSectionVideo(change: (video: SectionVideo) => void) {
  const [upload, setUpload] = useState<Upload>();
  /** The phone prepares the chosen video: for minutes, where that lies in the cloud. */
  const [preparing, setPreparing] = useState(false);
  /** The last chosen video: uploads of earlier ones no longer count. */
  const chosen = useRef<PickedFile>(undefined);
  const tell = useRef(change);
  useLayoutEffect(() => {
    tell.current = change;
  });

  const pick = async () => {
    if (preparing) return;
    setPreparing(true);
    const [video] = await files.pickMedia({ kind: 'video' }).catch(() => []);
    setPreparing(false);
    if (!video) return Toast.show('操作失败');
    chosen.current = video;
    setUpload({ percent: 0 });
    const stored = await storeVideo(video, (part) => {
      if (chosen.current === video) setUpload((before) => ({ percent: 0, ...before, ...part }));
    });
    if (chosen.current !== video) return;
    chosen.current = undefined;
    setUpload(undefined);
    tell.current(stored ?? lost);
    Toast.show(stored ? '上传成功' : '上传失败');
  };
  return { upload: preparing ? { percent: 0 } : upload, pick };
}

/** Uploads the video and its first frame; answers nothing if one of them fails. */
async function storeVideo(video: PickedFile, show: (part: Partial<Upload>) => void): Promise<SectionVideo | undefined> {
  const frame = storeFrame(video, (cover) => show({ cover }));
  const stored = Promise.all([frame, store(video, (percent) => show({ percent }))]);
  const parts = await stored.catch((error) => console.log('上传失败', error));
  files.remove(video);
  if (!parts) return undefined;
  const [homePage, videoUrl] = parts;
  return { ...(homePage && { homePage }), videoUrl, videoLength: video.duration };
}

/** A video without a readable frame has no cover. */
async function storeFrame(video: PickedFile, made: (uri: string) => void) {
  const frame = await firstFrame(video.uri).catch(() => undefined);
  if (!frame?.uri) return undefined;
  made(frame.uri);
  const url = await store({ ...frame, name: `${randomText(16)}.jpg`, type: 'image/jpeg' });
  files.remove(frame);
  return url;
}

/** Uploads a file. With `progress` it is a video, which the backend will transcode. */
const store = (file: PickedFile, progress?: (percent: number) => void) =>
  new Promise<string>((success, fail) => {
    uploadFile({ file, params: progress && { type: 1 }, progress, success, fail });
  });
