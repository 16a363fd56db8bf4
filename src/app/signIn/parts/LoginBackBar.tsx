import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

interface LoginBackBarProps {
  /** Missing on a screen that nothing lies behind. */
  goBack?(): void;
  /** At the right end. */
  children?: ReactNode;
}

/** The way back from a signed-out screen, below the status bar. */
export function LoginBackBar({ goBack, children }: LoginBackBarProps) {
  const barHeight = useAppInfo((info) => info.barHeight);
  return (
    <View style={[styles.bar, { marginTop: barHeight }]}>
      {goBack ? (
        <Touch onPress={goBack} style={styles.back} accessibilityLabel="返回">
          <ChevronLeft size={24} color={colors.c6} />
        </Touch>
      ) : (
        <View />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
