import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { type MenuOption, OptionMenu } from '@/components/ui/dialog/OptionMenu';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, isDeletion, spacings } from '@/components/ui/theme';

interface BatchActionBarProps {
  /** How many rows are loaded, and how many of them ticked. */
  loaded: number;
  selected: number;
  selectAll(): void;
  clear(): void;
  /** A single action is a button; several open as a menu. */
  actions: readonly MenuOption[];
}

/** The bar at the foot of a list that changes all ticked rows at once (see `useBatch`). */
export function BatchActionBar({ loaded, selected, selectAll, clear, actions }: BatchActionBarProps) {
  if (!selected) return null;
  const isAll = selected === loaded;
  const Mark = isAll ? CircleCheck : CircleMinus;
  const [only, ...others] = actions;
  return (
    <View style={styles.bar}>
      <Touch style={styles.all} onPress={isAll ? clear : selectAll}>
        <Mark size={20} color={colors.cf} fill={colors.primary} />
        <View>
          <Txt color="cf">全选({loaded})</Txt>
          <Txt size={12} color="cf">
            已选{selected}个
          </Txt>
        </View>
      </Touch>
      {only && !others.length ? (
        <Button
          square
          kind={isDeletion(only.label) ? 'filled' : 'light'}
          label={only.label}
          style={styles.action}
          onPress={only.onPress}
        />
      ) : (
        <OptionMenu options={actions} width={130}>
          <View style={[styles.action, styles.menu]}>
            <Txt color="primary">批量操作</Txt>
          </View>
        </OptionMenu>
      )}
    </View>
  );
}

/** The height that the list leaves free for the bar. */
export const batchBarRoom = 50;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: batchBarRoom,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacings.page,
    backgroundColor: colors.c6,
  },
  all: { flexDirection: 'row', alignItems: 'center', gap: 8, height: '100%' },
  action: { width: 130, height: 35 },
  menu: { alignItems: 'center', justifyContent: 'center', borderRadius: 10, backgroundColor: colors.bg3 },
});
