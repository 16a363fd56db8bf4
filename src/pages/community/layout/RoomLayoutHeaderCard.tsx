/*
 * Heads a layout's page with its pictures, rooms, price and tags, and opens the pictures in a full
 * preview on a tap. The carousel reports an index, and the preview is driven through a ref and not
 * through state, so opening it doesn't render this card again.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { toUri } from '@/api/value/toUri';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import {
  isMainLayout,
  layoutPictures,
  layoutPriceText,
  layoutRooms,
  layoutTags,
} from '@/components/record/house/building/layoutTexts';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { MainLayoutTag } from './MainLayoutTag';
import { RoomLayoutCarousel } from './RoomLayoutCarousel';

/** The first card on a layout's page: its picture, rooms and price. */
export function RoomLayoutHeaderCard({ info, price }: { info: RoomLayoutRecord; price?: Amount }) {
  // Null until the modal has mounted, hence the optional call in view.
  const preview = useRef<ImagePreviewHandle>(null);
  const pictures = layoutPictures(info);
  // The index counts within pictures, so the addresses must keep that order and none may be
  // filtered out.
  const view = (index: number) => {
    // The preview asks for the 'common' size where the carousel uses 'middle'. The addresses are
    // built on the tap, not on every render.
    const urls = pictures.map((url) => toUri(url, 'common').uri);
    preview.current?.show(urls, index);
  };
  return (
    <Card style={styles.head}>
      {isMainLayout(info) && <MainLayoutTag />}
      <RoomLayoutCarousel data={pictures} onView={pictures.length ? view : undefined} />
      <View style={styles.line}>
        <Txt size={16} bold style={styles.rooms}>
          {layoutRooms(info)}
        </Txt>
        <Txt color="primary">{layoutPriceText(info, price)}</Txt>
      </View>
      <TagList tint wrap tags={layoutTags(info)} />
      <ImagePreviewModal ref={preview} />
    </Card>
  );
}

/**
 * The rooms take the free width, which pushes the price to the right edge.
 */
const styles = StyleSheet.create({
  head: { gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rooms: { flex: 1 },
});
