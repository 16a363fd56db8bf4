/*
 * Picks one video for each category of a community's album and lays them out in a row that scrolls
 * sideways. The album arrives as text and is parsed on each render; categories without videos drop
 * out before anything is drawn. No video is played here: the tiles and the link all open the album
 * page for videos.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { AlbumGroup, AlbumMedia } from '@/api/record/house/album';
import { readList } from '@/api/value/readJson';
import { toUri } from '@/api/value/toUri';
import { Empty } from '@/components/list/Empty';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface CommunityVideoSectionProps {
  residentialQuarterNo: string;
  /** The album as the community's record holds it. */
  videoInfo?: string;
}

/** The newest video of each category; all lead to the album. */
export function CommunityVideoSection({ residentialQuarterNo, videoInfo }: CommunityVideoSectionProps) {
  const navigation = useNavigation<Navigation>();
  const open = () => navigation.push('HouseAlbumList', { residentialQuarterNo, type: 'video' });
  // `flatMap` lets a category give one tile or none; one without `imageInfo` is treated as empty.
  const videos = readList<AlbumGroup>(videoInfo).flatMap(({ id, name, imageInfo = [] }) => {
    // `sort` works in place, so a copy is sorted and the parsed list keeps its order. For an empty
    // category the first item is undefined.
    const [newest] = [...imageInfo].sort(byTime);
    return newest ? [{ id, name, ...newest }] : [];
  });

  // The length is compared with 0 instead of being used as the condition itself, because React
  // Native fails on a bare number drawn outside a text.
  return (
    <DetailCard title="小区视频" right={videos.length > 0 && <MoreLink label="查看更多" onPress={open} />}>
      {!videos.length && <Empty tips="暂无小区视频~" />}
      {videos.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {videos.map(({ id, name, cover, createTime }) => (
            <View key={id} style={styles.tile}>
              <Touch accessibilityLabel={name} onPress={open}>
                <Image
                  source={cover ? toUri(cover) : require('@/asset/img/record/house.svg')}
                  contentFit="cover"
                  style={styles.cover}
                />
              </Touch>
              <Txt bold numberOfLines={1}>
                {name}
              </Txt>
              <Txt size={12} color="c9">
                {createTime ? dayjs(createTime).format('YYYY-MM-DD') : '—'}
              </Txt>
            </View>
          ))}
        </ScrollView>
      )}
    </DetailCard>
  );
}

/**
 * Newest first. A missing time counts as 0 and goes last: 100, none and 300 come out as 300, 100,
 * none.
 */
const byTime = (a: AlbumMedia, b: AlbumMedia) => (b.createTime ?? 0) - (a.createTime ?? 0);

/**
 * The cover takes no touches itself, so that they reach the `Touch` around it.
 */
const styles = StyleSheet.create({
  strip: { gap: 10 },
  tile: { width: 140, gap: 4 },
  cover: { height: 110, borderRadius: radii.card, backgroundColor: colors.bg, pointerEvents: 'none' },
});
