/*
 * An icon that copies `text` on a tap and confirms it with a toast. The label isn't drawn; it
 * names the icon for screen readers.
 */
import Copy from 'lucide-react-native/icons/copy';
import { Toast } from '@/api/toast';
import { copyText } from '@/platform/clipboard';
import { Touch } from '../Touch';
import { colors } from '../theme';

interface CopyMarkProps {
  text: string;
  label?: string;
  size?: number;
}

/** Puts the text beside it on the clipboard. */
export function CopyMark({ text, label = '复制', size = 14 }: CopyMarkProps) {
  const copy = () => {
    copyText(text);
    Toast.show('已复制');
  };
  return (
    <Touch onPress={copy} hitSlop={10} accessibilityLabel={label}>
      <Copy size={size} color={colors.primary} />
    </Touch>
  );
}
