import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { BackPressBlocker } from '@/components/ui/screen/BackPressBlocker';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppState } from '@/store/store';
import { LoginBanner } from './LoginBanner';
import { AgreementCheck } from './parts/AgreementCheck';
import { LoginWays } from './parts/LoginWays';
import { useSignInGate } from './steps/useSignInGate';
import { useWechatSignIn } from './steps/useWechatSignIn';
import { WechatLoginButton } from './WechatLoginButton';

/** No account is bound to this WeChat yet. */
const unboundCode = 40017;

/** The first screen of a signed-out user. */
export function Login({ navigation }: ScreenProps<'Login'>) {
  const city = useAppState(({ positionInfo }) => positionInfo?.city);
  const { mayGo, locationPrompt } = useSignInGate('all');
  const { signInByWechat, signingIn, companyPicker } = useWechatSignIn(({ code, message }) => {
    Toast.show(message || '未知原因');
    if (Number(code) === unboundCode) navigation.push('AccountLogin');
  });

  const login = async () => {
    if (await mayGo()) await signInByWechat();
  };

  return (
    <Page immersion>
      <LoginBanner city={city} />
      <WechatLoginButton login={login} busy={signingIn} />
      <AgreementCheck />
      <View style={styles.space} />
      <LoginWays ways={['douyin', 'phone', 'account']} />
      {companyPicker}
      {locationPrompt}
      <BackPressBlocker />
    </Page>
  );
}

const styles = StyleSheet.create({ space: { flex: 1 } });
