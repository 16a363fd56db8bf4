/*
 * Puts the close mark above the given children in a centred column of fixed width. The gap spaces
 * the children, and closing is left to `onClose`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { colors, radii } from '@/components/ui/theme';

/** The frame of everything that a transfer tells. */
export const TransferCard = ({ onClose, children }: { onClose(): void; children: ReactNode }) => (
  <View style={styles.card}>
    <CloseMark onPress={onClose} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: 300,
    alignItems: 'center',
    gap: 14,
    padding: 24,
    borderRadius: radii.sheet,
    backgroundColor: colors.cf,
  },
});
