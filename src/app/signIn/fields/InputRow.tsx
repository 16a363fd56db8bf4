/*
 * Joins a text input to a form row that highlights while the input has the focus. The row needs
 * the focus as state because the frame is drawn by FieldRow, outside the input.
 */
import type { LucideIcon } from 'lucide-react-native';
import { type ReactNode, type Ref, type RefObject, useState } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps } from 'react-native';
import { TxtInput } from '@/components/ui/TxtInput';
import { colors } from '@/components/ui/theme';
import { FieldRow } from './FieldRow';

interface InputRowProps extends TextInputProps {
  ref?: Ref<TextInputInstance>;
  leading: LucideIcon | string;
  /** The field to which the enter key goes on. */
  next?: RefObject<TextInputInstance | null>;
  trailing?: ReactNode;
}

/**
 * The order of props decides who wins. Those before the spread are defaults, so a caller's
 * onSubmitEditing replaces the jump to the next field; focus, blur and style come after it, so a
 * caller's own are ignored. With next set, enter keeps the keyboard open for the jump; without it,
 * the input blurs.
 */
export function InputRow({ ref, leading, next, trailing, ...input }: InputRowProps) {
  const [focused, setFocused] = useState(false);
  return (
    <FieldRow leading={leading} focused={focused}>
      <TxtInput
        ref={ref}
        accessibilityLabel={input.placeholder}
        placeholderTextColor={colors.caf}
        returnKeyType={next ? 'next' : 'done'}
        onSubmitEditing={() => next?.current?.focus()}
        submitBehavior={next ? 'submit' : 'blurAndSubmit'}
        // Browsers know only the older name.
        blurOnSubmit={!next}
        {...input}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
      {trailing}
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    height: 50,
    padding: 0,
    fontSize: 16,
    color: colors.c3,
    // The row shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
