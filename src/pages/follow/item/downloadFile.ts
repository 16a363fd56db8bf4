import { Toast } from '@/api/toast';
import { files } from '@/platform/files';

/** "pdf" for a stored file "contract.pdf". */
export const endingOf = (url: string) => /\.([^./]+)$/.exec(url)?.[1] ?? '';

/** Keeps the stored file itself, under a name that no other has. */
export const downloadFile = (url: string) =>
  files.download(url, `${Math.random() * 1000}.${endingOf(url)}`).then(
    () => Toast.show('下载成功'),
    (error) => {
      console.log('下载失败', error);
      Toast.show('下载失败');
    },
  );
