/*
 * Puts a single text box into the shared editor sheet. The sheet holds a record with the one key
 * `text`, the box sends each change back into it, and saving unpacks the text for `onOk`. Any text
 * that isn't empty counts as complete, even one of blanks, so a caller that refuses those has to
 * check in `onOk`.
 */
import { StyleSheet } from 'react-native';
import { colors, radii, spacings } from '@/components/ui/theme';
import { type EditorProps, EditorSheet, type EditorWrite } from '../editor/EditorSheet';
import { FieldInput } from '../FieldInput';

interface TextEntryDialogProps extends Pick<EditorProps<object>, 'title' | 'about'> {
  visible: boolean;
  placeholder?: string;
  /**
   * The text to start from; left out, the box starts empty.
   */
  opened?: string;
  /** Room for some lines. */
  multiline?: boolean;
  /** Sends the text with `write`, or takes it and hides the dialog. */
  onOk(text: string, write: EditorWrite): void;
  onClose(): void;
}

/** Asks for one text. */
export const TextEntryDialog = ({ placeholder, opened = '', multiline, onOk, ...sheet }: TextEntryDialogProps) => (
  <EditorSheet
    {...sheet}
    opened={{ text: opened }}
    isComplete={({ text }) => Boolean(text)}
    save={({ text = '' }, write) => onOk(text, write)}
  >
    {({ text }, change) => (
      <FieldInput
        autoFocus
        multiline={multiline}
        value={text}
        onChangeText={(typed) => change({ text: typed })}
        placeholder={placeholder}
        style={[styles.box, multiline ? styles.lines : styles.line]}
      />
    )}
  </EditorSheet>
);

const styles = StyleSheet.create({
  box: {
    margin: spacings.page,
    paddingHorizontal: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf6,
  },
  line: { height: 44 },
  lines: { minHeight: 200, paddingVertical: 12, lineHeight: 20, textAlignVertical: 'top' },
});
