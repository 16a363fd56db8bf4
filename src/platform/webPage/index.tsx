import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

/** A page of the web that fills its place. */
export const WebPage = ({ url, onFail }: WebPageProps) => (
  <WebView source={{ uri: url }} setSupportMultipleWindows={false} onError={onFail} style={styles.page} />
);

const styles = StyleSheet.create({
  // Not quite opaque: Android draws such a page apart from the screen, which else may crash as it moves.
  page: { flex: 1, opacity: 0.99 },
});
