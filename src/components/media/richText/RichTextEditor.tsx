import type { DOMProps } from 'expo/dom';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { lazyScreen } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useWebPage } from '@/platform/webPage/useWebPage';

interface RichTextEditorProps {
  /** The newest text. It changes nothing that is being written, but a page that the phone has ended starts from it. */
  value?: string;
  placeholder?: string;
  /** Told the whole text as HTML after each change, and nothing once it is empty. */
  changeValue(html: string): void;
}

const RichTextPage = lazyScreen(() => import('./RichTextPage').then((m) => m.default));

/** Writes a rich text; fills its place. */
export function RichTextEditor(props: RichTextEditorProps) {
  const { page, ending } = useWebPage();
  return (
    <View style={styles.page}>
      <LoadBoundary name="editor" loading={<ActivityIndicator color={colors.primary} style={styles.loading} />}>
        <Sheet key={page} {...props} dom={{ ...ending, hideKeyboardAccessoryView: true }} />
      </LoadBoundary>
    </View>
  );
}

function Sheet({ value = '', placeholder = '请输入内容', changeValue, dom }: RichTextEditorProps & { dom: DOMProps }) {
  // Phones hand each new one over to the page, however long it is.
  const [html] = useState(value);
  return (
    <RichTextPage html={html} placeholder={placeholder} onChange={async (written) => changeValue(written)} dom={dom} />
  );
}

const styles = StyleSheet.create({
  // Not quite opaque: Android draws such a page apart from the screen, which else may crash as it moves.
  page: { flex: 1, opacity: 0.99 },
  loading: { marginTop: 120 },
});
