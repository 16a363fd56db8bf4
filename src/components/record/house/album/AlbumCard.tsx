/*
 * Draws one medium as a pressable card: the picture on top, and below it a foot with who added it
 * and on which day. Nothing is held in state; what shows follows from the props. A `cover` makes
 * the medium count as a video, which changes the spoken label and lays the play sign over the
 * picture. Passing `isSelected`, even as false, turns the card into a checkbox with a mark, while
 * leaving it undefined keeps a plain card for viewing.
 */
import dayjs from 'dayjs';
import { Image } from 'expo-image';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import { StyleSheet, View } from 'react-native';
import type { AlbumMedia } from '@/api/record/house/album';
import type { NameRecord } from '@/api/record/names';
import { toUri } from '@/api/value/toUri';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, radii } from '@/components/ui/theme';

interface AlbumCardProps {
  medium: AlbumMedia;
  width: number;
  /**
   * Of the picture alone: the foot comes below it, so the whole card is higher than this.
   */
  height: number;
  /** It is the cover of its house. */
  isHome: boolean;
  /** Who has uploaded it; other companies' people aren't told. */
  uploader?: NameRecord;
  /** Where media are chosen: whether this one is. */
  isSelected?: boolean;
  onPress(): void;
}

/** One photo or video among those of its category. */
export function AlbumCard({ medium, width, height, isHome, uploader, isSelected, onPress }: AlbumCardProps) {
  const { src, cover, createTime, creatorName } = medium;
  // Without an `uploader` the creator's name is withheld too, and the foot shows a dash.
  // `creatorName` steps in just where the uploader's record has a null or undefined name.
  const name = uploader && (uploader.name ?? creatorName);
  // A video shows its still, a photo itself. With both empty the drawing of a house fills the
  // space.
  const picture = cover || src;
  return (
    <Touch
      accessibilityLabel={`${isSelected === undefined ? '查看' : '选择'}${cover ? '视频' : '图片'}`}
      {...(isSelected !== undefined && { accessibilityRole: 'checkbox', accessibilityState: { checked: isSelected } })}
      style={{ width }}
      onPress={onPress}
    >
      <View style={[styles.picture, { height }]}>
        <Image
          source={picture ? toUri(picture) : require('@/asset/img/record/house.svg')}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        {cover && (
          <View style={styles.veil}>
            <CirclePlay size={32} strokeWidth={1.5} color={colors.cf} />
          </View>
        )}
        {isHome && (
          <Txt size={10} color="cf" style={styles.tag}>
            封面
          </Txt>
        )}
        {isSelected !== undefined && (
          <View style={styles.mark}>
            <SelectMark isActive={isSelected} size={22} />
          </View>
        )}
      </View>
      <View style={styles.foot}>
        <Avatar photo={uploader?.photo} sex={uploader?.gender} size={20} />
        <Txt size={12} color="c6" numberOfLines={1} style={styles.name}>
          {name || '—'}
        </Txt>
        <Txt size={10} color="c9">
          {createTime ? dayjs(createTime).format('YYYY-MM-DD') : '—'}
        </Txt>
      </View>
    </Touch>
  );
}

/**
 * `overflow` clips the image, the veil and the tag to the rounded corners of the picture, and
 * `pointerEvents` leaves presses to the `Touch` around it. The radius of `mark` is half the 22 of
 * the `SelectMark`, which makes its disc round.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.bg, pointerEvents: 'none' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  tag: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    lineHeight: 18,
    borderBottomRightRadius: radii.card,
    backgroundColor: colors.primary,
  },
  /** The light disc keeps the mark visible on any picture. */
  mark: { position: 'absolute', top: 6, right: 6, borderRadius: 11, backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 8 },
  name: { flex: 1 },
});
