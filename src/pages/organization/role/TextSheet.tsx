import { StyleSheet, View } from 'react-native';
import { type EditorProps, EditorSheet, type EditorWrite } from '@/components/form/editor/EditorSheet';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { spacings } from '@/components/ui/theme';

interface TextSheetProps extends Pick<EditorProps<{ text: string }>, 'title' | 'about'> {
  visible: boolean;
  label: string;
  opened?: string;
  /** An empty text can't be saved. */
  required?: boolean;
  save(text: string, write: EditorWrite): void;
  onClose(): void;
}

/** One labelled line of text. */
export const TextSheet = ({ label, opened = '', required, save, ...sheet }: TextSheetProps) => (
  <EditorSheet
    {...sheet}
    opened={{ text: opened }}
    isComplete={({ text }) => !required || Boolean(text?.trim())}
    save={({ text = '' }, write) => save(text, write)}
  >
    {({ text }, change) => (
      <View style={styles.field}>
        <CardTextInput
          hiddenCard
          bordered
          required
          label={label}
          placeholder={`请输入${label}`}
          value={text}
          changeValue={(typed) => change({ text: typed })}
        />
      </View>
    )}
  </EditorSheet>
);

const styles = StyleSheet.create({ field: { margin: spacings.page } });
