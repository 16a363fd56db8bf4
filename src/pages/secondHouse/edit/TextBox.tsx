import { StyleSheet } from 'react-native';
import { FieldInput } from '@/components/form/FieldInput';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';

interface TextBoxProps {
  placeholder: string;
  value?: string;
  /** The height of an empty box, in lines. */
  lines: number;
  /** Shown with the number of typed letters. */
  maxLength?: number;
  onChange(text: string): void;
}

/** A card that is one large text field. */
export const TextBox = ({ placeholder, value = '', lines, maxLength, onChange }: TextBoxProps) => (
  <Card apart>
    <FieldInput
      multiline
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      value={value}
      maxLength={maxLength}
      onChangeText={onChange}
      style={[styles.text, { minHeight: lines * lineHeight }]}
    />
    {maxLength !== undefined && (
      <Txt size={12} color="c9" style={styles.counter}>
        {value.length}/{maxLength}
      </Txt>
    )}
  </Card>
);

const lineHeight = 20;

const styles = StyleSheet.create({
  text: { lineHeight, textAlignVertical: 'top' },
  counter: { textAlign: 'right' },
});
