/*
 * Draws a scrollable row of chips from which several tags can be chosen, led by one that stands
 * for no choice. The chosen ids belong to the parent: a tap builds a new array and passes it to
 * setValue, and the chips change once it returns as `value`.
 */
import { StyleSheet } from 'react-native';
import { courseTags } from '@/api/record/training/train';
import { useKvOptions } from '@/components/filter/kvOptions';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

interface CourseTagChipsProps {
  /** Chosen tags, in the order of the taps. */
  value: readonly string[];
  /**
   * Gets the whole new choice, not just the tapped tag.
   */
  setValue(value: readonly string[]): void;
}

/** The tags by which courses are found; without any chosen it is all courses. */
export function CourseTagChips({ value, setValue }: CourseTagChipsProps) {
  // Until the options are there, the row holds the '全部' chip alone.
  const tags = useKvOptions(courseTags) ?? [];
  // From ['3', '1'], a tap on '3' gives ['1'] and a tap on '7' gives ['3', '1', '7']. The old
  // array is left unchanged. A tap on '全部' with nothing chosen calls nothing, which spares the
  // parent a needless update.
  const toggle = (id: string) => setValue(value.includes(id) ? value.filter((one) => one !== id) : [...value, id]);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      <Chip label="全部" selected={!value.length} onPress={() => value.length && setValue([])} />
      {tags.map(({ id, name }) => (
        <Chip key={id} label={name} selected={value.includes(id)} onPress={() => toggle(id)} />
      ))}
    </ScrollView>
  );
}

const Chip = ({ label, selected, onPress }: { label: string; selected: boolean; onPress(): void }) => (
  <Touch aria-selected={selected} style={[styles.chip, selected && styles.selected]} onPress={onPress}>
    <Txt size={12} color={selected ? 'primary' : 'c6'}>
      {label}
    </Txt>
  </Touch>
);

/**
 * Without flexGrow 0 the scroll view would take up free height in a column.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: spacings.page, paddingVertical: 8 },
  chip: { height: 30, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 15, backgroundColor: colors.cf },
  selected: { backgroundColor: colors.bg3 },
});
