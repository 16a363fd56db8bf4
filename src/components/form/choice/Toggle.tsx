/*
 * Draws a switch from plain views and tells assistive technology its role and state. It holds no
 * state: a press passes the opposite of `value` to `onChange`, and the thumb moves once the caller
 * renders it with that value.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';

interface ToggleProps {
  value: boolean;
  onChange(value: boolean): void;
  disabled?: boolean;
  /** What is switched. */
  label?: string;
}

/** A switch that looks the same on every system. */
export function Toggle({ value, onChange, disabled, label }: ToggleProps) {
  return (
    <Touch
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={value}
      disabled={disabled}
      hitSlop={8}
      onPress={() => onChange(!value)}
      style={[styles.track, value && styles.on, disabled && styles.disabled]}
    >
      <View style={styles.thumb} />
    </Touch>
  );
}

/**
 * `alignItems` moves the thumb: the track's 44 less 2 of padding on each side leave 40, of which
 * the thumb fills 20.
 */
const styles = StyleSheet.create({
  track: { width: 44, height: 24, padding: 2, borderRadius: 12, backgroundColor: '#D5D5D5' },
  on: { alignItems: 'flex-end', backgroundColor: colors.bg1 },
  disabled: { opacity: 0.5 },
  thumb: { width: 20, height: 20, borderRadius: 10, backgroundColor: colors.cf },
});
