/*
 * Draws the configuration menu from systemConfigTiles, with one card for each group and a grid of
 * tiles within it. The isPlatform flag from the app's info works in two places: it lets tiles
 * marked platformOnly through the filter, and it turns on the subtitles. A press on a tile goes
 * through open to the tile's own function.
 */
import { StyleSheet, View } from 'react-native';
import { Grid } from '@/components/ui/Grid';
import { notYet } from '@/components/ui/notYet';
import { SectionCard } from '@/components/ui/SectionCard';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { type ConfigTile, systemConfigTiles } from './systemConfigTiles';

/** The settings of a firm, with more of them for the platform's staff. */
export function SystemConfig({ navigation }: ScreenProps<'SystemConfig'>) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // A tile gets the navigation object and decides itself where to go; one without an open function
  // still reacts to a press, through notYet.
  const open = (tile: ConfigTile) => (tile.open ? tile.open(navigation) : notYet());
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="系统配置" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {systemConfigTiles.map(({ label, tiles }) => (
          <SectionCard key={label} title={label} hiddenLine>
            <View style={styles.tiles}>
              <Grid
                items={tiles
                  .filter(({ platformOnly }) => !platformOnly || isPlatform)
                  .map((tile) => (
                    <Tile key={tile.title} tile={tile} hasSubTitle={isPlatform} onPress={() => open(tile)} />
                  ))}
              />
            </View>
          </SectionCard>
        ))}
      </ScrollView>
    </Page>
  );
}

/**
 * The icon is drawn first and out of the flow, so the texts lie over it and don't make room for
 * it. The subtitle needs both the flag and a text of its own.
 */
function Tile({ tile, hasSubTitle, onPress }: { tile: ConfigTile; hasSubTitle: boolean; onPress(): void }) {
  const { title, subTitle, icon: Icon, tint, color } = tile;
  return (
    <Touch style={[styles.tile, { backgroundColor: tint }]} onPress={onPress}>
      <View style={styles.picture}>
        <Icon size={34} strokeWidth={1.4} color={color} />
      </View>
      <Txt size={12} numberOfLines={2}>
        {title}
      </Txt>
      {hasSubTitle && subTitle && (
        <Txt size={10} color="c6" numberOfLines={1}>
          {subTitle}
        </Txt>
      )}
    </Touch>
  );
}

/**
 * The negative offsets push the picture 4 points past the right edge and 6 past the bottom, where
 * the tile's hidden overflow cuts it off.
 */
const styles = StyleSheet.create({
  content: { gap: spacings.card, paddingHorizontal: spacings.page, paddingVertical: spacings.card },
  tiles: { paddingHorizontal: 10 },
  tile: {
    flexGrow: 1,
    minHeight: 54,
    justifyContent: 'center',
    gap: 3,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', right: -4, bottom: -6, opacity: 0.25 },
});
