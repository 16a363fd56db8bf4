/*
 * Draws the top line of a follow-up: a ring, the time, the tag of its mode and the button that
 * pins or unpins it. The button only calls `onPin`; its look follows `isTopped`, so it changes
 * once the row itself carries a new `isTop`.
 */
import ArrowDownToLine from 'lucide-react-native/icons/arrow-down-to-line';
import ArrowUpToLine from 'lucide-react-native/icons/arrow-up-to-line';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { followFacts } from '../followFacts';
import type { FollowRow } from '../followRow';

export function FollowHead({ info, onPin }: { info: FollowRow; onPin(): void }) {
  // A mode without a tag leaves `tagInfo` undefined, and the defaults then give a tag named "未知"
  // in the primary colour. They also fill in single fields that a tag lacks.
  const { name = '未知', color = colors.primary, bgColor = colors.bg4 } = info.tagInfo ?? {};
  const { isTopped } = followFacts(info);
  // Sign and label tell what a tap will do, not the present state: a pinned row has the arrow down
  // and "取消置顶".
  const Sign = isTopped ? ArrowDownToLine : ArrowUpToLine;
  return (
    <View style={styles.row}>
      <View style={styles.ring} />
      <Txt bold>{info.time || '—'}</Txt>
      <Txt size={12} style={[styles.tag, { color, backgroundColor: bgColor }]}>
        {name}
      </Txt>
      <Touch style={styles.pin} hitSlop={8} onPress={onPin}>
        <Sign size={14} color={isTopped ? colors.warning : colors.primary} />
        <Txt size={12} color={isTopped ? 'warning' : 'primary'}>
          {isTopped ? '取消置顶' : '置顶'}
        </Txt>
      </Touch>
    </View>
  );
}

/**
 * The negative margin draws the ring outside the row, with its centre 12.5 left of the row's edge
 * (-17 plus half of 9). A change of its width needs a new margin to keep that centre.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 24 },
  // On the timeline's line.
  ring: {
    width: 9,
    height: 9,
    marginLeft: -17,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: colors.primary,
    backgroundColor: colors.cf,
  },
  tag: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, overflow: 'hidden' },
  pin: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
});
