/*
 * Wraps the general editor sheet for the case of a single text. The text is held as an object with
 * one field, because the editor works on objects; the wrapper packs it on the way in and unpacks
 * it for the check and for saving. Callers therefore deal with plain strings.
 */
import { StyleSheet, View } from 'react-native';
import { type EditorProps, EditorSheet, type EditorWrite } from '@/components/form/editor/EditorSheet';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';
import { spacings } from '@/components/ui/theme';

interface TextSheetProps extends Pick<EditorProps<{ text: string }>, 'title' | 'about'> {
  visible: boolean;
  label: string;
  /**
   * Left out, the sheet starts with an empty text.
   */
  opened?: string;
  /** Whether the text can be saved. */
  isComplete?(text: string): boolean;
  /**
   * Gets the text as typed, without trimming, and has to pass its request to write.
   */
  save(text: string, write: EditorWrite): void;
  onClose(): void;
}

/** One labelled line of text. */
export const TextSheet = ({ label, opened = '', isComplete, save, ...sheet }: TextSheetProps) => (
  <EditorSheet
    {...sheet}
    opened={{ text: opened }}
    isComplete={({ text = '' }) => isComplete?.(text) ?? true}
    save={({ text = '' }, write) => save(text, write)}
  >
    {({ text }, change) => (
      <View style={styles.field}>
        <FieldFrame
          hiddenCard
          bordered
          required
          label={label}
          right={
            <FieldInput
              accessibilityLabel={label}
              placeholder={`请输入${label}`}
              value={text}
              onChangeText={(typed) => change({ text: typed })}
              style={styles.input}
            />
          }
        />
      </View>
    )}
  </EditorSheet>
);

const styles = StyleSheet.create({
  field: { margin: spacings.page },
  input: { flex: 1, minHeight: 40, textAlign: 'right' },
});
