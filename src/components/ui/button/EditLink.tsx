/*
 * A small icon and label that act as one touch area, which reaches 12 beyond them on every side.
 * Without other wishes it shows a pen and 编辑.
 */
import type { LucideIcon } from 'lucide-react-native';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors } from '../theme';

interface EditLinkProps {
  label?: string;
  icon?: LucideIcon;
  /**
   * Blocks the tap and fades the whole link, as icon and label keep their primary colour.
   */
  disabled?: boolean;
  onPress(): void;
}

/** Where a section can be changed: at the far end of its title's row. */
export const EditLink = ({ label = '编辑', icon: Icon = SquarePen, disabled, onPress }: EditLinkProps) => (
  <Touch disabled={disabled} hitSlop={12} style={[styles.link, disabled && styles.disabled]} onPress={onPress}>
    <Icon size={12} color={colors.primary} />
    <Txt size={12} color="primary">
      {label}
    </Txt>
  </Touch>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  disabled: { opacity: 0.4 },
});
