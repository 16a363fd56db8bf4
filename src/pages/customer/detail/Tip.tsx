import Info from 'lucide-react-native/icons/info';
import { TipPopover } from '../../../components/ui/dialog/TipPopover';
import { colors } from '../../../components/ui/theme';

/** Opens an explanation of what it stands behind. */
export const Tip = ({ message, size = 14 }: { message: string; size?: number }) => (
  <TipPopover message={message}>
    <Info size={size} color={colors.caf} />
  </TipPopover>
);
