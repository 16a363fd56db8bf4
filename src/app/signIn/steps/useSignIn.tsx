import { useRef } from 'react';
import { appLoginType, platformCompanyId, platformCompanyName } from '@/api/appConfig';
import type { LoginInfo, LoginParams } from '@/api/record/app/signIn';
import type { Names } from '@/api/record/names';
import type { RequestOptions } from '@/api/request';
import { Toast } from '@/api/toast';
import { type CompanyChoice, CompanyPicker, type CompanyPickerHandle } from '../parts/CompanyPicker';
import { handleLoginSuccess } from './handleLoginSuccess';
import { loginDevice } from './loginDevice';
import { useSignInTry } from './useSignInTry';

type WayOf<Params> = Params extends LoginParams ? Omit<Params, 'loginType' | 'loginDevice'> : never;
/** What proves who signs in. */
export type LoginWay = WayOf<LoginParams>;

/**
 * Sends a sign-in. Where the account exists in several companies, `companyPicker` (which the caller renders) asks for
 * one, and the sign-in is sent again with it.
 */
export function useSignIn(fail?: RequestOptions<'login'>['fail']) {
  const { send, sending } = useSignInTry();
  const picker = useRef<CompanyPickerHandle>(null);
  const undecided = useRef<LoginWay>(null);

  const signIn = (way: LoginWay) =>
    send({
      fetchName: 'login',
      params: { ...way, loginType: appLoginType, loginDevice: loginDevice() },
      success: (answer: Partial<LoginInfo> & { companyIds?: string[] }, names) => {
        const { companyIds, token } = answer;
        if (Array.isArray(companyIds) && companyIds.length) {
          undecided.current = way;
          picker.current?.pick(companyChoices(companyIds, names));
        } else if (token) handleLoginSuccess(answer as LoginInfo, names);
        else Toast.show('登录失败，请重试');
      },
      fail,
    });

  const signInAt = (companyId: string) => undecided.current && signIn({ ...undecided.current, companyId });
  return { signIn, signingIn: sending, companyPicker: <CompanyPicker ref={picker} handleSelected={signInAt} /> };
}

/** The companies in which an account exists, by the names that came with them. */
const companyChoices = (companyIds: string[], names: Names): CompanyChoice[] =>
  companyIds.map((companyId) => ({
    companyId,
    name: companyId === platformCompanyId ? platformCompanyName : names[companyId]?.name || '未知',
  }));
