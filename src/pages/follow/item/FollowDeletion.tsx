/*
 * Shows what was deleted or restored, and for a deletion also the item and how its undoing stands.
 * The undo itself is the parent's work, reached through onWithdraw; the row changes once it gets
 * new info.
 */
import Undo2 from 'lucide-react-native/icons/undo-2';
import { StyleSheet, View } from 'react-native';
import { withdrawStates } from '@/api/record/follow/followUp';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { followFacts } from './followFacts';
import type { FollowRow } from './followRow';

/** A follow-up that the system wrote when something was deleted, or when the deletion was undone. */
export function FollowDeletion({ info, onWithdraw }: { info: FollowRow; onWithdraw(): void }) {
  // Decides the wording and the extras: an undone deletion reads 撤回内容 and has neither the item nor
  // anything at the right.
  const { isDeletion } = followFacts(info);
  // Converted so that the strict comparisons also hold for a flag that comes as text. An undefined
  // flag becomes NaN, which equals no state, so neither the button nor 已撤回 appears.
  const flag = Number(info.withdrawFlag);
  return (
    <View style={styles.row}>
      <View style={styles.lines}>
        <Txt style={styles.line}>
          {isDeletion ? '删除' : '撤回'}内容：{info.followUpInfo || '—'}
        </Txt>
        <Txt style={styles.line}>进入入口：未知</Txt>
        {isDeletion && <Txt style={styles.line}>删除项：{info.removed || '—'}</Txt>}
      </View>
      {isDeletion && flag === withdrawStates.possible && (
        <Touch style={styles.button} hitSlop={8} onPress={onWithdraw}>
          <Undo2 size={14} color={colors.primary} />
          <Txt size={12} color="primary">
            撤回
          </Txt>
        </Touch>
      )}
      {isDeletion && flag === withdrawStates.done && (
        <Txt size={12} color="c9">
          已撤回
        </Txt>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 4 },
  line: { lineHeight: 20 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
