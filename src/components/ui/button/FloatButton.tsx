import type { LucideIcon } from 'lucide-react-native';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors } from '../theme';

interface FloatButtonProps {
  icon: LucideIcon;
  label: string;
  style?: StyleProp<ViewStyle>;
  onPress?(): void;
}

/** One of the buttons that float over a list, by itself or in a column with others. */
export const FloatButton = ({ icon: Icon, label, style, onPress }: FloatButtonProps) => (
  <Touch style={[styles.button, style]} onPress={onPress}>
    <Icon size={18} color={colors.primary} />
    <Txt size={10} color="primary">
      {label}
    </Txt>
  </Touch>
);

const styles = StyleSheet.create({
  button: { minHeight: 48, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center', gap: 3 },
});
