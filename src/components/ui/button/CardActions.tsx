import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { type Color, colors, isDeletion } from '../theme';

/** The foot of a card: a `CardAction` for each thing that can be done with what it shows. */
export const CardActions = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.row, style]}>{children}</View>
);

interface CardActionProps {
  icon?: LucideIcon;
  label: string;
  color?: Color;
  /** Without it the action is drawn grey and can't be tapped. */
  onPress?(): void;
}

export function CardAction({ icon: Icon, label, color = isDeletion(label) ? 'red' : 'c6', onPress }: CardActionProps) {
  const shown = onPress ? color : 'cc';
  return (
    <Touch disabled={!onPress} style={styles.action} onPress={onPress}>
      {Icon && <Icon size={14} color={colors[shown]} />}
      <Txt size={Icon ? 12 : 14} color={shown}>
        {label}
      </Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.cf6 },
  action: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 42 },
});
