import { Toast } from '@/api/toast';
import { files } from '@/platform/files';
import { albumClosed } from '@/platform/files/albumClosed';
import { offerSettings } from '@/store/useConfirm';

/** "pdf" for a stored file "contract.pdf". */
export const endingOf = (url: string) => /\.([^./]+)$/.exec(url)?.[1] ?? '';

const usualEndings = { photo: 'jpg', video: 'mp4' };

/** The ending of a stored photo or video, whose address may end in something else. */
export function mediaEndingOf(url: string, kind: keyof typeof usualEndings) {
  const ending = endingOf(url);
  return ending && ending.length < 5 ? ending : usualEndings[kind];
}

interface Download {
  /**
   * The file's ending, if its address doesn't tell it. Photos and videos with the right one go to the phone's album.
   */
  ending?: string;
  /** What the user reads once the file is there. */
  done?: string;
}

/** Keeps the stored file itself, under a name that no other has. */
export const downloadFile = (url: string, { ending = endingOf(url), done = '下载成功' }: Download = {}) =>
  files.download(url, `${Math.random() * 1000}.${ending}`).then(
    () => Toast.show(done),
    (error) => {
      console.log('下载失败', error);
      if (error === albumClosed) offerSettings('请授权相册权限');
      else Toast.show('下载失败');
    },
  );
