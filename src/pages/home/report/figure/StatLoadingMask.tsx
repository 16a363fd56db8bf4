import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Milliseconds until the mask shows: for quicker answers it would only flash. */
const shownAfter = 400;

/** Covers old figures while new ones load. */
export function StatLoadingMask() {
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), shownAfter);
    return () => clearTimeout(timer);
  }, []);
  if (!visible) return null;
  return (
    <View style={styles.mask}>
      <ActivityIndicator size="small" color={colors.cf} />
      <Txt size={12} color="cf">
        努力加载中..
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
