/*
 * Draws an icon of 14 points that can be pressed within 34 by 34 (14 + 2 × 10) and changes colour
 * while disabled; `label` is for screen readers and isn't shown.
 */
import type { LucideIcon } from 'lucide-react-native';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';

interface IconButtonProps {
  icon: LucideIcon;
  label: string;
  disabled?: boolean;
  onPress(): void;
}

/** A small button behind the text that it is about. */
export const IconButton = ({ icon: Icon, label, disabled, onPress }: IconButtonProps) => (
  <Touch accessibilityLabel={label} disabled={disabled} hitSlop={10} onPress={onPress}>
    <Icon size={14} color={disabled ? colors.cc : colors.primary} />
  </Touch>
);
