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

/** A mark that shows whether none, some or all rows are ticked. */
export function SelectAllMark({ total, selected, color = colors.cc }: SelectAllMarkProps) {
  if (!selected) return <Circle size={18} color={color} />;
  const Mark = selected === total ? CircleCheck : CircleMinus;
  return <Mark size={18} color={colors.cf} fill={colors.primary} />;
}

/** The ids that are ticked after a tap on "all": none, if all were ticked before. */
export const allOrNone = <Id,>(ids: readonly Id[], selected: readonly Id[]) =>
  selected.length === ids.length ? [] : [...ids];

interface SelectBarProps<Id> {
  ids: readonly Id[];
  selected: readonly Id[];
  setSelected(ids: Id[]): void;
  /** The button that changes the ticked rows. */
  action: { label: string; onPress(): void };
}

/** The bar at the foot of a column with rows that can be ticked. */
export const SelectBar = <Id,>({ ids, selected, setSelected, action }: SelectBarProps<Id>) => (
  <View style={styles.bar}>
    <Touch style={styles.all} onPress={() => setSelected(allOrNone(ids, selected))}>
      <SelectAllMark total={ids.length} selected={selected.length} color={colors.cf} />
      <Txt size={12} color="cf" numberOfLines={1}>
        全选({ids.length}){selected.length > 0 && ` 已选${selected.length}个`}
      </Txt>
    </Touch>
    {selected.length > 0 && <Button square size="small" label={action.label} onPress={action.onPress} />}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: 10,
    backgroundColor: colors.c6,
  },
  all: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, height: '100%' },
});
