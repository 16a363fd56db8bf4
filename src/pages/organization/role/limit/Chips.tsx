/*
 * Draws chosen things as a wrapping row of chips, with an optional plus in front. The list belongs
 * to the caller: taps are reported through callbacks, and the row changes when new props arrive.
 * The limit editors for ranges, regions and houses use it.
 */
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NamedId } from '@/api/record/organization/dataScope';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface ChipsProps {
  /**
   * Null and undefined are both drawn as an empty list.
   */
  chosen?: readonly NamedId[] | null;
  /** Drawn before the name. */
  badge?(id: string): ReactNode;
  /** What a tap on the plus adds. */
  addLabel?: string;
  /**
   * Without it no plus is drawn, as for houses, which have their own buttons for adding.
   */
  onAdd?(): void;
  /**
   * Gets the whole remaining list, not the thing that was taken out.
   */
  onChange(chosen: NamedId[]): void;
}

/** The chosen things of a limit; a tap takes one out. */
export function Chips({ chosen, badge, addLabel, onAdd, onChange }: ChipsProps) {
  const all = chosen ?? [];
  // Removal goes by id, so with ids a, b, a a tap on either a leaves just b. A missing name is
  // shown and read out as '未知'.
  return (
    <View style={styles.row}>
      {onAdd && (
        <Touch accessibilityLabel={addLabel} style={[styles.chip, styles.add]} onPress={onAdd}>
          <Plus size={16} color={colors.primary} />
        </Touch>
      )}
      {all.map(({ id, name }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same id may be stored twice
        <View key={i} style={styles.chip}>
          {badge?.(id)}
          <Txt size={12} style={styles.name}>
            {name || '未知'}
          </Txt>
          <Touch
            hitSlop={8}
            accessibilityLabel={`删除${name || '未知'}`}
            onPress={() => onChange(all.filter((one) => one.id !== id))}
          >
            <X size={14} color={colors.c9} />
          </Touch>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 6 },
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 30,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colors.bg,
  },
  add: { width: 44, justifyContent: 'center' },
  name: { flexShrink: 1 },
});
