/*
 * Lays a dimmed layer with a spinner and a loading text over its parent while `show` is true, and
 * draws nothing otherwise.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { backdrop, colors } from '@/components/ui/theme';

/** Covers a video that waits for its data. */
export function LoadingOverlay({ show }: { show: boolean }) {
  return (
    show && (
      <View style={styles.cover}>
        <ActivityIndicator color={colors.cf} />
        <Txt size={12} color="cf">
          加载中...
        </Txt>
      </View>
    )
  );
}

/**
 * With `pointerEvents` at `none` the layer takes no touches, so whatever lies beneath can still be
 * tapped.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: backdrop,
    pointerEvents: 'none',
  },
});
