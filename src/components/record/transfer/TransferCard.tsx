import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '../../ui/Touch';
import { colors, radii } from '../../ui/theme';

/** The frame of everything that a transfer tells. */
export const TransferCard = ({ onClose, children }: { onClose(): void; children: ReactNode }) => (
  <View style={styles.card}>
    <Touch onPress={onClose} style={styles.close} accessibilityLabel="关闭">
      <X size={16} color={colors.c9} />
    </Touch>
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
  close: { position: 'absolute', top: 0, right: 0, padding: 16, zIndex: 1 },
});
