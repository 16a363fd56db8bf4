/*
 * Draws the pictures on top of a house's page and opens the album list when one is pressed.
 * houseMedia turns the album strings into one flat list, videos before photos; an empty list gives
 * a single placeholder picture, otherwise MediaStrip shows the list in a carousel. The page on
 * which the carousel settles is the strip's one piece of state, and the type tabs and the counter
 * are derived from it. Choosing a tab moves the carousel through its ref, and the state follows
 * through onSettle.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { Carousel, type CarouselHandle } from '@/components/ui/Carousel';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { HouseMediaTypeTabs } from './HouseMediaTypeTabs';
import { type HouseAlbums, type HouseMedium, houseMedia, type MediaKind } from './houseMedia';

interface HouseMediaHeaderProps extends HouseAlbums {
  /** Of a community, or of a new house's community. */
  residentialQuarterNo?: string;
  /** The album can only be looked at. */
  disabled?: boolean;
  /** How much of its lower end lies under the first card of the page. */
  covered?: number;
}

/**
 * Shared by the carousel and the picture style, which have to agree. The offset of the play sign
 * in the styles depends on it too.
 */
export const mediaHeight = 272;

/** The videos and photos on top of a house's page; they lead to its albums. */
export function HouseMediaHeader({ residentialQuarterNo, disabled, covered = 0, ...albums }: HouseMediaHeaderProps) {
  const navigation = useNavigation<Navigation>();
  const { secondHouseNo, videoInfo, photoInfo } = albums;
  const media = houseMedia(albums);
  const open = (type: MediaKind) =>
    navigation.push('HouseAlbumList', { residentialQuarterNo, secondHouseNo, type, disabled });

  // The placeholder still leads to the album list, with photos as the type, so a house without
  // pictures is no dead end.
  if (!media.length)
    return (
      <Touch accessibilityLabel="相册" onPress={() => open('photo')}>
        <Image source={require('@/asset/img/record/house.svg')} contentFit="cover" style={styles.picture} />
      </Touch>
    );
  // Changed albums start again at their first page.
  return <MediaStrip key={`${videoInfo} ${photoInfo}`} media={media} open={open} covered={covered} />;
}

interface MediaStripProps {
  media: readonly HouseMedium[];
  open(kind: MediaKind): void;
  covered: number;
}

/**
 * Kept apart from the header so that the key set there can discard this state: a page number left
 * over from a longer album might point past the end of a shorter one.
 */
function MediaStrip({ media, open, covered }: MediaStripProps) {
  const { width } = useWindowDimensions();
  const strip = useRef<CarouselHandle>(null);
  const [page, setPage] = useState(0);
  // Undefined if the page lies outside the list, hence the checks before the tabs and the counter.
  const current = media[page];
  // The tabs need two kinds, which also means that findIndex finds a page for either tab. With 2
  // videos and 5 photos the photo tab goes to page 2, where the counter reads 1/5.
  const kinds = [...new Set(media.map(({ kind }) => kind))];

  return (
    <View>
      <Carousel
        ref={strip}
        items={media}
        loop={media.length > 1}
        width={width}
        height={mediaHeight}
        duration={500}
        onSettle={setPage}
        renderItem={({ kind, src }) => (
          <Touch accessibilityLabel="相册" pressedOpacity={1} onPress={() => open(kind)}>
            <Image
              source={src ? toUri(src, 'middle') : require('@/asset/img/record/house.svg')}
              contentFit="cover"
              style={styles.picture}
            />
            {kind === 'video' && (
              <View style={styles.play}>
                <CirclePlay size={60} strokeWidth={1} color="rgba(255, 255, 255, 0.79)" />
              </View>
            )}
          </Touch>
        )}
      />
      <View style={[styles.marks, { bottom: covered }]}>
        {current && kinds.length > 1 && (
          <HouseMediaTypeTabs
            activeType={current.kind}
            handleChange={(chosen) =>
              strip.current?.goTo(
                media.findIndex(({ kind }) => kind === chosen),
                false,
              )
            }
          />
        )}
        {current && (
          <View style={styles.count}>
            <Txt size={12} color="cf">
              {`${current.index + 1}/${current.total}`}
            </Txt>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The play sign is 60 high, so a top of 106 centres it in the picture: (272 - 60) / 2 = 106. With
 * box-none the strip of marks lets touches on its empty parts through to the carousel, while the
 * tabs still take theirs.
 */
const styles = StyleSheet.create({
  // A browser would drag the picture instead of turning the page.
  picture: { width: '100%', height: mediaHeight, backgroundColor: colors.bg, pointerEvents: 'none' },
  play: { position: 'absolute', top: 106, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  marks: { position: 'absolute', left: 0, right: 0, height: 50, pointerEvents: 'box-none' },
  count: {
    position: 'absolute',
    right: 14,
    bottom: 14,
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
