/*
 * Collects a mobile number and a four-digit code and signs in with them once the terms are agreed
 * to. Both values live here and flow down to the two rows, since the code row needs the number to
 * request a code and the submit needs both. The sign-in itself, its busy flag and the company
 * picker come from useSignIn.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { isApproval } from '@/api/appConfig';
import { signInWays } from '@/api/record/app/signIn';
import { Button } from '@/components/ui/button/Button';
import { Txt } from '@/components/ui/Txt';
import { initGeo } from '@/store/geoLocation';
import { useAppState } from '@/store/store';
import { PhoneRow } from './fields/PhoneRow';
import { SmsCodeRow } from './fields/SmsCodeRow';
import { AgreementCheck } from './parts/AgreementCheck';
import { CityMark } from './parts/CityMark';
import { LoginBackBar } from './parts/LoginBackBar';
import { LoginBackdrop } from './parts/LoginBackdrop';
import { LoginLogo } from './parts/LoginLogo';
import { QuickPassRegister } from './register/QuickPassRegister';
import { hasAgreed, hasConsented } from './steps/hasAgreed';
import { isMobileNumber } from './steps/mobileNumber';
import { useSignIn } from './steps/useSignIn';

export function PhoneLoginForm({ goBack }: { goBack(): void }) {
  const city = useAppState(({ positionInfo }) => positionInfo?.city);
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  // Links the rows: enter in the number row moves the focus to the code row.
  const codeField = useRef<TextInputInstance>(null);
  const { signIn, signingIn, companyPicker } = useSignIn();
  // The 4 must match the code row's maxLength: a code of three digits leaves the button disabled,
  // and a longer limit there would let in codes that never count as complete.
  const complete = isMobileNumber(phone) && code.length === 4;

  // Reached from the button and from the keyboard's enter key. The button is disabled while the
  // form is incomplete but the key is not, so completeness is checked again here, and before the
  // agreement, which an unfinished form therefore never asks about.
  const submit = () => {
    if (complete && hasAgreed()) signIn({ type: signInWays.sms, phone, code });
  };

  // A tap on the city looks up the position again, but only if hasConsented lets it. The
  // registration line is left out when isApproval is set.
  return (
    <View>
      <LoginBackdrop />
      <LoginBackBar goBack={goBack}>
        <CityMark city={city} onPress={() => hasConsented() && initGeo(undefined, true)} />
      </LoginBackBar>
      <LoginLogo style={styles.logo} />
      <View style={styles.fields}>
        <PhoneRow maxLength={11} value={phone} onChangeText={setPhone} next={codeField} />
        <SmsCodeRow
          ref={codeField}
          phone={phone}
          maxLength={4}
          value={code}
          onChangeText={setCode}
          onSubmitEditing={submit}
        />
      </View>
      <AgreementCheck />
      <View style={styles.fields}>
        <Button label="登录" size="large" square disabled={!complete} busy={signingIn} onPress={submit} />
        {!isApproval && (
          <View style={styles.register}>
            <Txt color="c9">还没有账号？</Txt>
            <QuickPassRegister text="点击注册" paddingV={12} />
          </View>
        )}
      </View>
      {companyPicker}
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', marginTop: 24, marginBottom: 32 },
  fields: { paddingHorizontal: 32 },
  register: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
