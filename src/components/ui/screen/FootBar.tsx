import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../theme';
import { useFoot } from './useFoot';

interface FootBarProps extends ViewProps {
  /** Without a shadow. */
  flat?: boolean;
}

/** The bar at the end of a screen. Its background, but not its content, reaches under the system's own bar. */
export function FootBar({ flat, style, ...props }: FootBarProps) {
  const room = useFoot();
  const { padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = StyleSheet.flatten(style) ?? {};
  return (
    <View
      {...props}
      style={[styles.ground, !flat && styles.shadow, style, { paddingBottom: Math.max(Number(paddingBottom), room) }]}
    />
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.cf },
  shadow: { boxShadow: '0 0 8px rgba(0, 0, 0, 0.1)' },
});
