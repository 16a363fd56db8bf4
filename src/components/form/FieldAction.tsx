import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface FieldActionProps {
  icon: LucideIcon;
  label: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  /** Missing where the whole row takes the tap. */
  onPress?(): void;
}

/** What can be done with a field, at the right end of its row. */
export function FieldAction({ icon: Icon, label, accessibilityLabel, disabled, onPress }: FieldActionProps) {
  const color = disabled ? 'cc' : 'primary';
  const Frame = onPress ? Touch : View;
  return (
    <Frame style={styles.action} {...(onPress && { accessibilityLabel, disabled, hitSlop: 10, onPress })}>
      <Icon size={16} color={colors[color]} />
      <Txt color={color}>{label}</Txt>
    </Frame>
  );
}

const styles = StyleSheet.create({
  action: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
});
