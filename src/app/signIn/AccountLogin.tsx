/*
 * Connects the account form to the sign-in steps. A submit from `AccountForm` arrives in
 * `handleLogin`, which asks for agreement or passes the full gate, and only then calls `signIn`
 * from `useSignIn`. The same hook supplies the busy state of the button and the company picker,
 * which is drawn outside the scroll view so that it doesn't scroll with the form.
 */
import { StyleSheet } from 'react-native';
import { isApproval } from '@/api/appConfig';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { useAppState } from '@/store/store';
import { AccountForm } from './AccountForm';
import { LoginHistory } from './parts/LoginHistory';
import { LoginWays } from './parts/LoginWays';
import { hasAgreed, hasConsented } from './steps/hasAgreed';
import { type LoginWay, useSignIn } from './steps/useSignIn';
import { useSignInGate } from './steps/useSignInGate';

/** Signs in an employee by company account, employee account and password. */
export function AccountLogin({ navigation }: ScreenProps<'AccountLogin'>) {
  const city = useAppState(({ positionInfo }) => positionInfo?.city);
  // `mayGo` is awaited before signing in, while `askForLocation` serves the press on the city
  // mark.
  const { mayGo, askForLocation } = useSignInGate('any');
  const { signIn, signingIn, companyPicker } = useSignIn();

  const handleLogin = async (way: LoginWay, isDemo: boolean) => {
    // The condition groups as `(isApproval && isDemo) ? … : …`. The demo account in an approval
    // build needs only `hasAgreed`; everybody else, also the demo account in other builds, waits
    // for `mayGo`. A falsy answer ends the attempt without calling `signIn`.
    if (isApproval && isDemo ? hasAgreed() : await mayGo()) signIn(way);
  };

  return (
    <Page immersion>
      <ScrollView contentContainerStyle={styles.content}>
        <AccountForm
          navigation={navigation}
          handleLogin={handleLogin}
          logining={signingIn}
          city={city}
          openModal={() => hasConsented() && askForLocation()}
        />
        <LoginHistory />
        <LoginWays ways={['douyin', 'wechat', 'phone']} />
      </ScrollView>
      {companyPicker}
    </Page>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
