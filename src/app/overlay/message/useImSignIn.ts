import { useEffect, useState } from 'react';
import { request } from '@/api/request';
import { im } from '@/platform/im';
import { store } from '@/store/store';

/**
 * Ends when the previous user is signed out. The next one waits for that: until then the service delivers to the
 * previous one.
 */
let before: Promise<void> = Promise.resolve();

/** Signs the employee in to the messaging service for as long as the caller is shown; answers whether that worked. */
export function useImSignIn(eId: string): boolean {
  const [signature, setSignature] = useState('');
  const [accepted, setAccepted] = useState('');

  useEffect(() => {
    const renew = () => request({ fetchName: 'getUserSig', success: setSignature });
    renew();
    return im.onSignatureExpired(renew);
  }, []);

  useEffect(() => {
    if (!signature) return;
    let left = false;
    const signIn = async () => {
      await before;
      if (left || !(await im.signIn(eId, signature)) || left) return;
      setAccepted(signature);
      await keepProfile();
    };
    const done = signIn().catch((error) => console.error('im', error));
    return () => {
      left = true;
      before = done.then(im.signOut).catch((error) => console.error('im', error));
    };
  }, [eId, signature]);

  return Boolean(signature) && accepted === signature;
}

/** Partners see the name and the picture that the app shows. */
async function keepProfile() {
  const user = store.getState().loginInfo?.userInfo;
  const faceUrl = typeof user?.photo === 'string' ? user.photo : user?.photo?.uri;
  const profile = await im.profile();
  if (!user || !profile) return;
  if (profile.nickName !== user.name || (faceUrl && profile.faceUrl !== faceUrl))
    await im.setProfile({ nickName: user.name, faceUrl });
}
