/*
 * Draws a grid of tiles that work as checkboxes. The caller owns the choice: a tap passes a new
 * array to `onChange`, and the tiles change once that comes back as `chosen`. The pickers for
 * features and terminals both build on it, each with its own choices and number of columns.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CornerTick } from '@/components/ui/tag/CornerTick';
import { colors } from '@/components/ui/theme';

interface Choice<Key extends string> {
  key: Key;
  label: string;
  icon: LucideIcon;
  /** Colour of the icon; without one the colour shows whether the tile is chosen. */
  color?: string;
}

interface ChoiceTilesProps<Key extends string> {
  choices: readonly Choice<Key>[];
  /** Keys of the chosen tiles, in the order of the taps. */
  chosen: readonly string[];
  columns: number;
  onChange(chosen: string[]): void;
}

/** Tiles of which any number can be chosen. */
export function ChoiceTiles<Key extends string>({ choices, chosen, columns, onChange }: ChoiceTilesProps<Key>) {
  // With `['a', 'b']` chosen, a tap on `a` gives `['b']` and another tap gives `['b', 'a']`. Keys
  // that have no tile stay in the array, since only the tapped one is taken out; the old array
  // isn't changed.
  const toggle = (key: Key) => onChange(chosen.includes(key) ? chosen.filter((one) => one !== key) : [...chosen, key]);
  return (
    <Grid
      columns={columns}
      items={choices.map(({ key, label, icon: Icon, color }) => {
        const isChosen = chosen.includes(key);
        return (
          <Touch
            key={key}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isChosen }}
            style={[styles.tile, isChosen && styles.chosen]}
            onPress={() => toggle(key)}
          >
            <Icon size={24} color={color ?? (isChosen ? colors.primary : colors.c9)} />
            <Txt size={12} color={isChosen ? 'primary' : 'c3'} numberOfLines={1}>
              {label}
            </Txt>
            {isChosen && <CornerTick />}
          </Touch>
        );
      })}
    />
  );
}

/**
 * An unchosen tile has a border too, in its own background colour, so choosing it doesn't shift
 * its content.
 */
const styles = StyleSheet.create({
  tile: {
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderColor: colors.cf,
    borderRadius: 8,
    backgroundColor: colors.cf,
    overflow: 'hidden',
  },
  chosen: { borderColor: colors.primary, backgroundColor: colors.bg3 },
});
