import { wechatCode } from '@/components/share/wechatCode';
import { useSignIn } from './useSignIn';

/** Signs in by the user's WeChat. */
export function useWechatSignIn(fail?: Parameters<typeof useSignIn>[0]) {
  const { signIn, ...rest } = useSignIn(fail);
  const signInByWechat = async () => {
    const code = await wechatCode();
    if (code) signIn({ type: 3, code });
  };
  return { signInByWechat, ...rest };
}
