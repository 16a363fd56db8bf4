import { View } from 'react-native';
import { CardTextInput } from '@/components/form/text/CardTextInput';

interface AmountFieldProps {
  label: string;
  required?: boolean;
  tips?: string;
  placeholder?: string;
  value?: string | number;
  onChange(text: string): void;
}

/** A whole number in a sheet of rules, which are checked together. */
export const AmountField = ({ placeholder = '请输入', onChange, ...field }: AmountFieldProps) => (
  <View style={{ marginHorizontal: -12 }}>
    <CardTextInput {...field} hiddenCard keyboardType="number-pad" placeholder={placeholder} changeValue={onChange} />
  </View>
);
