import Share2 from 'lucide-react-native/icons/share-2';
import type { Amount } from '@/api/record/amount';
import { colors } from '@/components/ui/theme';

/** A tag beside the name of what is shared with other firms. */
export const SharedMark = ({ isShare }: { isShare?: Amount }) =>
  Number(isShare) === 1 && <Share2 size={14} color={colors.primary} accessibilityLabel="共享" />;
