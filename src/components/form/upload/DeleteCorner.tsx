/*
 * Lays a small cross over the top right corner of its parent; an icon of 14 with 6 of padding on
 * each side makes 26, and hitSlop asks for more.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';

/** Removes the picture on which it lies. */
export const DeleteCorner = ({ onPress }: { onPress(): void }) => (
  <Touch style={styles.corner} hitSlop={6} accessibilityLabel="删除图片" onPress={onPress}>
    <X size={14} color={colors.cf} />
  </Touch>
);

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: 6,
    borderBottomLeftRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
