import type { RefObject } from 'react';
import type { TextInputInstance } from 'react-native';
import { withinLength } from '@/components/form/text/withinLength';
import { toMobileNumber } from '../steps/mobileNumber';
import { InputRow } from './InputRow';

interface PhoneRowProps {
  value?: string;
  onChangeText?(phone: string): void;
  maxLength?: number;
  next: RefObject<TextInputInstance | null>;
}

/**
 * The field for a mobile number. It shortens the text itself: the system would cut a pasted number before its spaces
 * are removed.
 */
export function PhoneRow({ value, onChangeText, maxLength, next }: PhoneRowProps) {
  return (
    <InputRow
      leading="+86"
      placeholder="请输入手机号"
      keyboardType="number-pad"
      autoComplete="tel"
      value={value}
      onChangeText={(text) => onChangeText?.(withinLength(toMobileNumber(text), value, maxLength))}
      next={next}
    />
  );
}
