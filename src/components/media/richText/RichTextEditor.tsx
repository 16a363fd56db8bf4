import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { lazyScreen } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';

interface RichTextEditorProps {
  /** What it starts from; later ones change nothing. */
  initValue?: string;
  placeholder?: string;
  /** Told the whole text as HTML after each change, and nothing once it is empty. */
  changeValue(html: string): void;
}

const RichTextPage = lazyScreen(() => import('./RichTextPage').then((m) => m.default));

/** Writes a rich text; fills its place. */
export function RichTextEditor({ initValue = '', placeholder = '请输入内容', changeValue }: RichTextEditorProps) {
  // Phones hand each new one over to the page, however long it is.
  const [html] = useState(initValue);
  return (
    <View style={styles.page}>
      <LoadBoundary name="editor" loading={<ActivityIndicator color={colors.primary} style={styles.loading} />}>
        <RichTextPage
          html={html}
          placeholder={placeholder}
          onChange={async (written) => changeValue(written)}
          dom={{ hideKeyboardAccessoryView: true }}
        />
      </LoadBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  // Not quite opaque: Android draws such a page apart from the screen, which else may crash as it moves.
  page: { flex: 1, opacity: 0.99 },
  loading: { marginTop: 120 },
});
