import type { DOMProps } from 'expo/dom';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { colors } from '@/components/ui/theme';
import { useWebPage } from '@/platform/webPage/useWebPage';

interface RichTextEditorProps {
  /**
   * The newest text. It changes nothing while the user writes, but if the phone has ended the web page, the new one
   * starts with it.
   */
  value?: string;
  placeholder?: string;
  /** Called with the whole text as HTML after each change, and with an empty text once there is nothing in it. */
  changeValue(html: string): void;
}

const RichTextPage = lazyComponent(() => import('./RichTextPage').then((m) => m.default));

/** Writes a rich text; fills its place. */
export function RichTextEditor(props: RichTextEditorProps) {
  const { page, ending } = useWebPage();
  return (
    <View style={styles.page}>
      <LoadBoundary name="editor" loading={<ActivityIndicator color={colors.primary} style={styles.loading} />}>
        <TextPage key={page} {...props} dom={{ ...ending, hideKeyboardAccessoryView: true }} />
      </LoadBoundary>
    </View>
  );
}

function TextPage({
  value = '',
  placeholder = '请输入内容',
  changeValue,
  dom,
}: RichTextEditorProps & { dom: DOMProps }) {
  // Stays the same: phones would send every new value to the web page, however long it is.
  const [html] = useState(value);
  return (
    <RichTextPage html={html} placeholder={placeholder} onChange={async (written) => changeValue(written)} dom={dom} />
  );
}

const styles = StyleSheet.create({
  // An opacity below 1 gives the web page a layer of its own: without it Android may crash as the screen slides.
  page: { flex: 1, opacity: 0.99 },
  loading: { marginTop: 120 },
});
