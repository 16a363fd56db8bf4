/*
 * Lays out recovery by phone: a number row, a code row and a button, with a link that asks the
 * parent for the face step. Both the code request and the next button end in notYet. The rows get
 * no value and no change handler, so the typed text stays inside the inputs and nothing here reads
 * it.
 */
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { notYet } from '@/components/ui/notYet';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { InputRow } from './fields/InputRow';
import { PhoneRow } from './fields/PhoneRow';
import { OtherWay } from './OtherWay';

/** Laid out only: the backend has no operation yet that recovers a password. */
export function ForgetPhoneStep({ changeType }: { changeType(step: 'face'): void }) {
  // Shared by both rows: the code row fills it on mount, and the number row focuses it when enter
  // is pressed.
  const codeField = useRef<TextInputInstance>(null);
  return (
    <ScrollView contentContainerStyle={styles.step}>
      <Txt size={24} bold accessibilityRole="header" style={styles.title}>
        手机号验证
      </Txt>
      <PhoneRow next={codeField} />
      <InputRow
        ref={codeField}
        leading={ShieldCheck}
        placeholder="请输入验证码"
        keyboardType="number-pad"
        trailing={
          <Touch hitSlop={10} onPress={notYet}>
            <Txt color="primary">获取验证码</Txt>
          </Touch>
        }
      />
      <Button label="下一步" size="large" square onPress={notYet} style={styles.button} />
      <OtherWay label="人脸识别验证" onPress={() => changeType('face')} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  step: { paddingHorizontal: 32, paddingTop: 24 },
  title: { marginBottom: 32 },
  button: { marginTop: 32 },
});
