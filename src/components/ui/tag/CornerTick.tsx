import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { colors } from '../theme';

/** Marks a chosen tile in its corner. The tile has to hide its overflow. */
export const CornerTick = () => (
  <View style={styles.corner}>
    <Check size={10} color={colors.cf} />
  </View>
);

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: 2,
    borderBottomLeftRadius: 8,
    backgroundColor: colors.primary,
  },
});
