/*
 * Offers WeChat as the main way in, with three other ways at the foot of the screen. A press first
 * has to pass the gate from useSignInGate and only then starts the WeChat sign-in; a failure comes
 * back through the callback given to useWechatSignIn.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { PillButton } from '@/components/ui/button/PillButton';
import { BackPressBlocker } from '@/components/ui/screen/leave/BackPressBlocker';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { WechatIcon } from '@/components/ui/WechatIcon';
import { useAppState } from '@/store/store';
import { LoginBanner } from './LoginBanner';
import { AgreementCheck } from './parts/AgreementCheck';
import { LoginWays } from './parts/LoginWays';
import { useSignInGate } from './steps/useSignInGate';
import { useWechatSignIn } from './steps/useWechatSignIn';

/** No account is bound to this WeChat yet. */
const unboundCode = 40017;

/** The first screen of a signed-out user. */
export const Login = (props: ScreenProps<'Login'>) => (
  <Page immersion>
    <Content {...props} />
  </Page>
);

/** A component of its own, so that its hooks run only once the page is there. */
function Content({ navigation }: ScreenProps<'Login'>) {
  // Stays undefined until a position is stored; the banner accepts that.
  const city = useAppState(({ positionInfo }) => positionInfo?.city);
  const { mayGo } = useSignInGate('all');
  // The reason is shown first, then an unbound account is sent on to the account login. Number()
  // lets 40017 and "40017" both match, while a missing code becomes NaN and matches nothing.
  const { signInByWechat, signingIn, companyPicker } = useWechatSignIn(({ code, message }) => {
    Toast.show(message || '未知原因');
    if (Number(code) === unboundCode) navigation.push('AccountLogin');
  });

  // The gate is awaited, so a refusal ends here without starting WeChat.
  const login = async () => {
    if (await mayGo()) await signInByWechat();
  };

  // The picker comes ready-made from the hook and must stay rendered here, or it could not appear.
  return (
    <>
      <LoginBanner city={city} />
      <PillButton
        label="微信登录/注册"
        icon={
          signingIn ? (
            <ActivityIndicator size={24} color={colors.cf} />
          ) : (
            <WechatIcon size={24} color={colors.cf} ground="#4DB3FF" />
          )
        }
        disabled={signingIn}
        onPress={login}
        style={styles.button}
      />
      <AgreementCheck />
      <View style={styles.space} />
      <LoginWays ways={['douyin', 'phone', 'account']} />
      {companyPicker}
      <BackPressBlocker />
    </>
  );
}

/**
 * The empty flexible view takes the spare height and so keeps the other ways at the bottom.
 */
const styles = StyleSheet.create({
  button: { marginHorizontal: 32 },
  space: { flex: 1 },
});
