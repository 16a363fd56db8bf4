import { useState } from 'react';
import { checkLocation, type LocationGrants } from '@/platform/permissions/locationGrants';
import { store } from '@/store/store';
import { LocationPrompt } from '../parts/LocationPrompt';
import { hasAgreed } from './hasAgreed';

/**
 * What must be settled before a sign-in is sent: the terms, and the permission to read the position
 * unless the user refused it lately. The caller draws `locationPrompt`.
 */
export function useSignInGate(needs?: keyof LocationGrants) {
  /** For which permission the prompt is open. */
  const [wanted, setWanted] = useState<keyof LocationGrants>();

  const mayGo = async () => {
    if (!hasAgreed()) return false;
    const { forbidTime = 0 } = store.getState().commonInfo;
    if (!needs || forbidTime > Date.now() || (await checkLocation())[needs]) return true;
    setWanted(needs);
    return false;
  };
  const locationPrompt = (
    <LocationPrompt visible={Boolean(wanted)} handleClose={() => setWanted(undefined)} needs={wanted} />
  );
  return { mayGo, askForLocation: () => setWanted('foreground'), locationPrompt };
}
