import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { colors } from '../theme';

interface SelectMarkProps {
  isActive?: boolean;
  color?: string;
  size?: number;
}

/** The round mark before an option, filled once it is chosen. */
export const SelectMark = ({ isActive, color = colors.primary, size = 20 }: SelectMarkProps) =>
  isActive ? <CircleCheck size={size} color={colors.cf} fill={color} /> : <Circle size={size} color={colors.cc} />;
