/*
 * Lists media in rows of two under sticky titles and keeps a strip of tabs in step with the
 * scrolling. `albumRows` works out the offset and length of each row beforehand, and the list, the
 * jumps and the lit tab all rely on these numbers, so what is drawn must be exactly as high as
 * they say. A tapped tab lights at once and starts a scroll; while that runs, `jump` keeps
 * `onScroll` from lighting the groups that pass by. Otherwise the scroll position decides which
 * tab is lit.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { AlbumMedia } from '@/api/record/house/album';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors, spacings } from '@/components/ui/theme';
import { type AlbumRow, albumRows, type FilledGroup, titleHeight } from './albumRows';

interface AlbumGridProps {
  groups: readonly FilledGroup[];
  /** Below the last row, where something floats over the list's end. */
  endRoom?: number;
  renderCard(medium: AlbumMedia, group: FilledGroup, size: CardSize): ReactNode;
}

/** The size of the picture on a card. */
interface CardSize {
  width: number;
  height: number;
}

/** The media of an album two by two under their categories, which tabs lead to. */
export function AlbumGrid({ groups, endRoom = 0, renderCard }: AlbumGridProps) {
  const list = useRef<FlatList<AlbumRow>>(null);
  /** Where a tapped tab leads, and how far that still is. */
  const jump = useRef<{ stop: number; left: number }>(undefined);
  // Of the visible list, measured on layout. While it is still 0, `open` holds a jump back by the
  // length of the content alone.
  const [height, setHeight] = useState(0);
  const [activeId, setActiveId] = useState(groups[0]?.id);
  const { width: screen } = useWindowDimensions();
  // Two cards share what the page's side paddings and the gap between them leave. Pictures are 7
  // to 5: a card 175 wide has one 125 high.
  const width = (screen - 2 * spacings.page - cardGap) / 2;
  const size = { width, height: (width * 5) / 7 };
  const rows = albumRows(groups, size.height);
  // Indices of the title rows, which stick. Groups of three media and one make the rows title,
  // pair, single, title, single, and so [0, 3].
  const titles = rows.flatMap(({ media }, i) => (media ? [] : i));
  const last = rows.at(-1);
  const end = last ? last.offset + last.length + endRoom : 0;
  // The lit group may have gone from `groups` since; the first tab is lit then.
  const isThere = groups.some(({ id }) => id === activeId);

  const open = (id: string) => {
    // One point past the title's start, so that a scroll which ends a fraction short still counts
    // as this group and not the one before.
    const start = rows.find(({ group }) => group.id === id)?.offset ?? 0;
    // The last groups may never come up to the top.
    const stop = Math.max(0, Math.min(start + 1, end - height));
    // Set before the scroll starts, with an infinite distance, so that its first event passes as
    // on the way.
    jump.current = { stop, left: Number.POSITIVE_INFINITY };
    setActiveId(id);
    list.current?.scrollToOffset({ offset: stop });
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (jump.current) {
      const left = Math.abs(jump.current.stop - y);
      // A jump goes on while the distance shrinks, give or take one point. With 200 left, an event
      // at 250 means that the user has turned back, and the position decides again. After arrival
      // the jump stays set until the list moves away, so a last group that can't reach the top
      // keeps its tab lit.
      const isOnTheWay = left <= jump.current.left + 1;
      jump.current = isOnTheWay ? { ...jump.current, left } : undefined;
      if (isOnTheWay) return;
    }
    // Above the start, as when the list bounces, no row is reached and the first group counts.
    const reached = rows.findLast(({ offset }) => offset <= y);
    setActiveId((reached ?? rows[0])?.group.id);
  };

  return (
    <View style={styles.grid}>
      <View style={styles.tabs}>
        <TabStrip
          tabs={groups.map(({ id, name, imageInfo }) => ({ key: id, label: `${name ?? ''}(${imageInfo.length})` }))}
          activeTab={isThere ? activeId : groups[0]?.id}
          changeTab={({ key }) => open(key)}
        />
      </View>
      <FlatList
        ref={list}
        data={rows}
        style={styles.grid}
        contentContainerStyle={{ paddingBottom: endRoom }}
        stickyHeaderIndices={titles}
        keyExtractor={({ group, media }) => `${group.id} ${media?.[0]?.uid ?? ''}`}
        getItemLayout={(all, index) => ({
          index,
          length: all?.[index]?.length ?? 0,
          offset: all?.[index]?.offset ?? 0,
        })}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        renderItem={({ item: { group, media, length } }) =>
          media ? (
            <View style={[styles.row, { height: length }]}>
              {media.map((medium) => (
                <SectionBoundary key={medium.uid}>{renderCard(medium, group, size)}</SectionBoundary>
              ))}
            </View>
          ) : (
            <View style={styles.title}>
              <Txt bold>{group.name}</Txt>
            </View>
          )
        }
      />
    </View>
  );
}

/**
 * Used both for the width of the cards and between them in a row; the two must agree for a pair to
 * fit the screen.
 */
const cardGap = 10;

const styles = StyleSheet.create({
  grid: { flex: 1 },
  tabs: { borderBottomWidth: 1, borderColor: colors.cf6 },
  title: {
    height: titleHeight,
    justifyContent: 'center',
    paddingHorizontal: spacings.page,
    backgroundColor: colors.cf,
  },
  row: { flexDirection: 'row', gap: cardGap, paddingHorizontal: spacings.page },
});
