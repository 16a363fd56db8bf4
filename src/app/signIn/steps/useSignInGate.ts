import { checkLocation, type LocationGrants } from '@/platform/permissions/locationGrants';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { hasAgreed } from './hasAgreed';
import { useLocationQuestion } from './useLocationQuestion';

const pause = 48 * 3_600_000;

/**
 * What must be settled before a sign-in is sent: the terms, and the permission to read the position. A refusal keeps
 * that question away for two days.
 */
export function useSignInGate(needs?: keyof LocationGrants) {
  const ask = useLocationQuestion();
  const askForLocation = async (needs: keyof LocationGrants = 'foreground') => {
    if (!(await ask(needs))) store.dispatch(updateInfo({ forbidTime: Date.now() + pause }));
  };

  const mayGo = async () => {
    if (!hasAgreed()) return false;
    const { forbidTime = 0 } = store.getState().commonInfo;
    if (!needs || forbidTime > Date.now() || (await checkLocation())[needs]) return true;
    void askForLocation(needs);
    return false;
  };
  return { mayGo, askForLocation };
}
