/*
 * Sends a registration with the caller's proof, the device and the fixed company, then sorts the
 * answer. Without a token it counts as failed; with a known identity card it ends like a normal
 * sign-in; otherwise the token goes to `complete`.
 */
import { soloCompanyId } from '@/api/appConfig';
import type { RegisterParams } from '@/api/record/app/signIn';
import { Toast } from '@/api/toast';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { handleLoginSuccess } from './handleLoginSuccess';
import { loginDevice } from './loginDevice';
import { useSignInTry } from './useSignInTry';

/**
 * Distributes over a union, so each kind of proof keeps its own fields.
 */
type ProofOf<Params> = Params extends RegisterParams ? Omit<Params, 'loginDevice' | 'companyId'> : never;

/** Creates or finds the personal account of a number; `complete` opens the screen for what it still lacks. */
export function useRegister(complete: (token: string) => void) {
  const { send, sending } = useSignInTry();
  const register = (proof: ProofOf<RegisterParams>) =>
    send({
      fetchName: 'registerAccount',
      params: { ...proof, loginDevice: loginDevice(), companyId: soloCompanyId },
      success: (res, trans) => {
        if (!res.token) return Toast.show('注册失败，请重试');
        if (res.userInfo?.identityCard) return handleLoginSuccess(res, trans);
        // Stored before `complete` runs, so the answer is already there when the next screen
        // opens.
        store.dispatch(updateInfo({ registerInfo: { res, trans } }));
        complete(res.token);
      },
    });
  return { register, registering: sending };
}
