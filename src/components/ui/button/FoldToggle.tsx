import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors } from '../theme';

interface FoldToggleProps {
  open: boolean;
  setOpen(open: boolean): void;
  /** What it says while folded. */
  more?: string;
}

/** Below the first lines of something long: shows the rest, and hides it again. */
export function FoldToggle({ open, setOpen, more = '展开' }: FoldToggleProps) {
  const Arrow = open ? ChevronUp : ChevronDown;
  return (
    <Touch aria-expanded={open} style={styles.toggle} onPress={() => setOpen(!open)}>
      <Txt size={12} color="primary">
        {open ? '收起' : more}
      </Txt>
      <Arrow size={14} color={colors.primary} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 34 },
});
