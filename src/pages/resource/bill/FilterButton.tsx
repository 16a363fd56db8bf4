/*
 * A button that shows the chosen value, or a placeholder in a quieter colour as long as there is
 * none.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface FilterButtonProps {
  placeholder: string;
  /** What is chosen. */
  value?: string;
  /** Missing where nothing else can be chosen. */
  onPress?(): void;
}

/**
 * Without onPress it can't be pressed and loses its arrow, but still shows the value.
 */
export const FilterButton = ({ placeholder, value, onPress }: FilterButtonProps) => (
  <Touch disabled={!onPress} style={styles.button} onPress={onPress}>
    <Txt color={value ? 'primary' : 'c6'} numberOfLines={1} style={styles.label}>
      {value || placeholder}
    </Txt>
    {onPress && <ChevronDown size={14} color={value ? colors.primary : colors.c9} />}
  </Touch>
);

/**
 * The label shrinks to one cut line, so a long value leaves room for the arrow.
 */
const styles = StyleSheet.create({
  button: { flex: 1, minWidth: 0, height: 40, flexDirection: 'row', alignItems: 'center', gap: 2 },
  label: { flexShrink: 1 },
});
