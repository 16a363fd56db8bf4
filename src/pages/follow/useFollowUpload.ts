import { useState } from 'react';
import { isUnanswered } from '@/api/failureText';
import { followKinds, followModes } from '@/api/record/follow/followUp';
import { Toast } from '@/api/toast';
import { uploadFile } from '@/api/uploadFile';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';
import { useAppInfo } from '@/store/useAppInfo';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';

/** Uploads a file and adds it to a timeline as a follow-up, one file at a time. */
export function useFollowUpload(id: string, isSH?: boolean) {
  const followUpEmployee = useAppInfo(({ eId }) => eId);
  const [uploading, setUploading] = useState(false);
  const { write, writing } = useWrite();
  const confirm = useConfirm();

  const note = (imgUrl: string) => {
    const content = { followUpEmployee, followUpType: followKinds.file, followUpMode: followModes.other, imgUrl };
    write({
      fetchName: isSH ? 'addSHFollow' : 'addCustomerFollow',
      params: isSH ? { ...content, secondHouseNo: id } : { ...content, myCustomerNo: id },
      record: imgUrl,
      async fail(refusal) {
        if (isUnanswered(refusal)) return;
        const message = `${refusal.message}。文件已上传，可直接重新保存`;
        if (await confirm({ title: '跟进未保存', message, okText: '重新保存' })) note(imgUrl);
      },
      // Asks whether to send it again.
      final: (_, isLost) => isLost && note(imgUrl),
    });
  };

  const send = (file: PickedFile) => {
    setUploading(true);
    uploadFile({
      file,
      success(imgUrl) {
        files.remove(file);
        setUploading(false);
        note(imgUrl);
      },
      fail(error) {
        files.remove(file);
        setUploading(false);
        // When the backend refuses a file, the user has been told already.
        if (error instanceof Error) Toast.show('上传失败');
      },
    });
  };

  const pickMedia = async () => {
    const [file] = await files.pickMedia({ kind: 'mixed' }).catch(() => []);
    if (file) send(file);
    else Toast.show('操作失败');
  };
  const pickDocument = async () => {
    const file = await files.pickDocument().catch(() => undefined);
    if (file) send(file);
  };
  return { uploading: uploading || writing, pickMedia, pickDocument };
}
