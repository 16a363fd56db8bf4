/*
 * Renders a statistics page from constants in the code, without any request. A row of tiles lets
 * the user choose a kind of id, and below it stands a table with five equal rows. The choice lives
 * in one state value and affects only the look of the tiles; the table doesn't read it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FitTxt } from '@/components/ui/FitTxt';
import { notYet } from '@/components/ui/notYet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { SampleNote } from '@/components/ui/tag/SampleNote';
import { colors, radii, spacings } from '@/components/ui/theme';

/**
 * Each label is at once the caption, the React key and the value kept in state, so the labels have
 * to differ from each other. The first one is chosen at the start.
 */
const identities = ['设备ID', '手机ID', 'COOKIE', '抖音', '百度', '微信', '支付宝'];
/**
 * These numbers only produce the rows and serve as their keys; they aren't shown.
 */
const visitors = [1, 2, 3, 4, 5];

/** A preview with sample data: how many visitors are known by which kind of id. The backend doesn't count them yet. */
export function TrackStatistics({ navigation }: ScreenProps<'TrackStatistics'>) {
  // Holds the label itself and not its index, so a tile is active when its label equals this
  // value, and exactly one is at any time.
  const [active, setActive] = useState(identities[0]);
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="客户足迹统计" goBack={navigation.goBack} />
      <ScrollView>
        <SampleNote style={styles.note} />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {identities.map((label) => (
            <Tile key={label} label={label} isActive={label === active} onPress={() => setActive(label)} />
          ))}
        </ScrollView>
        <View style={styles.table}>
          <View style={[styles.row, styles.head]}>
            {['设备ID', '访问次数', '操作'].map((title) => (
              <Txt key={title} color="c6" style={styles.cell}>
                {title}
              </Txt>
            ))}
          </View>
          {visitors.map((visitor) => (
            <View key={visitor} style={styles.row}>
              <FitTxt style={styles.cell}>255.255.255.0</FitTxt>
              <Txt style={styles.cell}>105</Txt>
              <Txt color="primary" accessibilityRole="link" style={styles.cell} onPress={notYet}>
                查看轨迹
              </Txt>
            </View>
          ))}
        </View>
      </ScrollView>
    </Page>
  );
}

/**
 * Draws one tile from its props alone. Being active turns the background to the primary colour,
 * the texts to a light one, and adds the small pointer below the tile.
 */
function Tile({ label, isActive, onPress }: { label: string; isActive: boolean; onPress(): void }) {
  return (
    <TabTouch active={isActive} onPress={onPress} style={[styles.tile, isActive && styles.active]}>
      <Txt size={18} bold color={isActive ? 'cf' : 'c3'}>
        10
      </Txt>
      <FitTxt size={12} color={isActive ? 'cf' : 'c9'} style={styles.label}>
        {label}
      </FitTxt>
      {isActive && <View style={styles.pointer} />}
    </TabTouch>
  );
}

/**
 * The pointer is a View without a size of its own: two transparent side borders of 6 and a
 * coloured top border of 6 form a triangle, 12 wide and 6 high, that points down. It hangs 6 below
 * the tile, which fits into the bottom padding of 14 in `tiles`; with less than 6 the scroll view
 * could cut it off. `head` must come after `row` in the style array to remove the top border.
 */
const styles = StyleSheet.create({
  note: { marginTop: 14, marginHorizontal: spacings.page },
  tiles: { gap: 10, paddingHorizontal: spacings.page, paddingVertical: 14 },
  tile: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  // A line with Latin letters only would be lower than the others.
  label: { lineHeight: 16 },
  active: { backgroundColor: colors.primary },
  pointer: {
    position: 'absolute',
    bottom: -6,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopWidth: 6,
    borderColor: 'transparent',
    borderTopColor: colors.primary,
  },
  table: { marginHorizontal: spacings.page, borderRadius: radii.card, backgroundColor: colors.cf, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', height: 44, borderTopWidth: 1, borderColor: colors.cf6 },
  head: { borderTopWidth: 0, backgroundColor: colors.bg3 },
  cell: { flex: 1, textAlign: 'center' },
});
