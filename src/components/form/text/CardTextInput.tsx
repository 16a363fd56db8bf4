import { useEffect, useRef } from 'react';
import { type KeyboardTypeOptions, Platform, StyleSheet, type TextInputInstance } from 'react-native';
import { FieldFrame } from '../FieldFrame';
import { FieldInput, textOf } from '../FieldInput';
import { type FieldProps, isLocked, type Lockable } from '../FieldProps';
import { useField } from '../useField';
import { bareNumber } from './phoneRow';
import { checkTextInput, type TextInputRule } from './textChecks';
import { withinLength } from './withinLength';

interface TextInputKeys extends TextInputRule {
  keyboardType?: KeyboardTypeOptions;
  placeholder?: string;
  maxLength?: number;
  /**
   * A code of letters and digits, such as that of an ID card. Blanks that were copied with it are removed, as from
   * numbers.
   */
  isCode?: boolean;
  /** For a password or a key: nobody can read along. */
  hiddenText?: boolean;
  /** "number" compares the stored value with `limitedData` as a number and not as a text: "2.0" is 2. */
  valueType?: 'number';
}

interface CardTextInputProps extends TextInputKeys, Lockable, Omit<FieldProps<string>, 'value'> {
  value?: string | number | null;
}

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** A text of one line. */
export function CardTextInput(props: CardTextInputProps) {
  const { keyboardType, placeholder, maxLength, label, hiddenText } = props;
  const value = textOf(props.value);
  const hasNoBlanks = props.isCode || props.isDouble || props.isInt || props.isNumber;
  const bare = (props.isPhone && bareNumber) || (hasNoBlanks && withoutBlanks);
  const locked = isLocked(props, props.valueType === 'number');
  // A locked text isn't checked: the user couldn't correct it, and would never be able to save.
  const { hint, report } = useField({ ...props, value }, (text) =>
    locked && text ? undefined : checkTextInput(props, text ?? ''),
  );
  return (
    <FieldFrame
      {...props}
      hint={hint}
      disabled={locked}
      right={
        <FieldInput
          ref={useStartInView(value)}
          accessibilityLabel={label}
          value={value}
          onChangeText={(text) => report(bare ? withinLength(bare(text), value, maxLength) : text)}
          disabled={locked}
          // A locked text can't be scrolled, so all of it is shown.
          multiline={locked && !hiddenText}
          secureTextEntry={hiddenText}
          keyboardType={keyboardType}
          placeholder={placeholder}
          // The box itself would cut a pasted number before its blanks are out.
          maxLength={bare ? undefined : maxLength}
          style={[styles.input, !locked && styles.open, hasNoBlanks && value.length > 16 && styles.long]}
        />
      }
    />
  );
}

/** Android shows the end of a text that is longer than its box, unless the caret stands at the start. */
function useStartInView(value: string) {
  const box = useRef<TextInputInstance>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caret moves with each new value
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    // A command reaches the box before the text that is drawn with it.
    const timer = setTimeout(() => {
      if (!box.current?.isFocused()) box.current?.setSelection?.(0, 0);
    }, 50);
    return () => clearTimeout(timer);
  }, [value]);
  return box;
}

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 90, textAlign: 'right' },
  open: { minHeight: 40 },
  /** In large letters the numbers of cards and licences would lose their last digits beside their labels. */
  long: { fontSize: 12 },
});
