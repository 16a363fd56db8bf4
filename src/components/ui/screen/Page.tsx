import { Image } from 'expo-image';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppInfo } from '@/store/useAppInfo';
import { colors } from '../theme';
import { useKeyboardHeight } from './useKeyboardHeight';

interface PageProps {
  /** The content starts under the status bar. */
  immersion?: boolean;
  backgroundColor?: string;
  showLoad?: boolean;
  /** Keeps no room for the keyboard. */
  avoidPad?: boolean;
  children: ReactNode;
}

/** The frame of every screen. */
export function Page({ immersion, backgroundColor = colors.cf, showLoad, avoidPad, children }: PageProps) {
  const barHeight = useAppInfo((info) => info.barHeight);
  const keyboard = useKeyboardHeight();
  const [drawn, setDrawn] = useState(false);

  // The move to the screen starts before its content is worked out.
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(true));
    return () => clearTimeout(timer);
  }, []);

  if (!drawn) return <View style={[styles.page, { backgroundColor }]} />;
  return (
    <View style={[styles.page, { backgroundColor, paddingTop: immersion ? 0 : barHeight }]}>
      {children}
      {!avoidPad && <View style={{ height: keyboard }} />}
      {showLoad && (
        <View style={[styles.cover, { backgroundColor }]}>
          <Image source={require('@/asset/webp/loading.webp')} style={styles.loading} accessibilityLabel="加载中" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, zIndex: 10, alignItems: 'center', justifyContent: 'center' },
  loading: { width: 120, height: 120 },
});
