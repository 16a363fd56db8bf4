import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet } from 'react-native';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface FilterLabelProps {
  /** What is chosen. */
  text?: string;
  /** Stands there while nothing is. */
  placeholder?: string;
  disabled?: boolean;
  onPress(): void;
}

/** The label of one of several filters side by side, with what is chosen. */
export const FilterLabel = ({ text, placeholder, disabled, onPress }: FilterLabelProps) => (
  <Touch style={[styles.label, disabled && styles.disabled]} disabled={disabled} onPress={onPress}>
    {text ? (
      <Txt numberOfLines={1} color={disabled ? 'c9' : 'primary'} style={styles.text}>
        {text}
      </Txt>
    ) : (
      <FitTxt color="c9" style={styles.text}>
        {placeholder}
      </FitTxt>
    )}
    <ChevronDown size={14} color={colors.c9} />
  </Touch>
);

const styles = StyleSheet.create({
  label: { flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
  disabled: { opacity: 0.5 },
});
