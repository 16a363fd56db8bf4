import { StyleSheet, type TextInputProps } from 'react-native';
import { TxtInput } from './TxtInput';

interface UnseenInputProps extends Omit<TextInputProps, 'style'> {
  value: string;
}

/**
 * A text box that fills the place in which its text is drawn in another way, and is written on at its end only. Its
 * colours hide it, since iPhones pass no taps to what is fully transparent.
 */
export const UnseenInput = (props: UnseenInputProps) => (
  <TxtInput
    caretHidden
    contextMenuHidden
    {...props}
    selection={{ start: props.value.length, end: props.value.length }}
    style={styles.input}
  />
);

const styles = StyleSheet.create({
  input: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    color: 'transparent',
    backgroundColor: 'transparent',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
