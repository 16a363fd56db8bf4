import { permissions } from '@/platform/permissions';
import { offerSettings } from '@/store/useConfirm';

/** Asks for the microphone; where it stays closed, the user is told. */
export async function mayRecord(): Promise<boolean> {
  const [granted = false] = await permissions.request(['microphone']);
  if (!granted) offerSettings('请授权录音权限');
  return granted;
}
