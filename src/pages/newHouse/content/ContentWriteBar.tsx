/*
 * Draws the bar under a content list, with a reply counter on the left and a write button filling
 * the rest. It keeps no state: the count comes in as a prop, and both taps go straight to the
 * caller's handlers.
 */
import MessageSquare from 'lucide-react-native/icons/message-square';
import Pencil from 'lucide-react-native/icons/pencil';
import Sprout from 'lucide-react-native/icons/sprout';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

interface ContentWriteBarProps {
  /** Number of replies; missing until it is known. */
  count?: number;
  text?: string;
  handleAdd(): void;
  handleReply(): void;
}

/** Below a list of what users write: the way to all replies, and to a new item. */
export function ContentWriteBar({ count, text = '写入数据', handleAdd, handleReply }: ContentWriteBarProps) {
  // `??` lets a count of 0 show as 0; a missing one shows as a dash, so that unknown is not taken
  // for none.
  return (
    <FootBar style={styles.bar}>
      <Sprout size={20} color={colors.success} />
      <Touch accessibilityLabel="全部回复" style={styles.replies} onPress={handleReply}>
        <MessageSquare size={20} color={colors.c6} />
        <Txt color="c6">{count ?? '—'}</Txt>
      </Touch>
      <Button label={text} icon={<Pencil size={14} color={colors.cf} />} style={styles.write} onPress={handleAdd} />
    </FootBar>
  );
}

/**
 * The fixed height and least width keep the reply area easy to hit even when it holds a single
 * digit.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 50,
    paddingHorizontal: spacings.page,
  },
  replies: { flexDirection: 'row', alignItems: 'center', gap: 6, minWidth: 44, height: 50 },
  write: { flex: 1 },
});
