/*
 * Registers an account from a tap on a text link, or from a parent through the ref. The steps run
 * in order: the location permission, then a prefetched phone number, then the carrier's own
 * dialogue, whose result leads to the phone form, an error toast or the registration. A successful
 * registration opens the form for the remaining details with the new token.
 */
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle } from 'react';
import { isApproval } from '@/api/appConfig';
import { Toast } from '@/api/toast';
import { singly } from '@/api/value/singly';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { device } from '@/platform/device';
import { checkLocation } from '@/platform/permissions/locationGrants';
import { quickPass } from '@/platform/quickPass';
import { setting } from '@/platform/settings';
import { store } from '@/store/store';
import { hasConsented } from '../steps/hasAgreed';
import { useLocationQuestion } from '../steps/useLocationQuestion';
import { useRegister } from '../steps/useRegister';

export interface QuickPassRegisterHandle {
  /**
   * Starts the same steps as a tap. The handle is set even in an approval build, where no link is
   * drawn, because its hook runs before that return.
   */
  register(): void;
}

interface QuickPassRegisterProps {
  ref?: Ref<QuickPassRegisterHandle>;
  text?: string;
  /** Space above and below the text. */
  paddingV?: number;
}

const askCarrier = singly(quickPass.loginAuth);

/** Creates a personal account by the number that the carrier knows, or else opens the form for one. */
export function QuickPassRegister({ ref, text = '立即注册', paddingV = 10 }: QuickPassRegisterProps) {
  const navigation = useNavigation<Navigation>();
  const askForLocation = useLocationQuestion();
  const { register, registering } = useRegister((token) => navigation.push('AdditionInfo', { token }));

  const start = async () => {
    // Read at the moment of the call, so the steps see the current position and prefetch result
    // without the link rendering on each store change.
    const { positionInfo, commonInfo } = store.getState();
    // Registering needs no position, only the permission to read it while the app is in use.
    if (!positionInfo?.longitude && !(await checkLocation()).foreground)
      return hasConsented() && askForLocation('foreground');
    // Without a prefetched number the carrier is not asked at all, and the user types the number
    // instead.
    if (!commonInfo.preFetchPhone) return navigation.navigate('PersonRegister');
    const result = await askCarrier(setting('CARRIER_APP_ID'), setting('CARRIER_APP_KEY'));
    // A missing result, or one of another kind, matches no branch and leaves the user where they
    // are.
    if (result?.kind === 'otherPhone') navigation.push('PersonRegister');
    else if (result?.kind === 'failed') Toast.show(`操作失败:${result.desc}`);
    else if (result?.kind === 'token') register({ type: device.system === 'ios' ? 1 : 0, token: result.token });
  };
  // There is no dependency list, so the handle is renewed with each render and calls the latest
  // start.
  useImperativeHandle(ref, () => ({ register: start }));

  if (isApproval) return null;
  return (
    <Touch hitSlop={8} onPress={start} disabled={registering} style={{ paddingVertical: paddingV }}>
      <Txt color="primary">{text}</Txt>
    </Touch>
  );
}
