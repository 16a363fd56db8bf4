/*
 * Draws one round icon button whose state comes from two separate flags: `busy` swaps the icon for
 * a spinner of the same colour, `disabled` fades the button, and either of them disables the touch
 * area.
 */
import type { LucideIcon } from 'lucide-react-native';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { type Color, colors } from '@/components/ui/theme';

interface CallActionProps {
  icon: LucideIcon;
  /** Read aloud only: there is no room for it. */
  label: string;
  color?: Color;
  disabled?: boolean;
  /**
   * Blocks the button without fading it, so a request under way looks different from an action
   * that isn't available.
   */
  busy?: boolean;
  onPress(): void;
}

/** A small round button of a floating call panel. */
export const CallAction = ({ icon: Icon, label, color = 'primary', disabled, busy, onPress }: CallActionProps) => (
  <Touch
    accessibilityLabel={label}
    disabled={disabled || busy}
    style={[styles.button, disabled && styles.disabled]}
    onPress={onPress}
  >
    {busy ? <ActivityIndicator size="small" color={colors[color]} /> : <Icon size={18} color={colors[color]} />}
  </Touch>
);

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.cf6,
  },
  disabled: { opacity: 0.4 },
});
