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

/** A field for a whole number. The sheet checks all its fields when it saves. */
export const AmountField = ({ placeholder = '请输入', onChange, ...field }: AmountFieldProps) => (
  <View style={{ marginHorizontal: -12 }}>
    <CardTextInput {...field} hiddenCard keyboardType="number-pad" placeholder={placeholder} changeValue={onChange} />
  </View>
);
