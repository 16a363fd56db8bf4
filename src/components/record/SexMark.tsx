import Mars from 'lucide-react-native/icons/mars';
import Venus from 'lucide-react-native/icons/venus';

/** Whoever isn't known to be a woman counts as a man. */
export const SexMark = ({ sex, size = 14 }: { sex?: string; size?: number }) =>
  sex === '女' ? <Venus size={size} color="#FF6FA5" /> : <Mars size={size} color="#4AA8FF" />;
