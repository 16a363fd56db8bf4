/*
 * A button that asks for consent and then puts the viewing's id in the store.
 */
import Mic from 'lucide-react-native/icons/mic';
import { Toast } from '@/api/toast';
import { EditLink } from '@/components/ui/button/EditLink';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useConfirm } from '@/store/useConfirm';
import { mayRecord } from './mayRecord';

/** Starts the sound recording of a viewing that exists already. */
export function RecordButton({ lookId }: { lookId: string }) {
  const confirm = useConfirm();
  const start = async () => {
    // The id in the store marks a running recording, so a second one is refused before anything is
    // asked.
    if (store.getState().commonInfo.RecordLookId) return Toast.show('当前正在录制中，无法重复发起录音');
    const agreed = await confirm({ title: '开启录音', message: '是否确认开启录音？', okText: '开始录音' });
    // `mayRecord` is called only after the user has agreed; if either says no, the store stays as
    // it was.
    if (agreed && (await mayRecord())) store.dispatch(updateInfo({ RecordLookId: lookId }));
  };
  return <EditLink icon={Mic} label="录音" onPress={start} />;
}
