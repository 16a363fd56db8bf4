/*
 * Fetches a WeChat code and sends it as a sign-in; without a code nothing is sent. Callers still
 * have to render the company picker passed on here.
 */
import { signInWays } from '@/api/record/app/signIn';
import { wechatCode } from '@/components/share/wechatCode';
import { useSignIn } from './useSignIn';

/** Signs in by the user's WeChat. */
export function useWechatSignIn(fail?: Parameters<typeof useSignIn>[0]) {
  const { signIn, ...rest } = useSignIn(fail);
  const signInByWechat = async () => {
    const code = await wechatCode();
    if (code) signIn({ type: signInWays.wechat, code });
  };
  return { signInByWechat, ...rest };
}
