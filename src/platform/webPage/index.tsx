import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';
import { useWebPage } from './useWebPage';

/** A page of the web that fills its place. */
export function WebPage({ url, onFail }: WebPageProps) {
  const { page, ending } = useWebPage();
  return (
    <WebView
      key={page}
      {...ending}
      source={{ uri: url }}
      setSupportMultipleWindows={false}
      onError={onFail}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  // An opacity below 1 gives the web page a layer of its own: without it Android may crash as the screen slides.
  page: { flex: 1, opacity: 0.99 },
});
