/*
 * A touch area around a pill with a colour gradient, which holds an optional icon and the label.
 * The gradient runs straight from left to right, as both its ends have the same `y`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { gradient } from '../theme';

interface PillButtonProps {
  label: string;
  onPress(): void;
  icon?: ReactNode;
  disabled?: boolean;
  /**
   * Goes to the touch area, so it can place the button but leaves the pill inside as it is.
   */
  style?: StyleProp<ViewStyle>;
}

/** The one step forward on a welcoming page. */
export function PillButton({ label, onPress, icon, disabled, style }: PillButtonProps) {
  return (
    <Touch onPress={onPress} disabled={disabled} style={style}>
      <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.pill}>
        {icon}
        <Txt size={16} color="cf">
          {label}
        </Txt>
      </LinearGradient>
    </Touch>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 44,
    borderRadius: 22,
    paddingHorizontal: 24,
  },
});
