import X from 'lucide-react-native/icons/x';
import { StyleSheet } from 'react-native';
import { Touch } from '../Touch';
import { colors } from '../theme';

/** The cross in the corner of a card that lies over the screen. */
export const CloseMark = ({ onPress }: { onPress(): void }) => (
  <Touch onPress={onPress} style={styles.corner} accessibilityLabel="关闭">
    <X size={16} color={colors.c9} />
  </Touch>
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, right: 0, padding: 16, zIndex: 1 } });
