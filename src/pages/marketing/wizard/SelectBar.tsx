import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface SelectAllMarkProps {
  total: number;
  selected: number;
  color?: string;
}

/** Whether none, some or all of a list are ticked. */
export function SelectAllMark({ total, selected, color = colors.cc }: SelectAllMarkProps) {
  if (!selected) return <Circle size={18} color={color} />;
  const Mark = selected === total ? CircleCheck : CircleMinus;
  return <Mark size={18} color={colors.cf} fill={colors.primary} />;
}

/** What ticking all does: when they are, it leaves none. */
export const allOrNone = <Id,>(ids: readonly Id[], selected: readonly Id[]) =>
  selected.length === ids.length ? [] : [...ids];

interface SelectBarProps<Id> {
  ids: readonly Id[];
  selected: readonly Id[];
  setSelected(ids: Id[]): void;
  /** What can be done with those that are ticked. */
  action: { label: string; danger?: boolean; onPress(): void };
}

/** Over the foot of a column whose rows can be ticked. */
export const SelectBar = <Id,>({ ids, selected, setSelected, action }: SelectBarProps<Id>) => (
  <View style={styles.bar}>
    <Touch style={styles.all} onPress={() => setSelected(allOrNone(ids, selected))}>
      <SelectAllMark total={ids.length} selected={selected.length} color={colors.cf} />
      <Txt size={12} color="cf" numberOfLines={1}>
        全选({ids.length}){selected.length > 0 && ` 已选${selected.length}个`}
      </Txt>
    </Touch>
    {selected.length > 0 && (
      <Button
        square
        size="small"
        label={action.label}
        style={action.danger && styles.danger}
        onPress={action.onPress}
      />
    )}
  </View>
);

/** How much of the column it covers. */
export const selectBarRoom = 40;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: selectBarRoom,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  all: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, height: '100%' },
  danger: { backgroundColor: '#FF3F3F' },
});
