/*
 * Draws a tappable name for a picker's list, with a check mark when it is chosen. The row's height
 * is exported, so that a list can work out where a row lies: row 10 starts at 460.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

interface PickerRowProps {
  name: string;
  chosen: boolean;
  disabled?: boolean;
  onPress(): void;
}

/** Fixed, so that long lists can jump without measuring. */
export const pickerRowHeight = 46;

/** One of the names in a picker's list. */
export function PickerRow({ name, chosen, disabled, onPress }: PickerRowProps) {
  // Being disabled outranks this colour: a chosen row that is disabled has a pale name but keeps
  // its check mark.
  const color = chosen ? 'primary' : 'c3';
  return (
    <Touch style={styles.row} disabled={disabled} accessibilityState={{ selected: chosen, disabled }} onPress={onPress}>
      <Txt color={disabled ? 'cc' : color} numberOfLines={2} style={styles.name}>
        {name}
      </Txt>
      {chosen && <Check size={18} color={colors.primary} />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    height: pickerRowHeight,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: spacings.page,
    paddingRight: 40,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  name: { flex: 1 },
});
