import type { LucideIcon } from 'lucide-react-native';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { type Color, colors, isDeletion } from '../theme';

interface HeaderActionProps {
  label: string;
  icon?: LucideIcon;
  /** The icon says enough. */
  hiddenLabel?: boolean;
  /** What it has started is still running. */
  busy?: boolean;
  disabled?: boolean;
  color?: Color;
  onPress?(): void;
}

/** What can be done from a screen's header; as high as the header itself, so that it is easily hit. */
export function HeaderAction({ label, icon: Icon, hiddenLabel, busy, disabled, ...props }: HeaderActionProps) {
  const size = hiddenLabel ? 20 : 16;
  const color = colorOf(props.color ?? (isDeletion(label) ? 'red' : 'primary'), busy, disabled);
  return (
    <Touch disabled={disabled || busy} accessibilityLabel={label} style={styles.action} onPress={props.onPress}>
      {busy && <ActivityIndicator size={size} color={colors[color]} />}
      {Icon && !busy && <Icon size={size} color={colors[color]} />}
      {!hiddenLabel && <Txt color={color}>{label}</Txt>}
    </Touch>
  );
}

function colorOf(color: Color, busy?: boolean, disabled?: boolean): Color {
  if (busy) return 'c9';
  return disabled ? 'cc' : color;
}

const styles = StyleSheet.create({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    minWidth: 44,
    height: 44,
  },
});
