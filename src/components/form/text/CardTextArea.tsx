/*
 * Shows a text box inside the common field frame, with an optional character counter below it. The
 * stored value is turned into a text first, and that text feeds the box, the counter and
 * `useField`. What the user types goes straight to `report`, and the hint that comes back is drawn
 * by the frame.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { FieldFrame } from '../FieldFrame';
import { FieldInput, textOf } from '../FieldInput';
import { type FieldProps, isLocked, type Lockable } from '../FieldProps';
import { useField } from '../useField';
import { checkTextArea } from './textChecks';

interface TextAreaKeys {
  subLabel?: string;
  placeholder?: string;
  multiline?: boolean;
  /**
   * Limits typing in the box and is the second number of the counter, such as 12/200; without it
   * the counter shows the length alone.
   */
  maxLength?: number;
  minLength?: number;
  showCharCounter?: boolean;
  /** A line under the label. */
  headerLine?: boolean;
}

interface CardTextAreaProps extends TextAreaKeys, Lockable, Omit<FieldProps<string>, 'value'> {
  value?: string | number | null;
}

/** A text under its label; `multiline` makes room for several lines. */
export function CardTextArea(props: CardTextAreaProps) {
  const { multiline, maxLength, showCharCounter, label } = props;
  const value = textOf(props.value);
  const locked = isLocked(props);
  // A missing value is checked as an empty text, so a `minLength` above 0 applies to it even when
  // the field isn't required.
  const { hint, report } = useField({ ...props, value }, (text) => checkTextArea(props, text ?? ''));
  return (
    <FieldFrame {...props} hint={hint} disabled={locked}>
      <View style={styles.box}>
        <FieldInput
          accessibilityLabel={label}
          placeholder={props.placeholder}
          value={value}
          onChangeText={report}
          disabled={locked}
          multiline={multiline}
          maxLength={maxLength}
          style={multiline ? styles.area : styles.line}
        />
        {showCharCounter && (
          <Txt size={12} color="c9" style={styles.counter}>
            {maxLength ? `${value.length}/${maxLength}` : value.length}
          </Txt>
        )}
      </View>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 12, paddingBottom: 12, paddingTop: 4 },
  area: { minHeight: 80, lineHeight: 20, textAlignVertical: 'top' },
  line: { minHeight: 30 },
  counter: { textAlign: 'right' },
});
