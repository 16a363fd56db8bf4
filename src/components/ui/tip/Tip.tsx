import Info from 'lucide-react-native/icons/info';
import { colors } from '../theme';
import { TipPopover } from './TipPopover';

/** Opens an explanation of what it stands beside. */
export const Tip = ({ message, size = 14 }: { message: string; size?: number }) => (
  <TipPopover message={message}>
    <Info size={size} color={colors.caf} />
  </TipPopover>
);
