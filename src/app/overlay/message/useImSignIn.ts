import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { im } from '@/platform/im';
import { store } from '@/store/store';

/** Milliseconds before the next try; each failure doubles them, up to a minute. */
const againAfter = 15_000;
const longestPause = 60_000;
/** Milliseconds in which an app that has come back hears what happened while it was away. */
const lateNews = 10_000;

/**
 * Signs the employee in to the messaging service for as long as the caller is shown, and answers whether that has
 * worked. What fails is tried again: without a network nobody would get messages until the app is restarted.
 */
export function useImSignIn(eId: string): boolean {
  const [attempt, setAttempt] = useState({ failures: 0 });
  const [accepted, setAccepted] = useState<typeof attempt>();

  useSignInEnd(() => setAttempt({ failures: 0 }));
  useEffect(() => {
    const { failures } = attempt;
    const cancelFlag: CancelFlag = {};
    let left = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const tryAgain = () => {
      const pause = Math.min(againAfter * 2 ** failures, longestPause);
      if (!left) timer = setTimeout(() => setAttempt({ failures: failures + 1 }), pause);
    };
    const signIn = async (signature: string) => {
      const isAccepted = await im.signIn(eId, signature);
      if (left) return;
      if (!isAccepted) return tryAgain();
      setAccepted(attempt);
      await keepProfile();
    };
    request({
      fetchName: 'getUserSig',
      cancelFlag,
      success(signature) {
        signIn(signature).catch((error) => console.error('im', error));
      },
      fail({ message }) {
        if (!failures) Toast.failedLoad(message);
        tryAgain();
      },
    });
    return () => {
      left = true;
      clearTimeout(timer);
      cancelFlag.cancel?.();
      im.signOut().catch((error) => console.error('im', error));
    };
  }, [eId, attempt]);

  return accepted === attempt;
}

/**
 * Calls back when a sign-in that the service has ended can be renewed. Where the same employee has signed in elsewhere, that
 * is once they turn to this phone or its chats again: at once, two phones would drive each other out for ever.
 */
function useSignInEnd(renew: () => void) {
  const isOut = useRef(false);
  const returnedAt = useRef(0);
  const end = useEffectEvent((renewable: boolean) => {
    isOut.current = !renewable && Date.now() - returnedAt.current >= lateNews;
    if (!isOut.current) renew();
  });
  useEffect(() => im.onSignedOut(end), []);
  useAppActive(() => {
    returnedAt.current = Date.now();
    if (!isOut.current) return;
    isOut.current = false;
    renew();
  });
}

/** Partners see the name and the picture that the app shows. */
async function keepProfile() {
  const profile = await im.profile();
  // Read after the wait, in which somebody else may have signed in.
  const user = store.getState().loginInfo?.userInfo;
  if (!profile || profile.userId !== user?.employeeId) return;
  const faceUrl = typeof user.photo === 'string' ? user.photo : user.photo?.uri;
  if (profile.nickName !== user.name || (faceUrl && profile.faceUrl !== faceUrl))
    await im.setProfile({ nickName: user.name, faceUrl });
}
