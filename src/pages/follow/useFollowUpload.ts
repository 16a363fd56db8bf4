import { useState } from 'react';
import { Toast } from '@/api/toast';
import { uploadFile } from '@/api/uploadFile';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';

const uploaded = 5;
const other = 9;

/** Stores a file and notes it in a timeline; one at a time. */
export function useFollowUpload(id: string, isSH?: boolean) {
  const followUpEmployee = useAppInfo(({ eId }) => eId);
  const [uploading, setUploading] = useState(false);
  const { write, writing } = useWrite();

  const send = (file: PickedFile) => {
    setUploading(true);
    uploadFile({
      file,
      success(imgUrl) {
        files.remove(file);
        setUploading(false);
        write({
          fetchName: isSH ? 'addSHFollow' : 'addCustomerFollow',
          params: {
            ...{ followUpEmployee, followUpType: uploaded, followUpMode: other, imgUrl },
            ...(isSH ? { secondHouseNo: id } : { myCustomerNo: id }),
          },
          success() {
            emitRefresh('follow');
            Toast.show('操作成功');
          },
        });
      },
      fail(error) {
        setUploading(false);
        // A refusal has been told already.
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
