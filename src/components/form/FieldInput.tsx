import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps, type TextStyle } from 'react-native';
import { TxtInput } from '@/components/ui/TxtInput';
import { colors } from '@/components/ui/theme';

interface FieldInputProps extends Omit<TextInputProps, 'value'> {
  ref?: Ref<TextInputInstance>;
  /** Records carry many of their texts as numbers. */
  value?: string | number | null;
  disabled?: boolean;
}

export const textOf = (value?: string | number | null) => String(value ?? '');

/** The text box of a field. */
export function FieldInput({ value, disabled, placeholder = '请输入', style, ...props }: FieldInputProps) {
  return (
    <TxtInput
      placeholderTextColor={colors.caf}
      // iPhones scroll the page to the line that is written only if its box, which grows with the text, doesn't scroll.
      scrollEnabled={StyleSheet.flatten(style)?.maxHeight !== undefined}
      {...props}
      placeholder={placeholder}
      value={textOf(value)}
      editable={!disabled}
      style={[styles.input, props.multiline && growing, disabled && styles.disabled, style]}
    />
  );
}

/** Lets the box grow with its text in browsers too, and keeps Android from centring a short text in a high box. */
const growing = { fieldSizing: 'content', textAlignVertical: 'top' } as TextStyle;

const styles = StyleSheet.create({
  input: {
    minWidth: 0,
    padding: 0,
    fontSize: 14,
    color: colors.c3,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  disabled: { color: colors.c9 },
});
