/*
 * Draws a small button with three dots that opens a menu beside it with four actions on a comment.
 * The menu changes nothing itself: a press closes it and hands the action's key to `handleAction`,
 * so the parent does the work and passes the new state back in through `isTop` and `shield`.
 */
import ArrowUpToLine from 'lucide-react-native/icons/arrow-up-to-line';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Pencil from 'lucide-react-native/icons/pencil';
import Shield from 'lucide-react-native/icons/shield';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { switchedOn } from '@/api/record/house/comment';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { Tooltip } from '@/components/ui/tip/Tooltip';

type CommentAction = 'edit' | 'top' | 'shield' | 'delete';

interface CommentActionSheetProps {
  /**
   * Decides only the label. When missing, `Number` gives NaN, which equals nothing, so the menu
   * offers to pin.
   */
  isTop?: number;
  shield?: number;
  /**
   * 'top' and 'shield' are sent for switching on and off alike, so the handler has to look at the
   * comment's present state.
   */
  handleAction(action: CommentAction): void;
}

/** What its writer can do with a comment. */
export function CommentActionSheet({ isTop, shield, handleAction }: CommentActionSheetProps) {
  // `as const` keeps the keys as literals, without which they would be plain strings and not fit
  // `CommentAction`.
  const entries = [
    { key: 'edit', label: '修改', Icon: Pencil },
    { key: 'top', label: Number(isTop) === switchedOn ? '取消置顶' : '置顶', Icon: ArrowUpToLine },
    { key: 'shield', label: Number(shield) === switchedOn ? '取消屏蔽' : '屏蔽', Icon: Shield },
    { key: 'delete', label: '删除', Icon: Trash },
  ] as const;
  return (
    <Tooltip
      placement="left"
      backgroundColor={colors.cf}
      component={(close) => (
        <View style={styles.menu}>
          {entries.map(({ key, label, Icon }) => {
            // A name from the theme: the text takes the name itself, the icon needs the value
            // looked up in `colors`.
            const color = key === 'delete' ? 'red' : 'primary';
            return (
              <Touch
                key={key}
                accessibilityRole="menuitem"
                style={styles.entry}
                onPress={() => {
                  // Closed before the action runs, so the menu isn't left standing over whatever
                  // the handler opens.
                  close();
                  handleAction(key);
                }}
              >
                <Icon size={14} color={colors[color]} />
                <Txt size={12} color={color}>
                  {label}
                </Txt>
              </Touch>
            );
          })}
        </View>
      )}
    >
      <View style={styles.button} accessibilityLabel="更多">
        <Ellipsis size={16} color={colors.c9} />
      </View>
    </Tooltip>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 28,
    height: 20,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.cf6,
  },
  menu: { paddingVertical: 4 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 36, paddingHorizontal: 16 },
});
