/*
 * Draws a label with an arrow as a button for the scope and time selectors, which open their
 * pickers from `onPress`.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface ScopeButtonProps {
  label: string;
  /** A choice is made that narrows the figures. */
  active?: boolean;
  disabled?: boolean;
  onPress(): void;
}

/** Names whose figures are shown; a tap changes that. */
export function ScopeButton({ label, active, disabled, onPress }: ScopeButtonProps) {
  // Applies only while the button is enabled; `disabled` wins over `active` and greys both the
  // text and the arrow.
  const color = active ? 'primary' : 'c3';
  return (
    <Touch style={styles.button} disabled={disabled} onPress={onPress}>
      <Txt color={disabled ? 'cc' : color} numberOfLines={1} style={styles.label}>
        {label}
      </Txt>
      <ChevronDown size={14} color={disabled ? colors.cc : colors.c9} />
    </Touch>
  );
}

/**
 * `flex: 1` with `minWidth: 0` lets buttons side by side share the width evenly, and a long label
 * is cut to one line instead of widening its button.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
  },
  label: { flexShrink: 1 },
});
