/*
 * Draws a card with a row of place chips above a strip of home cards that scrolls sideways.
 * Pressing a chip only moves the highlight: the chosen place is not passed to the strip, so the
 * same homes stay in view.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { GradientTag } from '@/components/ui/tag/GradientTag';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii } from '@/components/ui/theme';

// Sample content: nothing searches similar listings yet.
const places = ['同小区(1)', '湖东(3)', '工业园区(2)'];
/**
 * Only the count matters. The numbers serve as React keys, and each yields the same card.
 */
const houses = [1, 2, 3, 4];

/** Homes like this one. */
export function SimilarHousesCard() {
  // The choice is kept as the chip's own text, which is also its React key, so the entries of
  // `places` have to differ from one another.
  const [place, setPlace] = useState(places[0]);
  return (
    <DetailCard title="相似房源" subTitle="示例">
      <View style={styles.chips}>
        {places.map((one) => {
          const active = one === place;
          return (
            <TabTouch
              hitSlop={4}
              key={one}
              active={active}
              style={[styles.chip, active && styles.active]}
              onPress={() => setPlace(one)}
            >
              <Txt size={12} color={active ? 'primary' : 'c6'}>
                {one}
              </Txt>
            </TabTouch>
          );
        })}
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {houses.map((house) => (
          <SampleHouse key={house} />
        ))}
      </ScrollView>
    </DetailCard>
  );
}

/**
 * Takes no props, so its texts are fixed. The unit sits inside the price's `Txt` to share its line
 * in a smaller size, and the no-break space keeps 310 and 万 from being split over two lines.
 */
const SampleHouse = () => (
  <View style={styles.house}>
    <View>
      <Image source={require('@/asset/img/record/house.svg')} contentFit="cover" style={styles.picture} />
      <View style={styles.corner}>
        <GradientTag text="业主直卖" />
      </View>
    </View>
    <Txt bold numberOfLines={1}>
      湖畔花园3幢1202室
    </Txt>
    <View style={styles.tags}>
      <GradientTag text="捡漏房" colors={['#B4AF92', '#61533D']} marginRight={6} />
      <TagList tint maxLength={1} tags={['有钥匙', '精装修']} />
    </View>
    <Txt size={16} bold color="primary">
      310
      <Txt size={10} color="primary">
        {'\u00A0万'}
      </Txt>
    </Txt>
  </View>
);

/**
 * The picture is as wide as the house, 136, so the two widths have to change together. `corner` is
 * taken out of the flow and lies over the top left of the picture, inside the `View` that wraps
 * both.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 10 },
  chip: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: 6, backgroundColor: colors.cf6 },
  active: { backgroundColor: colors.bg3 },
  strip: { gap: 10 },
  house: { width: 136, gap: 6 },
  picture: { width: 136, height: 122, borderRadius: radii.card, backgroundColor: colors.bg },
  corner: { position: 'absolute', top: 0, left: 0 },
  tags: { flexDirection: 'row' },
});
