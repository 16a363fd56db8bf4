import { NavigationContext } from '@react-navigation/native';
import { Image } from 'expo-image';
import { type ReactNode, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppInfo } from '@/store/useAppInfo';
import { colors } from '../theme';
import { BackButton } from './leave/BackButton';
import { useDrawn } from './useDrawn';
import { FootContext, useFoot } from './useFoot';
import { useKeyboardHeight } from './useKeyboardHeight';

interface PageProps {
  /** The content starts under the status bar. */
  immersion?: boolean;
  backgroundColor?: string;
  /** Covers everything but the way back. */
  showLoad?: boolean;
  /** Keeps no room for the keyboard. */
  avoidPad?: boolean;
  children: ReactNode;
}

/** The frame of every screen. */
export function Page({ immersion, backgroundColor = colors.cf, showLoad, avoidPad, children }: PageProps) {
  const barHeight = useAppInfo((info) => info.barHeight);
  const keyboardHeight = useKeyboardHeight();
  const keyboard = avoidPad ? 0 : keyboardHeight;
  const systemBar = useFoot();
  // How many `FootBar`s fill the room under the system's bar themselves.
  const [bars, setBars] = useState(0);
  const [take] = useState(() => () => {
    setBars((count) => count + 1);
    return () => setBars((count) => count - 1);
  });
  const room = keyboard ? 0 : systemBar;
  const navigation = use(NavigationContext);
  // The transition to the screen starts on an empty page, without waiting for the content. The first screen has no
  // transition and is drawn at once, unless the user is still asked for consent to the privacy policy.
  const isDrawn = useDrawn();
  const hasConsented = useAppInfo((info) => info.isPrivacy);
  const isFirst = hasConsented && navigation?.canGoBack() === false;

  if (!isDrawn && !isFirst) return <View style={[styles.page, { backgroundColor }]} />;
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <View style={[styles.page, { paddingTop: immersion ? 0 : barHeight }]}>
        <FootContext value={{ room, take }}>{children}</FootContext>
      </View>
      <View style={{ height: keyboard || (bars ? 0 : room) }} />
      {showLoad && (
        <View style={[styles.cover, { backgroundColor }]}>
          <Image
            source={require('@/asset/img/state/loading.webp')}
            style={styles.loading}
            accessibilityLabel="加载中"
          />
          {navigation?.canGoBack() && (
            <BackButton style={[styles.back, { top: barHeight }]} onPress={navigation.goBack} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, zIndex: 10, alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: 0, height: 44, justifyContent: 'center', paddingHorizontal: 12 },
  loading: { width: 120, height: 120 },
});
