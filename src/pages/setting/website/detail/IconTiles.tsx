/*
 * Lays out equally wide tiles in one row, each an icon above a label, and hands the whole pressed
 * tile back to the caller.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';

export interface IconTile {
  /**
   * Also the React key of the tile, so labels must differ within one row.
   */
  label: string;
  icon: LucideIcon;
}

/**
 * Generic so that `onPress` gets the caller's own tile type back, with extras such as a path or an
 * `open` function, and needs no cast.
 */
interface IconTilesProps<Tile> {
  tiles: readonly Tile[];
  onPress(tile: Tile): void;
}

/** A row of tiles that lead to other screens. */
export const IconTiles = <Tile extends IconTile>({ tiles, onPress }: IconTilesProps<Tile>) => (
  <View style={styles.row}>
    {tiles.map((tile) => (
      <Touch key={tile.label} style={styles.tile} onPress={() => onPress(tile)}>
        <tile.icon size={22} color={colors.primary} />
        <FitTxt size={12} color="c6">
          {tile.label}
        </FitTxt>
      </Touch>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 2, paddingBottom: 12 },
  tile: { flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: 3, paddingVertical: 6 },
});
