/*
 * Takes a mobile number and the code sent to it, registers with them and moves on to the form for
 * the remaining details. The number's length controls both the code row and the button, and the
 * token that the registration hook returns is passed on as the next screen's parameter.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { useAppInfo } from '@/store/useAppInfo';
import { PhoneRow } from '../fields/PhoneRow';
import { SmsCodeRow } from '../fields/SmsCodeRow';
import { LoginBackBar } from '../parts/LoginBackBar';
import { LoginBackdrop } from '../parts/LoginBackdrop';
import { LoginLogo } from '../parts/LoginLogo';
import { useRegister } from '../steps/useRegister';

/** Creates a single agent's account by a mobile number and a code sent to it. */
export function PersonRegister({ navigation }: ScreenProps<'PersonRegister'>) {
  // Used as padding inside the scrolled content: it moves the logo and fields down, while the
  // absolutely placed backdrop stays at the top edge.
  const barHeight = useAppInfo((info) => info.barHeight);
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const codeField = useRef<TextInputInstance>(null);
  // This screen is replaced rather than covered, so going back from AdditionInfo does not return
  // to it.
  const { register, registering } = useRegister((token) => navigation.replace('AdditionInfo', { token }));
  // With 10 digits the code row is still blocked and the button disabled; 11 digits and a code of
  // 4 characters free both.
  const complete = phone.length === 11 && code.length === 4;

  const submit = () => {
    // Type 2 goes with a phone and a code, whereas QuickPassRegister sends 0 or 1 with a token.
    // The check also covers the keyboard's submit key.
    if (complete) register({ type: 2, phone, code });
  };

  return (
    <Page immersion>
      <ScrollView contentContainerStyle={{ paddingTop: barHeight }}>
        <LoginBackdrop />
        <LoginLogo style={styles.logo} />
        <View style={styles.fields}>
          <PhoneRow maxLength={11} value={phone} onChangeText={setPhone} next={codeField} />
          <SmsCodeRow
            ref={codeField}
            phone={phone}
            blocked={phone.length !== 11}
            maxLength={4}
            value={code}
            onChangeText={setCode}
            onSubmitEditing={submit}
          />
          <Button
            label="立即注册/登录"
            size="large"
            square
            disabled={!complete}
            busy={registering}
            onPress={submit}
            style={styles.button}
          />
        </View>
      </ScrollView>
      <View style={styles.back}>
        <LoginBackBar goBack={navigation.goBack} />
      </View>
    </Page>
  );
}

/**
 * The back bar is outside the scroll view, so it keeps its place while the page scrolls, and it
 * comes last, so it is drawn over the backdrop.
 */
const styles = StyleSheet.create({
  back: { position: 'absolute', top: 0, left: 0 },
  logo: { alignSelf: 'center', marginVertical: 50 },
  fields: { paddingHorizontal: 32 },
  button: { marginTop: 32 },
});
