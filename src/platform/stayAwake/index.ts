import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let last = 0;

/** Keeps the screen on until what this answers is called: phones that lock themselves halt transfers and calls. */
export function stayAwake(): () => void {
  // The screen turns off again only once all who want it on have let it go.
  last += 1;
  const tag = String(last);
  const fail = (error: unknown) => console.log('stayAwake', error);
  const begun = activateKeepAwakeAsync(tag).catch(fail);
  return () => void begun.then(() => deactivateKeepAwake(tag)).catch(fail);
}
