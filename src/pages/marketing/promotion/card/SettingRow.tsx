/*
 * Draws a label, a value and an arrow as one row to tap; it keeps no state, so a changed value
 * shows once the parent passes it in.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface SettingRowProps {
  label: string;
  value: string;
  onPress(): void;
}

/** A row with a setting's value; a tap opens its editor. */
export const SettingRow = ({ label, value, onPress }: SettingRowProps) => (
  <Touch style={styles.row} onPress={onPress}>
    <Txt>{label}</Txt>
    <Txt color="c6" numberOfLines={1} style={styles.value}>
      {value}
    </Txt>
    <ChevronRight size={16} color={colors.cc} />
  </Touch>
);

/**
 * The value takes the room that the label and arrow leave, and is cut if longer. A least height
 * instead of a fixed one lets the row grow with larger text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  value: { flex: 1, textAlign: 'right' },
});
