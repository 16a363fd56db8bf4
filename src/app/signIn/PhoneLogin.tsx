/*
 * Puts the phone form, earlier logins and the other ways to sign in on one scrolling page. The
 * form holds the typed state and does the signing in; this screen only passes it the way back.
 */
import { StyleSheet } from 'react-native';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { PhoneLoginForm } from './PhoneLoginForm';
import { LoginHistory } from './parts/LoginHistory';
import { LoginWays } from './parts/LoginWays';

/** Signs in by a mobile number and a code sent to it. */
export function PhoneLogin({ navigation }: ScreenProps<'PhoneLogin'>) {
  return (
    <Page immersion>
      <ScrollView contentContainerStyle={styles.content}>
        <PhoneLoginForm goBack={navigation.goBack} />
        <LoginHistory marginTop={4} />
        <LoginWays ways={['douyin', 'wechat', 'account']} />
      </ScrollView>
    </Page>
  );
}

/**
 * Lets the content fill a tall screen and still scroll on a short one.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
