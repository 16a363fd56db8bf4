/*
 * Shows a layout as a row: an optional mark, the cover, then rooms and price above tags and size.
 * The wording comes from the helpers in layoutTexts, so a change to a text made there also shows
 * here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { FitTxt } from '@/components/ui/FitTxt';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { layoutPictures, layoutPriceText, layoutRooms, layoutSize, layoutTags } from '../house/building/layoutTexts';
import { HouseCover } from '../house/HouseCover';

interface LayoutRowProps {
  layout: RoomLayoutRecord;
  /** Before the picture. */
  mark?: ReactNode;
}

/** A layout among others, in one row. */
export function LayoutRow({ layout, mark }: LayoutRowProps) {
  // Only the first picture is used; with an empty list `cover` is undefined and HouseCover gets no
  // address.
  const [cover] = layoutPictures(layout);
  return (
    <View style={styles.row}>
      {mark}
      <HouseCover whole url={cover} />
      <View style={styles.text}>
        <View style={styles.head}>
          <FitTxt bold style={styles.rooms}>
            {layoutRooms(layout)}
          </FitTxt>
          <Txt size={12} color="primary">
            {layoutPriceText(layout)}
          </Txt>
        </View>
        <TagList tint tags={layoutTags(layout)} />
        <FitTxt size={12} color="c9">
          {layoutSize(layout)}
        </FitTxt>
      </View>
    </View>
  );
}

/**
 * `text` takes the width that mark and cover leave, and `rooms` takes what the price leaves, which
 * keeps the price at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rooms: { flex: 1 },
});
