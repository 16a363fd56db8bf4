/*
 * A grey label with an arrow to its right and, if the caller gives one, an icon to its left; all
 * of it is one touch area.
 */
import type { LucideIcon } from 'lucide-react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors } from '../theme';

interface MoreLinkProps {
  label?: string;
  /** Before the label. */
  icon?: LucideIcon;
  onPress(): void;
}

/** Leads from a few items to the list of all. */
export const MoreLink = ({ label = '更多', icon: Icon, onPress }: MoreLinkProps) => (
  <Touch hitSlop={12} style={styles.link} onPress={onPress}>
    {Icon && <Icon size={14} color={colors.c9} style={styles.icon} />}
    <Txt size={12} color="c9">
      {label}
    </Txt>
    <ChevronRight size={14} color={colors.c9} />
  </Touch>
);

/**
 * The margin belongs to the icon alone: a `gap` in the row would also push the arrow away from the
 * label.
 */
const styles = StyleSheet.create({ link: { flexDirection: 'row', alignItems: 'center' }, icon: { marginRight: 4 } });
