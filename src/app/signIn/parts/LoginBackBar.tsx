import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import { useAppInfo } from '@/store/useAppInfo';

interface LoginBackBarProps {
  /** Missing on a screen that nothing lies behind. */
  goBack?(): void;
  /** Stands at the right end of the bar. */
  children?: ReactNode;
}

/** The way back from a signed-out screen, below the status bar. */
export function LoginBackBar({ goBack, children }: LoginBackBarProps) {
  const barHeight = useAppInfo((info) => info.barHeight);
  return (
    <View style={[styles.bar, { marginTop: barHeight }]}>
      {goBack ? <BackButton onPress={goBack} style={styles.back} size={24} /> : <View />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
