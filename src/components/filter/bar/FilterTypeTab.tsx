/*
 * Draws the name of the chosen kind with an arrow, and keeps no state: `active` alone decides the
 * arrow's direction, the colours and what a screen reader is told.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface FilterTypeTabProps {
  /**
   * Missing when the chosen kind is none of the options; a dash then keeps the tab from being
   * blank.
   */
  name?: string;
  /** Its panel is open. */
  active: boolean;
  /**
   * Called on every press, open or not, so whether a second press closes the panel is up to the
   * caller.
   */
  handlePress(): void;
}

/** The kind of list that is shown. */
export function FilterTypeTab({ name, active, handlePress }: FilterTypeTabProps) {
  const Arrow = active ? ChevronUp : ChevronDown;
  return (
    <Touch onPress={handlePress} accessibilityState={{ expanded: active }} style={styles.tab}>
      <Txt size={12} color={active ? 'primary' : 'c3'} numberOfLines={1} style={styles.name}>
        {name ?? '—'}
      </Txt>
      <Arrow size={12} color={active ? colors.primary : colors.c9} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  tab: {
    width: 70,
    height: 34,
    marginVertical: 3,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.bg,
  },
  name: { flexShrink: 1 },
});
