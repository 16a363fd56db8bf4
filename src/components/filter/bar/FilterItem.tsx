/*
 * Draws one filter of the bar as a caption with an arrow; pressing it is left to the parent, which
 * opens the panel and tells by `active` that it is open. Values are kept as ids or as a path of
 * options, so the caption has to be worked out from the item's kind and its options.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { DeptItem, FilterItem as Item, MoreItem, OptionId, TreeOption } from '../FilterDefinition';
import { loadKvOptions } from '../kvOptions';
import { ownKeysOf, type Values } from './filterValues';
import { useFilterOptions } from './useFilterOptions';

export type PanelItem = Exclude<Item, DeptItem>;

interface FilterItemProps {
  item: PanelItem;
  /** What is chosen in the bar, and in the panel of further filters. */
  values: Values;
  /**
   * Matters only to items with `children`, whose caption it turns blue.
   */
  otherValues: Values;
  /** Its panel is open. */
  active: boolean;
  /** Drawn as a tag of the second row. */
  tag?: boolean;
  handlePress(): void;
}

/** One filter of the bar, with what is chosen or its label. */
export function FilterItem({ item, values, otherValues, active, tag, handlePress }: FilterItemProps) {
  // A hook can't be skipped, so items without a flat list of options pass an empty object.
  const options = useFilterOptions('tree' in item || 'children' in item ? {} : item);
  const kvKey = 'kvKey' in item ? item.kvKey : undefined;
  useEffect(() => {
    if (kvKey) loadKvOptions(kvKey);
  }, [kvKey]);
  const chosen = (values[item.key] ?? []) as unknown[];
  const caption = chosen.length ? captionOf(item, chosen, options) : item.label;
  // An item with `children` can have a blue caption without being on: if only `otherValues` has
  // keys, the arrow stays grey and `selected` is false.
  const isOn = 'children' in item ? isAnyOn(item, values) : chosen.length > 0;
  const isBlue = active || isOn || ('children' in item && Object.keys(otherValues).length > 0);
  const Arrow = active ? ChevronUp : ChevronDown;

  return (
    <Touch
      onPress={handlePress}
      accessibilityState={{ expanded: active, selected: isOn }}
      style={[
        styles.item,
        chosen.length > 1 && styles.several,
        tag && styles.tag,
        tag && (active || isOn) && styles.on,
      ]}
    >
      <Txt size={tag ? 12 : 14} color={isBlue ? 'primary' : 'c6'} numberOfLines={1} style={styles.caption}>
        {caption}
      </Txt>
      <Arrow size={14} color={active || isOn ? colors.primary : '#B9B9B9'} />
    </Touch>
  );
}

/**
 * A tree shows the last step of its path, but a dash until its options are there. Otherwise ids
 * are compared strictly, so "1" doesn't find 1, and ids without an option are dropped: 1, 2 and 9
 * with options A for 1 and B for 2 read "A、B". If no name is left, a dash shows that something is
 * chosen.
 */
function captionOf(item: PanelItem, chosen: unknown[], options?: readonly { id: OptionId; name: string }[]): string {
  if ('tree' in item) return (item.options?.length && (chosen as TreeOption[]).at(-1)?.name) || '—';
  const names = chosen.flatMap((id) => options?.find((option) => option.id === id)?.name ?? []);
  return names.join('、') || '—';
}

/**
 * Looks under the keys of the item's groups, since their choices aren't kept under its own key. An
 * empty list counts as not chosen.
 */
const isAnyOn = (item: MoreItem, values: Values) =>
  ownKeysOf(item).some((key) => ((values[key] ?? []) as unknown[]).length > 0);

const styles = StyleSheet.create({
  item: { flexGrow: 1, height: 40, flexDirection: 'row', alignItems: 'center', gap: 2 },
  /** Where several names are chosen, only the first may fit. */
  several: { flexBasis: 66, flexGrow: 5 },
  tag: { height: 30, justifyContent: 'center', borderRadius: 6, paddingHorizontal: 8, backgroundColor: colors.bg },
  on: { backgroundColor: colors.bg3 },
  caption: { flexShrink: 1 },
});
