/*
 * Draws options as rows in a scroll area and keeps no choice of its own: `isChosen` decides how a
 * row looks, and `onPress` reports a tap. The caller turns that tap into a new choice, which comes
 * back through `isChosen` on the next render. One column can stand alone or beside others, as it
 * takes an equal share of the row it is in.
 */
import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import type { OptionId } from '../FilterDefinition';

interface OptionColumnProps<Option> {
  /**
   * Ids become React keys, so they must differ within one column.
   */
  options: readonly Option[];
  isChosen(id: OptionId): boolean;
  /**
   * Gets the whole option and not just its id, so a caller can read further fields of its own
   * option type.
   */
  onPress(option: Option): void;
  /** Each row has a tick box. */
  multiple?: boolean;
}

/** One scrolling column of a filter panel. */
export function OptionColumn<Option extends { id: OptionId; name: string }>(props: OptionColumnProps<Option>) {
  const { options, isChosen, onPress, multiple } = props;
  return (
    <ScrollView style={styles.column} nestedScrollEnabled>
      {options.map((option) => {
        const chosen = isChosen(option.id);
        // With single choice the chosen row is disabled, so tapping it again reports nothing. Tick
        // box rows stay enabled, since a second tap is how a tick is taken away.
        return (
          <Touch
            key={option.id}
            accessibilityRole={multiple ? 'checkbox' : 'radio'}
            accessibilityState={{ checked: chosen }}
            disabled={chosen && !multiple}
            onPress={() => onPress(option)}
            style={[styles.row, chosen && !multiple && styles.chosen]}
          >
            <Txt color={chosen ? 'primary' : 'c6'} numberOfLines={2} style={styles.name}>
              {option.name}
            </Txt>
            {multiple &&
              (chosen ? (
                <SquareCheck size={18} color={colors.cf} fill={colors.primary} />
              ) : (
                <Square size={18} color={colors.cd9} />
              ))}
          </Touch>
        );
      })}
      <View style={styles.end} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: spacings.page,
    paddingVertical: 4,
  },
  chosen: { backgroundColor: colors.bg3 },
  name: { flex: 1 },
  end: { height: 8 },
});
