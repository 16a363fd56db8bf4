import { type RefObject, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Toast } from '@/api/toast';
import { files } from '@/platform/files';
import { albumClosed } from '@/platform/files/albumClosed';
import type { PickedFile } from '@/platform/files/types';
import { wechat } from '@/platform/wechat';
import { offerSettings } from '@/store/useConfirm';

/** Takes pictures of a whole view, to be saved or shared; each time a new one. */
export function useViewPicture(view: RefObject<ViewInstance | null>) {
  const [saving, setSaving] = useState(false);
  const shared = useRef<Promise<PickedFile | undefined>>(undefined);

  const take = () =>
    files.capture(view).catch((error) => {
      console.error('picture of a view', error);
      return undefined;
    });

  return {
    saving,
    async save() {
      setSaving(true);
      const picture = await take();
      if (picture) await keep(picture);
      else Toast.show('操作失败');
      setSaving(false);
    },
    /**
     * Takes the picture while the user chooses where it goes. The last one is deleted only now: WeChat may still read
     * it.
     */
    async prepare() {
      void shared.current?.then((last) => last && files.remove(last));
      shared.current = take();
      await shared.current;
    },
    async share(to: 'chat' | 'moments') {
      const picture = await shared.current;
      if (!picture) return Toast.show('操作失败');
      await wechat.sharePicture(picture, to).catch((error) => {
        console.error('wechat', error);
        Toast.show('分享失败，请重试');
      });
    },
  };
}

async function keep(picture: PickedFile) {
  try {
    await files.keep(picture);
    Toast.show('已保存至相册');
  } catch (error) {
    if (error === albumClosed) return offerSettings('请授权相册权限');
    console.error('album', error);
    Toast.show('保存失败');
  } finally {
    files.remove(picture);
  }
}
