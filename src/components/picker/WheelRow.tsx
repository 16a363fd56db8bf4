/*
 * Sets wheels side by side with the page's margins; each wheel's own `flex: 1` shares the width
 * evenly.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacings } from '@/components/ui/theme';

export function WheelRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: spacings.page, paddingBottom: 12 },
});
