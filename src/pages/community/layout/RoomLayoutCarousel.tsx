/*
 * Shows a layout's pictures at a fixed shape of two to one, as a looping carousel with a counter,
 * or as one still frame when there are fewer than two. Both forms draw through renderPicture,
 * which also stands in a bundled drawing where there is no picture. The only state is the index of
 * the picture that settled last, and it feeds the counter alone.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { Carousel } from '@/components/ui/Carousel';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { radii, spacings } from '@/components/ui/theme';

interface RoomLayoutCarouselProps {
  /** The addresses of its pictures. */
  data: readonly string[];
  /** Gets the picture that was tapped; without it pictures can't be opened. */
  onView?(index: number): void;
}

/** The pictures of a layout, in a card of its own as wide as the screen allows; a single one stands still. */
export function RoomLayoutCarousel({ data, onView }: RoomLayoutCarouselProps) {
  // Takes off the page's and the card's padding on both sides, so the width fits only inside a
  // card that has both. It follows the window when that is resized or turned.
  const width = useWindowDimensions().width - 2 * (spacings.page + spacings.card);
  // Kept when data changes, so it can be past the end of a shorter list. The counter's remainder
  // brings it back in range: index 3 with 2 pictures gives 3 % 2 + 1, shown as 2/2.
  const [index, setIndex] = useState(0);
  const size = { width, height: width / 2 };
  const renderPicture = (url: string | undefined, at: number) => {
    const source = url ? toUri(url, 'middle') : require('@/asset/img/record/layout.svg');
    const picture = <Image source={source} contentFit="contain" style={[size, !url && styles.missing]} />;
    // Without a handler the bare image is returned, so that no button is announced that does
    // nothing.
    if (!onView) return picture;
    return (
      <Touch accessibilityLabel="查看户型图" onPress={() => onView(at)}>
        {picture}
      </Touch>
    );
  };

  // Covers the empty list too: data[0] is then undefined and the bundled drawing appears.
  if (data.length < 2) return <View style={[size, styles.frame]}>{renderPicture(data[0], 0)}</View>;
  return (
    <View>
      <Carousel
        {...size}
        loop
        window={2}
        duration={500}
        items={data}
        renderItem={renderPicture}
        onSettle={setIndex}
        style={styles.frame}
      />
      <Txt size={12} color="cf" style={styles.place}>
        {(index % data.length) + 1}/{data.length}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: radii.card, overflow: 'hidden' },
  missing: { backgroundColor: '#ecf7ff' },
  place: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    paddingHorizontal: 8,
    lineHeight: 20,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
