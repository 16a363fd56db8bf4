import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { type Ref, useEffect, useState } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { Toast } from '@/api/toast';
import { withinLength } from '@/components/form/text/withinLength';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { useWrite } from '@/store/useWrite';
import { digitsOf, isMobileNumber } from '../steps/mobileNumber';
import { InputRow } from './InputRow';

interface SmsCodeRowProps extends TextInputProps {
  ref?: Ref<TextInputInstance>;
  /** The number that gets the code. */
  phone: string;
  /** No code can be asked for yet. */
  blocked?: boolean;
}

const pause = 60;

/** When the next code can be asked for, on whatever screen. */
let pausedTill = 0;
const startPause = () => {
  pausedTill = Date.now() + pause * 1000;
};
const secondsLeft = () => Math.max(0, Math.round((pausedTill - Date.now()) / 1000));

/** The field for a code from a text message, and the button that has it sent. */
export function SmsCodeRow({ phone, blocked, maxLength, onChangeText, ...input }: SmsCodeRowProps) {
  const { write, writing } = useWrite();
  const [seconds, setSeconds] = useState(secondsLeft);
  useEffect(() => {
    if (!seconds) return;
    // Timers stand still while the user reads the message in another app, so the clock counts too.
    const timer = setTimeout(() => setSeconds(Math.min(seconds - 1, secondsLeft())), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);

  const send = () => {
    if (!isMobileNumber(phone)) return Toast.show('请输入正确的手机号');
    write({
      fetchName: 'loginCode',
      params: { phone },
      success: () => {
        Toast.show('验证码发送成功');
        startPause();
        setSeconds(pause);
      },
    });
  };

  const disabled = blocked || writing || seconds > 0;
  return (
    <InputRow
      leading={ShieldCheck}
      placeholder="请输入验证码"
      keyboardType="number-pad"
      autoComplete="one-time-code"
      {...input}
      onChangeText={(text) => onChangeText?.(withinLength(digitsOf(text), input.value, maxLength))}
      trailing={
        <Touch disabled={disabled} onPress={send} hitSlop={10}>
          <Txt color={disabled ? 'c9' : 'primary'}>{seconds ? `${seconds}秒后重新发送` : '获取验证码'}</Txt>
        </Touch>
      }
    />
  );
}
