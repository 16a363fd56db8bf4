import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { device } from '@/platform/device';
import { useConfirm } from '@/store/useConfirm';

interface LeaveConfirmProps {
  /** Leaving now would lose something. */
  hinder: boolean;
  title?: string;
  message?: string;
  okText?: string;
}

/** Asks before its screen is left, in whatever way. iOS closes it at once: nothing can be asked during a swipe back. */
export function LeaveConfirm({
  hinder,
  title = '确认退出',
  message = '是否确认退出并返回上一页面？',
  okText = '退出',
}: LeaveConfirmProps) {
  const navigation = useNavigation();
  const confirm = useConfirm();
  usePreventRemove(hinder && device.system === 'android', async ({ data }) => {
    if (await confirm({ title, message, okText })) navigation.dispatch(data.action);
  });
  return null;
}
