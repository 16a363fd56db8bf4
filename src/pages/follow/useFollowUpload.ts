import { useNavigation } from '@react-navigation/native';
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
  const navigation = useNavigation();
  const { write, writing } = useWrite();
  const confirm = useConfirm();

  /** Adds an uploaded file to the timeline. `isDoubted`: an earlier try got no answer, so it may be there already. */
  const note = (imgUrl: string, name: string, isDoubted = false) => {
    const content = { followUpEmployee, followUpType: followKinds.file, followUpMode: followModes.other, imgUrl };
    write({
      fetchName: isSH ? 'addSHFollow' : 'addCustomerFollow',
      params: isSH ? { ...content, secondHouseNo: id } : { ...content, myCustomerNo: id },
      record: imgUrl,
      // `useWrite` needn't ask before a second try: the question below does, and names the file.
      isOnce: false,
      async fail(refusal) {
        const isLost = isUnanswered(refusal);
        Toast.show(`${refusal.message}（跟进文件：${name}）`);
        // On another screen the user wouldn't know what the question is about.
        if (!navigation.isFocused()) return;
        const reason = isLost ? '' : `${refusal.message}。`;
        const question =
          isLost || isDoubted
            ? {
                title: '确认再次提交',
                message: `${reason}文件【${name}】提交后没有收到结果，可能已经成功。请先核对，确认没有成功后再提交。`,
                okText: '再次提交',
              }
            : { title: '跟进未保存', message: `${reason}文件【${name}】已上传，可直接重新保存`, okText: '重新保存' };
        if (await confirm(question)) note(imgUrl, name, isLost || isDoubted);
      },
    });
  };

  const send = (file: PickedFile) => {
    uploadFile({
      file,
      success(imgUrl) {
        files.remove(file);
        setUploading(false);
        note(imgUrl, file.name);
      },
      fail(error) {
        files.remove(file);
        setUploading(false);
        // When the backend refuses a file, the user has been told already.
        if (error instanceof Error) Toast.show('上传失败');
      },
    });
  };

  /** Phones need minutes for a video that lies in the cloud. */
  const pick = async (choice: Promise<PickedFile | undefined>) => {
    setUploading(true);
    const file = await choice.catch(() => undefined);
    if (file) send(file);
    else setUploading(false);
    return file;
  };
  const pickMedia = async () => {
    const file = await pick(files.pickMedia({ kind: 'mixed' }).then(([chosen]) => chosen));
    if (!file) Toast.show('操作失败');
  };
  const pickDocument = () => pick(files.pickDocument());
  return { uploading: uploading || writing, pickMedia, pickDocument };
}
