/*
 * Lays options out as wrapping tags and leaves the choice to the caller, which answers `isChosen`
 * and receives the tapped id.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface OptionTagsProps<Id> {
  options: readonly { id: Id; name: string }[];
  isChosen(id: Id): boolean;
  /**
   * Called for a chosen tag too, so the caller decides whether a second tap removes the choice or
   * sets it again.
   */
  onPress(id: Id): void;
}

/** Options to tap, three to a line. */
export function OptionTags<Id extends string | number>({ options, isChosen, onPress }: OptionTagsProps<Id>) {
  return (
    <View style={styles.tags}>
      {options.map(({ id, name }) => {
        const chosen = isChosen(id);
        return (
          <View key={id} style={styles.cell}>
            <Touch
              accessibilityState={{ selected: chosen }}
              onPress={() => onPress(id)}
              style={[styles.tag, chosen && styles.chosen]}
            >
              <Txt size={12} color={chosen ? 'primary' : 'c6'} numberOfLines={2} style={styles.name}>
                {name}
              </Txt>
            </Touch>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Each cell takes a third of the width and carries the gaps as its own right and bottom padding. A
 * margin or `gap` would add to the three thirds and push the third tag onto the next line.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', paddingRight: 10, paddingBottom: 10 },
  tag: {
    minHeight: 32,
    borderRadius: 4,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bg,
  },
  chosen: { backgroundColor: colors.bg3 },
  name: { textAlign: 'center', lineHeight: 14 },
});
