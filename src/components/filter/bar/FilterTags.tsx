/*
 * Turns the values of the bar and of the further filters into one row of chips. `tagsOf` drops
 * what restricts nothing and breaks each remaining value into texts; those that may be ids go to
 * `useNames`, and `nameOf` picks what is shown. The cross on a chip reports both key and kind, so
 * that the caller knows which of the two sets to clear it from.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { useNames } from '@/components/picker/useNames';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import type { DeptChoice } from '../FilterDefinition';
import { chosenOf, type Values } from './filterValues';

/** Where a filter was chosen: in the bar itself, or in the panel of further filters. */
export type TagKind = 'bar' | 'panel';

interface FilterTagsProps {
  /** Names by value, or by key and value. */
  translate?: Readonly<Record<string, string>>;
  value: Values;
  /**
   * Its chips follow those of `value`. A key found in both gives two chips, told apart by the kind
   * in their React key.
   */
  otherValue: Values;
  /**
   * The only call without a kind: it stands for all filters at once.
   */
  clearValue(key: 'clear'): void;
  clearValue(key: string, kind: TagKind): void;
}

/** Whether a text may be the id of a dictionary entry, a department or an employee. */
const isId = (part: string) => /^(KV|DP|EP)/.test(part);

/** A chip for each filter that is on. */
export function FilterTags({ translate, value, otherValue, clearValue }: FilterTagsProps) {
  const tags = [...tagsOf(value, 'bar'), ...tagsOf(otherValue, 'panel')];
  // Parts of `codes` are looked up whatever they look like, others only with one of the prefixes,
  // so that plain numbers and names aren't asked for.
  const names = useNames(tags.flatMap(({ key, parts }) => parts.filter((part) => key === 'codes' || isId(part))));
  // The first text that isn't empty wins. For key `sort` and part `1` that is `translate['1']`,
  // then the looked-up name, then `translate['sort1']`, and at last `1` itself.
  const nameOf = (key: string, part: string) =>
    translate?.[part] || names[part]?.name || translate?.[`${key}${part}`] || part;

  // Has to come after `useNames`, since hooks must run on every draw, with or without chips.
  if (!tags.length) return null;
  return (
    <View style={styles.row}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tags}>
        {tags.map(({ key, kind, parts }) => (
          <View key={`${kind}${key}`} style={styles.tag}>
            <Txt size={12} color="c6" numberOfLines={1} style={styles.text}>
              {parts.map((part) => nameOf(key, part)).join('、')}
            </Txt>
            <Touch hitSlop={8} accessibilityLabel="移除" onPress={() => clearValue(key, kind)}>
              <X size={12} color={colors.c9} />
            </Touch>
          </View>
        ))}
      </ScrollView>
      <Touch style={styles.clear} onPress={() => clearValue('clear')}>
        <Trash2 size={12} color={colors.primary} />
        <Txt size={12} color="primary">
          清空
        </Txt>
      </Touch>
    </View>
  );
}

interface Tag {
  key: string;
  kind: TagKind;
  parts: string[];
}

const tagsOf = (values: Values, kind: TagKind): Tag[] =>
  Object.entries(chosenOf(values)).map(([key, value]) => ({
    key,
    kind,
    parts: partsOf(key, value).map(textOf),
  }));

/**
 * Employees win over their department, and a department over the value as a whole. A list of ids
 * has neither property, so `[[1, 2]].flat()` gives `[1, 2]`, while a single value 5 becomes `[5]`.
 */
function partsOf(key: string, value: unknown): unknown[] {
  // Codes are one text: `'A|B|'` gives `['A', 'B']`, as empty pieces are dropped.
  if (key === 'codes') return String(value).split('|').filter(Boolean);
  const { employees, departmentId } = Object(value) as DeptChoice;
  return employees?.length ? employees : [departmentId ?? value].flat();
}

/** Employees go by their id, options of a tree by their name. */
function textOf(part: unknown): string {
  // `Object` wraps plain values so that they can be destructured: 3 has neither property and ends
  // up as `'3'`.
  const { employeeId, name } = Object(part) as { employeeId?: string; name?: string };
  return employeeId ?? name ?? String(part);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacings.page, paddingTop: 10 },
  tags: { gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 26,
    maxWidth: 220,
    paddingHorizontal: 10,
    borderRadius: 13,
    backgroundColor: colors.cf,
  },
  text: { flexShrink: 1 },
  clear: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 26, paddingHorizontal: spacings.page },
});
