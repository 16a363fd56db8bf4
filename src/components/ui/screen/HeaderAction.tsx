import type { LucideIcon } from 'lucide-react-native';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { type Color, colors } from '../theme';

interface HeaderActionProps {
  label: string;
  icon?: LucideIcon;
  /** Its work is on the way. */
  busy?: boolean;
  disabled?: boolean;
  color?: Color;
  onPress?(): void;
}

/** What can be done from a screen's header; as high as the header itself, so that it is easily hit. */
export function HeaderAction({ label, icon: Icon, busy, disabled, color = 'primary', onPress }: HeaderActionProps) {
  const shown = busy ? 'c9' : disabled ? 'cc' : color;
  return (
    <Touch disabled={disabled || busy} style={styles.action} onPress={onPress}>
      {busy ? <ActivityIndicator size={16} color={colors.c9} /> : Icon && <Icon size={16} color={colors[shown]} />}
      <Txt color={shown}>{label}</Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({
  action: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 44 },
});
