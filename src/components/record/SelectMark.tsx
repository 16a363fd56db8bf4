import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { colors } from '../ui/theme';

/** Before a record that can be chosen. */
export const SelectMark = ({ isActive, color = colors.primary }: { isActive?: boolean; color?: string }) =>
  isActive ? <CircleCheck size={20} color={colors.cf} fill={color} /> : <Circle size={20} color={colors.cc} />;
