import { StyleSheet, type TextInputProps } from 'react-native';
import { TxtInput } from './TxtInput';

interface UnseenInputProps extends Omit<TextInputProps, 'style'> {
  value: string;
}

/**
 * An invisible text box over the place where its text is drawn in another way. Only its end can be edited. Its colours
 * hide it, since iPhones pass no taps to what is fully transparent.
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
